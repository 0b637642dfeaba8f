import { refusals } from '../frame/BankError.ts';

export const remitRefusal = refusals({
  Unavailable: ['ERR_REMIT_001', 'Remittance is switched off or under maintenance.'],
  QuoteExpired: ['ERR_REMIT_002', 'The quote has run out, is used, or is for another recipient.'],
  AmountOutOfRange: ['ERR_REMIT_003', 'This amount cannot be sent.'],
  Restricted: ['ERR_REMIT_004', 'The customer’s transfers are restricted.'],
  NoQuote: ['ERR_REMIT_005', 'There is no price at present.'],
  InvalidField: ['ERR_REMIT_006', 'A field is missing or wrong.'],
  AlreadySaved: ['ERR_REMIT_007', 'This recipient is already saved.'],
  InstructionEnded: ['ERR_REMIT_008', 'The instruction has ended.'],
  RecipientChanged: ['ERR_REMIT_009', 'The recipient is deleted, or has another account by now.'],
});
