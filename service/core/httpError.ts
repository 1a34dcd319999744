/** A refusal that the caller reads: its status and the text of its "errorCode". */
export class HttpError extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}
