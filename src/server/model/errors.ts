import { getPath } from '@/core/records';
import { combineStrings, isValidString } from '@/core/strings';

export interface ResponseDetails {
  responseBody?: unknown;
  responseStatus?: number;
  responseStatusText?: string;
}

/** An error response from the service. */
export class CustomError extends Error {
  override name = 'CustomError';
  readonly dateCreated = new Date().toISOString();
  responseBody: unknown;
  responseStatus: number | undefined;
  responseStatusText: string;

  constructor(details: ResponseDetails = {}, message = '') {
    super(message);
    this.responseBody = details.responseBody || '';
    this.responseStatus = details.responseStatus || undefined;
    this.responseStatusText = details.responseStatusText || '';
  }
}

const createErrorClass = (name: string, status: number) =>
  class extends CustomError {
    override name = name;
    override responseStatus: number | undefined = status;
  };

export class BadRequestError extends createErrorClass('BadRequestError', 400) {}
export class UnauthorizedError extends createErrorClass('UnauthorizedError', 401) {}
export class ForbiddenError extends createErrorClass('ForbiddenError', 403) {}
export class NotFoundError extends createErrorClass('NotFoundError', 404) {}
class ServiceUnavailableError extends createErrorClass('ServiceUnavailableError', 503) {}

const ERRORS: Record<number, new (details: ResponseDetails) => CustomError> = {
  400: BadRequestError,
  401: UnauthorizedError,
  403: ForbiddenError,
  404: NotFoundError,
  503: ServiceUnavailableError,
};

/** Statuses that the app handles specially get their own error class. */
export function createResponseError(status: number, details: ResponseDetails): CustomError {
  const ErrorClass = ERRORS[status] ?? CustomError;
  return new ErrorClass({ ...details, responseStatus: status });
}

/** A client error that a retry will not fix. 408 and 429 are temporary. */
export const isFinalRefusal = (status: number | undefined): boolean =>
  status !== undefined && status >= 400 && status < 500 && status !== 408 && status !== 429;

/** The request never left the device. */
export class NotSentError extends Error {
  override name = 'NotSentError';
}

/** The user who made the request has signed out or is signing out. */
export class SessionEndedError extends Error {
  override name = 'SessionEndedError';
}

/** The service was unreachable or the connection dropped. */
export class NetworkError extends Error {
  override name = 'NetworkError';
}

/** The service has accepted the request, but the response's body is cut off or of the wrong type. */
export class ResponseBodyError extends Error {
  override name = 'ResponseBodyError';
}

export class TimeoutError extends Error {
  override name = 'TimeoutError';
}

export const isCustomError = (value: unknown): value is CustomError => value instanceof CustomError;
const isValidError = (value: unknown): value is Error => value instanceof Error;

/** Whether a write that failed with this error may have taken effect all the same. */
export const mayHaveBeenProcessed = (error: unknown): boolean =>
  !(
    error instanceof NotSentError ||
    (isCustomError(error) && isFinalRefusal(error.responseStatus))
  );

/** Formats an error as a single line. */
export function formatError(value: unknown): string {
  if (isCustomError(value)) {
    const description = getPath(value.responseBody, 'error_description');
    const detail = isValidString(description) ? description : JSON.stringify(value.responseBody);
    return combineStrings([value.name, value.responseStatusText, detail, value.message]);
  }
  return isValidError(value) ? combineStrings([value.name, value.message]) : 'GeneralError';
}
