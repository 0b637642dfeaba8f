/** Ends an operation with an error result, as opposed to a rejection. */
export class SdkFailure extends Error {
  readonly code: number;

  constructor(code: number, message: string) {
    super(message);
    this.code = code;
  }
}
