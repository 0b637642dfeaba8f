import { BankError } from '../frame/BankError.ts';

/** The app has texts for some reasons, and one for all others. */
export const refusal = (reason: string, more: object = {}) =>
  new BankError('ERR_INS_001', 'The insurer cannot take this request.', { reason, ...more });
