import { BankError } from '../frame/BankError.ts';

const REFUSALS = {
  Invalid: ['ERR_PAY_001', 'The payment is not valid.'],
  InsufficientBalance: ['ERR_PAY_101', 'The account cannot pay this amount and its fee.'],
  LimitExceeded: ['ERR_PAY_102', 'The daily limit does not allow this amount.'],
  NonRegisteredLimitExceeded: [
    'ERR_PAY_103',
    'The limit for payees who are not registered does not allow this amount.',
  ],
  PayeeNotFound: ['ERR_PAY_104', 'Nobody has this address.'],
  LookupExpired: ['ERR_PAY_105', 'The look-up is too old, or does not belong to this payment.'],
  RailUnavailable: ['ERR_PAY_106', 'The payment system does not take this payment at present.'],
  RejectedByPayeeBank: ['ERR_PAY_107', 'The payee’s bank sent the payment back.'],
  Declined: ['ERR_PAY_108', 'The payment was declined.'],
  FeeChanged: ['ERR_PAY_109', 'The fee is not the one that the customer reviewed.'],
  CurrencyNotAccepted: ['ERR_PAY_110', 'The payee cannot receive this currency.'],
  CreditNotAllowed: ['ERR_PAY_111', 'The credit account cannot make this payment.'],
  InvalidBillNumber: ['ERR_PAY_112', 'The merchant does not know this bill number.'],
  OwnAccount: ['ERR_PAY_113', 'This is the customer’s own account.'],
  RequestDeclined: ['ERR_PAY_205', 'The request was declined.'],
  RequestExpired: ['ERR_PAY_206', 'The request has expired.'],
  RequestCancelled: ['ERR_PAY_207', 'The request was cancelled.'],
  RequestPaid: ['ERR_PAY_208', 'The request is paid, or being paid.'],
  AskedTwice: ['ERR_PAY_209', 'The request names one customer twice.'],
  CodeInvalid: ['ERR_PAY_701', 'The payment code is not sound.'],
  QuoteExpired: ['ERR_PAY_702', 'The exchange rate is too old, or not this customer’s.'],
  PastDate: ['ERR_PAY_301', 'The date has passed.'],
  DateIsToday: ['ERR_PAY_302', 'A scheduled payment needs a later date.'],
  PastStart: ['ERR_PAY_303', 'The start date has passed.'],
  EndBeforeStart: ['ERR_PAY_304', 'The end is before the start.'],
  DateTooFar: ['ERR_PAY_306', 'The date is too far away.'],
  StartTooFar: ['ERR_PAY_307', 'The start date is too far away.'],
  LimitTooHigh: ['ERR_PAY_801', 'The bank does not allow a limit this high.'],
  LimitsLocked: ['ERR_PAY_802', 'The customer has locked their transfer limits.'],
  BelowMinimumBalance: ['ERR_PAY_803', 'The first amount in a currency is below the minimum.'],
  SameNameLimitExceeded: ['ERR_PAY_804', 'The limit for transfers in the customer’s own name does not allow this.'],
  SameNameConditionNotMet: ['ERR_PAY_805', 'The customer does not qualify for this limit.'],
  NotLinkable: ['ERR_PAY_806', 'The other bank does not authorise direct debits from this account.'],
  LinkNotActive: ['ERR_PAY_807', 'The account is not linked, or its authorisation is not in force.'],
  PullRejected: ['ERR_PAY_808', 'The other bank did not send the money.'],
} as const;

export function refusal(reason: keyof typeof REFUSALS): BankError {
  const [errorCode, message] = REFUSALS[reason];
  return new BankError(errorCode, message);
}
