/**
 * Holds the header names, methods, content types and statuses with which requests are built and
 * responses judged; `as const` keeps the literal types.
 */
export const FETCH_HEADERS = {
  ACCEPT: 'Accept',
  ACCEPT_ENCODING: 'Accept-Encoding',
  AUTHORIZATION: 'Authorization',
  CONTENT_TYPE: 'Content-Type',
  IF_NONE_MATCH: 'If-None-Match',
  USER_AGENT: 'User-Agent',
} as const;

export const FETCH_METHODS = {
  DELETE: 'DELETE',
  GET: 'GET',
  HEAD: 'HEAD',
  OPTIONS: 'OPTIONS',
  PATCH: 'PATCH',
  POST: 'POST',
  PUT: 'PUT',
} as const;
export type FetchMethod = keyof typeof FETCH_METHODS;

/**
 * A GET is treated as a JSON read only if its Accept header equals `APPLICATION_JSON` exactly, so
 * `IMAGE_PNG` lets a blob through.
 */
export const FETCH_HEADER_CONTENT_TYPES = {
  APPLICATION_JSON: 'application/json',
  IMAGE_PNG: 'image/png, application/json',
  MULTIPART_FORM_DATA: 'multipart/form-data',
  APPLICATION_FORM_URLENCODED: 'application/x-www-form-urlencoded',
} as const;

/**
 * `MULTIPLE_CHOICE` is the exclusive end of the successful range: 299 passes, 300 does not, and
 * 304 is accepted separately.
 */
export const RESPONSE_STATUS_CODES = {
  OK: 200,
  MULTIPLE_CHOICE: 300,
  NOT_MODIFIED: 304,
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  REQUEST_TIMEOUT: 408,
  CONFLICT: 409,
  TOO_MANY_REQUESTS: 429,
  INTERNAL_SERVER_ERROR: 500,
  SERVICE_UNAVAILABLE: 503,
} as const;
