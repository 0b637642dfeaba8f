import { GraphQLError } from 'graphql';

/** A refusal that the app may know by its code. Anything else that is thrown becomes UNKNOWN_ERROR. */
export class BankError extends GraphQLError {
  readonly errorCode: string;
  readonly additionalData: object | null;

  constructor(errorCode: string, message: string, additionalData: object | null = null) {
    const http = errorCode === 'UNAUTHENTICATED' ? { http: { status: 401 } } : {};
    super(message, { extensions: { errorCode, message, additionalData, ...http } });
    this.errorCode = errorCode;
    this.additionalData = additionalData;
  }
}

export const unauthenticated = () => new BankError('UNAUTHENTICATED', 'The access token is missing or has run out.');

/** Also for an id that does not exist, so that the answer gives nothing away. */
export const forbidden = (what: string) => new BankError('FORBIDDEN', `This ${what} does not belong to the customer.`);

export const invalidInput = (message: string) => new BankError('UNKNOWN_ERROR', message);

/** What a check refuses with, if it does. Any other failure is thrown on. */
export function refusalBy(check: () => void): BankError | undefined {
  try {
    check();
    return undefined;
  } catch (error) {
    if (error instanceof BankError) return error;
    throw error;
  }
}

/** Gives a domain's refusals by their reasons, each with the code that the app knows and a message for the log. */
export const refusals =
  <Reason extends string>(table: Readonly<Record<Reason, readonly [errorCode: string, message: string]>>) =>
  (reason: Reason, additionalData?: object) => {
    const [errorCode, message] = table[reason];
    return new BankError(errorCode, message, additionalData);
  };
