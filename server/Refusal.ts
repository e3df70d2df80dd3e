import { ErrorCodeType } from '#proto/ErrorCodeType';

/** Thrown by handlers that refuse what was asked. The client gets the code, and tells the player why. */
export class Refusal extends Error {
  constructor(readonly code: ErrorCodeType) {
    super(ErrorCodeType[code]);
  }
}
