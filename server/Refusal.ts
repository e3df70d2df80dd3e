import { ErrorCodeType } from '#proto/ErrorCodeType';

/** Thrown by a handler that won't do what was asked. The player is told the code. */
export class Refusal extends Error {
  constructor(readonly code: ErrorCodeType) {
    super(ErrorCodeType[code]);
  }
}
