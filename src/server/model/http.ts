import { logger } from '@/core/logger';
import { isValidString } from '@/core/strings';
import { sanitizeLastModified } from '@/core/times';
import {
  getBrand,
  getBuildNumber,
  getModel,
  getSystemName,
  getSystemVersion,
  getVersion,
  isAndroid,
  isIos,
} from '@/platform/device';
import { readJson } from '@/platform/readJson';
import {
  createResponseError,
  NetworkError,
  NotSentError,
  ResponseBodyError,
  TimeoutError,
} from './errors';
import {
  FETCH_HEADER_CONTENT_TYPES,
  FETCH_HEADERS,
  FETCH_METHODS,
  type FetchMethod,
  RESPONSE_STATUS_CODES,
} from './fetchConstants';
import { startRequestTimeout } from './requestTimeout';

export interface HttpOptions {
  readonly accessToken?: string;
  /**
   * Fail if a successful response has a body that is not JSON. By default only reads of JSON do: a
   * write that the service acknowledges with a plain "OK" has still succeeded.
   */
  readonly expectsJson?: boolean;
  readonly headers?: Readonly<Record<string, string>>;
  /** For hosts other than the service's, which do not learn what device the user has. */
  readonly isThirdParty?: boolean;
  /** Keeps the whole URL out of the log. */
  readonly isUrlSecret?: boolean;
  readonly payload?: unknown;
  readonly signal?: AbortSignal;
}

/** A decoded response with its cache validators. */
export interface ResponseData<Body = unknown> {
  readonly body: Body;
  readonly etag: string | null;
  readonly lastModified: number | null;
  readonly status: number;
}

const isPhone = isAndroid() || isIos();

let userAgent = '';
function getUserAgent(): string {
  userAgent ||=
    `Rovanta Mobile/${getVersion()} (${getBuildNumber()}) ${getSystemName()}/${getSystemVersion()} (${getBrand()} ${getModel()})`
      // Some model names are not ASCII, and Android sends no request with such a header.
      .replace(/[^ -~]/g, '?');
  return userAgent;
}

const isSuccessfulResponseStatus = (status: number | undefined): boolean =>
  status !== undefined &&
  ((status >= RESPONSE_STATUS_CODES.OK && status < RESPONSE_STATUS_CODES.MULTIPLE_CHOICE) ||
    status === RESPONSE_STATUS_CODES.NOT_MODIFIED);

/** Only the status is reliable: deleting a record does not change the last-modified time. */
export const isResponseNotModified = (status: number): boolean =>
  status === RESPONSE_STATUS_CODES.NOT_MODIFIED;

interface EncodedPayload {
  body?: string | FormData;
  headers?: Record<string, string>;
}

function encodePayload(payload: unknown, contentType: string | undefined): EncodedPayload {
  if (!payload) return {};
  // The platform must set the content type of a multipart form, since it picks the boundary.
  if (payload instanceof FormData) return { body: payload };
  if (isValidString(contentType)) return { body: String(payload) };
  return {
    body: JSON.stringify(payload),
    headers: { [FETCH_HEADERS.CONTENT_TYPE]: FETCH_HEADER_CONTENT_TYPES.APPLICATION_JSON },
  };
}

async function readBody(
  response: Response,
  expectsJson: boolean,
  onWait?: () => void,
): Promise<unknown> {
  const contentType = response.headers.get('content-type') ?? '';
  if (contentType.includes('json')) {
    try {
      return await readJson(response, onWait);
    } catch (error) {
      if (expectsJson || !(error instanceof SyntaxError)) throw error;
      return undefined;
    }
  }
  const body = await response.blob();
  if (body.size === 0) return undefined;
  if (expectsJson) throw new Error(`Unexpected content type: ${contentType}`);
  return body;
}

const withoutSecrets = (url: string): string => url.replace(/([?&](?:key|token)=)[^&]*/g, '$1***');

