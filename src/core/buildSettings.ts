import { isProduction } from './config';

/** Base URLs of one server configuration: scheme, host and optional port, no trailing slash. */
export interface HostConfig {
  /** The legacy authorisation server. */
  readonly auth: string;
  /** The REST API and the live channel. */
  readonly betapi: string;
  /** The identity server. */
  readonly keycloak: string;
}

const DEMO_SERVICE = 'http://localhost:8791';

function readServers(json: string | undefined): Readonly<Record<string, HostConfig>> {
  if (json) return JSON.parse(json) as Record<string, HostConfig>;
  if (isProduction()) return {};
  return { prod: { auth: DEMO_SERVICE, betapi: DEMO_SERVICE, keycloak: DEMO_SERVICE } };
}

const demoDefault = (value: string | undefined): string =>
  value ?? (isProduction() ? '' : DEMO_SERVICE);

/**
 * Build-time settings, documented in `.env.example`. The bundler inlines `process.env.X` textually,
 * so each name must be written out in full.
 */
export const buildSettings = {
  servers: readServers(process.env.EXPO_PUBLIC_SERVERS),
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? (isProduction() ? '' : 'local'),
  mapServiceUrl: demoDefault(process.env.EXPO_PUBLIC_MAP_SERVICE_URL),
  mapServiceKey: process.env.EXPO_PUBLIC_MAP_SERVICE_KEY ?? '',
  streetViewUrl: demoDefault(process.env.EXPO_PUBLIC_STREET_VIEW_URL),
  streetViewKey: process.env.EXPO_PUBLIC_STREET_VIEW_KEY ?? '',
  webMapsUrl: demoDefault(process.env.EXPO_PUBLIC_WEB_MAPS_URL),
  websiteUrl: demoDefault(process.env.EXPO_PUBLIC_WEBSITE_URL),
  helpUrl: demoDefault(process.env.EXPO_PUBLIC_HELP_URL),
  // A secret: the web build, which anyone can read, has no feedback form and must not contain it.
  feedbackUrl:
    (process.env.EXPO_OS === 'web' ? undefined : process.env.EXPO_PUBLIC_FEEDBACK_URL) ??
    (isProduction() ? '' : `${DEMO_SERVICE}/feedback`),
} as const;
