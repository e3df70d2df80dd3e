/** Thrown by whatever answers an HTTP call, to refuse it with a status. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
