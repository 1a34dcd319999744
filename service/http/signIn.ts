/*
 * Answers the password and refresh-token grants on two token endpoints, and signs sessions out on
 * one further route per server path. Form bodies must match a strict schema before accounts or
 * sessions are consulted. findUser supplies the user whose password is compared, and the shared
 * sessions object issues, refreshes and ends tokens. Failures go through refuse, so they share one
 * JSON shape.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import * as v from 'valibot';
import { CLIENT_ID, CLIENT_SECRET, findUser } from '../accounts.ts';
import type { Sessions } from './sessions.ts';

const IDENTITY_SERVER = '/auth/realms/rovanta/protocol/openid-connect';
const LEGACY_SERVER = '/uaa/oauth';

const client = { client_id: v.literal(CLIENT_ID) };
const legacyClient = { ...client, client_secret: v.literal(CLIENT_SECRET) };
const passwordGrant = {
  grant_type: v.literal('password'),
  username: v.string(),
  password: v.string(),
};
const refreshGrant = { grant_type: v.literal('refresh_token'), refresh_token: v.string() };

/**
 * The variant picks its object by grant_type, so a refresh form needs no username. Unknown fields
 * are rejected: client_secret is required on the legacy path but fails on the identity path.
 */
const grants = (client: v.ObjectEntries) =>
  v.variant('grant_type', [
    v.strictObject({ ...client, ...passwordGrant }),
    v.strictObject({ ...client, ...refreshGrant }),
  ]);

const refuse = (reply: FastifyReply, status: number, error: string, description: string) =>
  reply.code(status).send({ error, error_description: description });

/**
 * Compares only the start, because parameters may follow the type, such as the boundary of
 * multipart data. A missing header gives false.
 */
const hasType = (header: string | undefined, type: string) => header?.startsWith(type) === true;

/** The token endpoints of both sign-in methods: identity server and legacy. */
export function signInRoutes(app: FastifyInstance, sessions: Sessions): void {
  const tokenRoute = (path: string, contentType: string, schema: ReturnType<typeof grants>) =>
    app.post(path, (request, reply) => {
      const form = v.safeParse(schema, request.body);
      if (!hasType(request.headers['content-type'], contentType) || !form.success) {
        return refuse(reply, 400, 'invalid_request', `Fields or type of the form: ${contentType}`);
      }
      if (form.output.grant_type === 'refresh_token') {
        const response = sessions.refresh(form.output.refresh_token);
        return response ?? refuse(reply, 400, 'invalid_grant', 'Token is not active');
      }
      const user = findUser(form.output.username);
      // An unknown username leaves user undefined, which never equals the parsed string, so both
      // cases get the same answer.
      if (user?.password !== form.output.password) {
        return refuse(reply, 401, 'invalid_grant', 'Invalid user credentials');
      }
      return sessions.signIn(user);
    });

  tokenRoute(`${IDENTITY_SERVER}/token`, 'application/x-www-form-urlencoded', grants(client));
  tokenRoute(`${LEGACY_SERVER}/token`, 'multipart/form-data', grants(legacyClient));

  const signOut = (reply: FastifyReply, refreshToken: string) =>
    sessions.signOut(refreshToken)
      ? reply.code(204).send()
      : refuse(reply, 400, 'invalid_grant', 'Invalid refresh token');

  app.post(`${IDENTITY_SERVER}/logout`, (request, reply) => {
    const form = v.safeParse(
      v.strictObject({ ...client, refresh_token: v.string() }),
      request.body,
    );
    if (!form.success) return refuse(reply, 400, 'invalid_request', 'Fields of the form');
    return signOut(reply, form.output.refresh_token);
  });

  app.post<{ Querystring: { token?: string } }>(`${LEGACY_SERVER}/revoke`, (request, reply) => {
    // Without a match, the destructuring falls back to an empty string.
    const [, accessToken = ''] = /^Bearer (.+)$/.exec(request.headers.authorization ?? '') ?? [];
    if (!sessions.userOf(accessToken)) {
      return refuse(reply, 401, 'invalid_token', 'Access token missing or expired');
    }
    return signOut(reply, request.query.token ?? '');
  });
}