/**
 * Sends one request, without retries, and decodes the response. An error status rejects with the
 * matching error class even if the body is unreadable.
 */
async function send(
  method: FetchMethod,
  url: string,
  {
    accessToken,
    expectsJson,
    headers: extraHeaders,
    isThirdParty = false,
    isUrlSecret,
    payload,
    signal,
  }: HttpOptions = {},
): Promise<ResponseData> {
  // A browser would send any other URL, even an empty one, to the server that hosts the app.
  if (!/^https?:\/\//i.test(url)) throw new NotSentError('Fetch: No server is configured');
  const { body, headers: payloadHeaders } = encodePayload(
    payload,
    extraHeaders?.[FETCH_HEADERS.CONTENT_TYPE],
  );
  const headers: Record<string, string> = {
    [FETCH_HEADERS.ACCEPT]: FETCH_HEADER_CONTENT_TYPES.APPLICATION_JSON,
    [FETCH_HEADERS.ACCEPT_ENCODING]: 'gzip',
    // Browsers have their own. Some would replace it, but only on hosts that allow this header.
    ...(isPhone && !isThirdParty && { [FETCH_HEADERS.USER_AGENT]: getUserAgent() }),
    ...payloadHeaders,
    ...extraHeaders,
  };
  const isRead = method === FETCH_METHODS.GET;
  const isJsonRead =
    isRead && headers[FETCH_HEADERS.ACCEPT] === FETCH_HEADER_CONTENT_TYPES.APPLICATION_JSON;
  const loggedUrl = isUrlSecret ? '***' : withoutSecrets(url);
  logger.info(`Fetch: Starting fetch ${method} request: ${loggedUrl}`, headers);

  const controller = new AbortController();
  const abort = () => controller.abort();
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  const timeout = startRequestTimeout({ isRead, isThirdParty, onTimeout: abort });

  try {
    const response = await fetch(url, {
      body,
      // Neither responses nor, on phones, cookies may be kept for the next user. Browsers never store
      // the response to a conditional read, and with `no-store` Chromium would add `Cache-Control:
      // no-cache`, for which many servers return the whole list instead of a 304.
      cache: FETCH_HEADERS.IF_NONE_MATCH in headers ? 'default' : 'no-store',
      credentials: isPhone ? 'omit' : 'same-origin',
      headers: isValidString(accessToken)
        ? { ...headers, [FETCH_HEADERS.AUTHORIZATION]: `Bearer ${accessToken}` }
        : headers,
      method,
      mode: 'cors',
      signal: controller.signal,
    }).catch((cause) => {
      // Each platform throws a different error here.
      throw new NetworkError(String(cause), { cause });
    });
    timeout.responseStarted();
    const { status, statusText } = response;
    if (!isSuccessfulResponseStatus(status)) {
      const responseBody = await readBody(response, false).catch(() => undefined);
      throw createResponseError(status, { responseBody, responseStatusText: statusText });
    }
    timeout.extend();
    return {
      body: isResponseNotModified(status)
        ? undefined
        : await readBody(response, expectsJson ?? isJsonRead, timeout.restart).catch((cause) => {
            throw new ResponseBodyError(String(cause), { cause });
          }),
      etag: response.headers.get('etag') || null,
      lastModified: sanitizeLastModified(response.headers.get('x-youngest-last-modified')),
      status,
    };
  } catch (error) {
    throw timeout.hasExpired() ? new TimeoutError('The server took too long') : error;
  } finally {
    timeout.stop();
    signal?.removeEventListener('abort', abort);
  }
}

const createMethod = (method: FetchMethod) => (url: string, options?: HttpOptions) =>
  send(method, url, options);

export const http = {
  get: createMethod(FETCH_METHODS.GET),
  post: createMethod(FETCH_METHODS.POST),
  put: createMethod(FETCH_METHODS.PUT),
  patch: createMethod(FETCH_METHODS.PATCH),
  delete: createMethod(FETCH_METHODS.DELETE),
};
export type HttpMethod = keyof typeof http;
