import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';
import { parseBody } from '../core/parseBody.ts';

const card = v.object({
  '@type': v.literal('MessageCard'),
  summary: v.string(),
  sections: v.array(v.object({ facts: v.array(v.looseObject({ name: v.string() })) })),
});

/** Stands in for the webhook that receives ratings. The cards appear in the request log. */
export function feedbackRoutes(app: FastifyInstance): void {
  app.post('/feedback', ({ body }) => {
    parseBody(card, body);
    return {};
  });
}
