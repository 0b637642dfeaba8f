import { PaymentCurrency, type PaymentFrequency } from '#/core/graphql/schema.generated';
import type { MainAccountSummaryFragment, SubAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import type {
  CreditAccountSummaryFragment,
  FpsTransferFeeFragment,
  FpsUsageAndStatusFragment,
} from '#/domain/credit/credit.generated';
import { INITIAL_PAYEE } from '../payees/model/initialPayee';
import type { Payee } from '../payees/model/Payee';
import { type PaymentEvents, TransitionTypes } from './paymentFlow';
import type { RecurringEndCondition } from './RecurringEndOptions';

export type SourceAccount = MainAccountSummaryFragment | SubAccountSummaryFragment | CreditAccountSummaryFragment;

export type PaymentActionType = 'BANK' | 'PROXY' | 'FPSID' | 'QRCODE' | 'APPTOAPP' | 'UPIPAYMENT';

export type UpiPaymentData = {
  /** The code as it was scanned. */
  qrInfo: string;
  /** Of the order and the tip. The customer always pays in Hong Kong dollars. */
  currency: PaymentCurrency;
  orderAmount?: number | null;
  asksForTip: boolean;
  tipAmount?: number | null;
  tipPercentage?: number | null;
  merchantInfo: {
    merchantName: string;
    merchantNameOther?: string | null;
    subMerchantName?: string | null;
    merchantCategory?: string | null;
    merchantId: string;
  };
};

/** What a merchant adds to the amount in their code, or to the one that the customer enters. */
export type MerchantFee = { fixed: number; percentage: number };

export type MerchantFieldName = 'billNumber' | 'merchantReference';

/** What the bank found out about the payee. */
export type PayeeFacts = {
  kivCustomerName?: string;
  fpsCustomerName?: string;
  fpsMerchantName?: string;
  /** The payment quotes it, and goes to whom that look-up found. */
  proxyLookupId?: string;
  /** Of a payee by phone number, e-mail address or FPS id: this bank, the payee's default bank, or the one in a code. */
  chosenBankCode?: string;
  /** Equal for every address that leads to the same account. */
  payeeKey?: string;
  /** What the payee can get. */
  payeeCurrencies?: readonly PaymentCurrency[];
  isKivMyself?: boolean;
  /** The payee's bank credits FPS payments at once. */
  isRealTime?: boolean;
  isSuspicious?: boolean;
  isRegisteredPayee?: boolean;
  isMerchantParticipant?: boolean;
  isBillNumberValidationEnabled?: boolean;
  isTopupParticipant?: boolean;
};

/** What belongs to the open flow and its customer, whoever is paid. */
type FlowTerms = {
  isApp2App: boolean;
  paymentActionType?: PaymentActionType;
  searchInput?: string;
  /** Counts while `selectedEvent` is `CHOOSE_LAISEE`. */
  laisee?: { coverId: string; message: string; isPair: boolean };

  fromAccount?: SourceAccount;
  creditFpsAvailable: boolean;
  hasCreditAccountItem: boolean;
  fpsUsageAndStatus?: FpsUsageAndStatusFragment;
  fpsTransferFee?: FpsTransferFeeFragment;
};

/** One payment, from the choice of its payee on. */
type Payment = PayeeFacts & {
  payee: Payee;
  isSavedPayee: boolean;
  supportRtgs: boolean;
  selectedEvent: PaymentEvents | TransitionTypes;

  /** Of one packet, for a laisee that is sent as a pair. */
  amount?: number;
  merchantFee?: MerchantFee;
  currency: PaymentCurrency;
  description: string;
  billNumber?: string;
  /** The scanned code names the bill. A biller's general code leaves it to the customer. */
  hasBillNumberInCode?: boolean;
  merchantReference?: string;
  codeAsksFor?: readonly MerchantFieldName[];
  /** A later Hong Kong day; none for a payment that is made now. */
  dateToTransfer?: string;
  frequency?: PaymentFrequency;
  recurringEndCondition?: RecurringEndCondition;
  /** What makes way for a laisee, and comes back without it. */
  beforeLaisee?: Pick<Payment, 'description' | 'dateToTransfer' | 'frequency' | 'recurringEndCondition'>;
  rtgsFeeAmount?: number;

  isFromQRCode: boolean;
  isBankInCode?: boolean;
  /** False when a code has fixed the amount. */
  isEditable: boolean;
  /** An instant as ISO 8601 text. */
  qrCodeTimeoutDate?: string;
  upiPaymentData?: UpiPaymentData;
  /** What `amount` was worked out from. `expiresAt` is the quote's, in milliseconds. */
  upiOrder?: { quoteId: string; expiresAt: number; orderAmount: number; tipAmount: number };

  transactionId?: string;
  /** More payments follow by themselves. */
  isContinued?: boolean;
  /** As the bank took it: the credit account's terms move on once the payment is made. */
  feeAmount?: number;
};

export type PaymentData = FlowTerms & Payment;

/** Names every field, so that nothing of a payment that was begun before stays behind. */
export const BLANK_PAYMENT: { readonly [Key in keyof Required<Payment>]: Payment[Key] } = {
  payee: INITIAL_PAYEE,
  isSavedPayee: false,
  supportRtgs: false,
  selectedEvent: TransitionTypes.OK,

  amount: undefined,
  merchantFee: undefined,
  currency: PaymentCurrency.Hkd,
  description: '',
  billNumber: undefined,
  hasBillNumberInCode: undefined,
  merchantReference: undefined,
  codeAsksFor: undefined,
  dateToTransfer: undefined,
  frequency: undefined,
  recurringEndCondition: undefined,
  beforeLaisee: undefined,
  rtgsFeeAmount: undefined,

  isFromQRCode: false,
  isBankInCode: undefined,
  isEditable: true,
  qrCodeTimeoutDate: undefined,
  upiPaymentData: undefined,
  upiOrder: undefined,

  transactionId: undefined,
  isContinued: undefined,
  feeAmount: undefined,

  kivCustomerName: undefined,
  fpsCustomerName: undefined,
  fpsMerchantName: undefined,
  proxyLookupId: undefined,
  chosenBankCode: undefined,
  payeeKey: undefined,
  payeeCurrencies: undefined,
  isKivMyself: undefined,
  isRealTime: undefined,
  isSuspicious: false,
  isRegisteredPayee: false,
  isMerchantParticipant: undefined,
  isBillNumberValidationEnabled: false,
  isTopupParticipant: false,
};

export const initialData: PaymentData = {
  ...BLANK_PAYMENT,
  isApp2App: false,
  paymentActionType: 'BANK',
  creditFpsAvailable: false,
  hasCreditAccountItem: false,
};
