import { PaymentCurrency, type PaymentFrequency } from '#/core/graphql/schema.generated';
import type { MainAccountSummaryFragment, SubAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import type {
  CreditAccountSummaryFragment,
  FpsTransferFeeFragment,
  FpsUsageAndStatusFragment,
} from '#/domain/credit/credit.generated';
import { INITIAL_PAYEE } from './initialPayee';
import type { Payee } from './Payee';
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

/** What the bank found out about the payee. */
export type PayeeFacts = {
  kivCustomerName?: string;
  fpsCustomerName?: string;
  fpsMerchantName?: string;
  fpsMerchantType?: string;
  /** The payment quotes it, and goes to whom that look-up found. */
  proxyLookupId?: string;
  /** Equal for every address that leads to the same account. */
  payeeKey?: string;
  /** What the payee can get. */
  payeeCurrencies?: readonly PaymentCurrency[];
  isKivMyself?: boolean;
  /** The payee's bank credits FPS payments at once. */
  isRealTime?: boolean;
  isSuspicious?: boolean;
  isKivBankDefaultFps?: boolean;
  isRegisteredPayee?: boolean;
  isMerchantParticipant?: boolean;
  isBillNumberValidationEnabled?: boolean;
  isTopupParticipant?: boolean;
  topUpParticipantName?: string;
};

export type PaymentData = PayeeFacts & {
  /** Of the screen whose payment this is. */
  routeKey?: string;
  /** Whose screen lies under this one. */
  flowBeneath?: 'approveRequest' | 'requestPayment';
  payee: Payee;
  isSavedPayee: boolean;
  chosenBankCode?: string;
  supportRtgs: boolean;
  searchInput?: string;
  paymentActionType?: PaymentActionType;
  selectedEvent: PaymentEvents | TransitionTypes;

  /** Of one packet, for a laisee that is sent as a pair. */
  amount?: number;
  currency: PaymentCurrency;
  description: string;
  billNumber?: string;
  /** The scanned code names the bill. A biller's general code leaves it to the customer. */
  hasBillNumberInCode?: boolean;
  merchantReference?: string;
  /** A later Hong Kong day; none for a payment that is made now. */
  dateToTransfer?: string;
  frequency?: PaymentFrequency;
  recurringEndCondition?: RecurringEndCondition;
  /** Counts while `selectedEvent` is `CHOOSE_LAISEE`. */
  laisee?: { coverId: string; message: string; isPair: boolean };

  fromAccount?: SourceAccount;
  preselectedFromAccount?: SourceAccount;
  creditFpsAvailable: boolean;
  hasCreditAccountItem: boolean;
  /** Several deposit accounts hold money. */
  hasAccountChoice: boolean;
  fpsUsageAndStatus?: FpsUsageAndStatusFragment;
  fpsTransferFee?: FpsTransferFeeFragment;
  rtgsFeeAmount?: number;
  isTimeDepositSegmentF: boolean;

  isFromQRCode: boolean;
  /** False when a code has fixed the amount. */
  isEditable: boolean;
  isDynamicMerchantQRCode: boolean;
  /** An instant as ISO 8601 text. */
  qrCodeTimeoutDate?: string;
  isApp2App: boolean;
  upiPaymentData?: UpiPaymentData;
  /** What `amount` was worked out from. `expiresAt` is the quote's, in milliseconds. */
  upiOrder?: { quoteId: string; expiresAt: number; orderAmount: number; tipAmount: number };

  transactionId?: string;
  /** As the bank took it: the credit account's terms move on once the payment is made. */
  feeAmount?: number;
};

export const initialData: PaymentData = {
  isFromQRCode: false,
  isEditable: true,
  currency: PaymentCurrency.Hkd,
  description: '',
  payee: INITIAL_PAYEE,
  paymentActionType: 'BANK',
  proxyLookupId: '',
  selectedEvent: TransitionTypes.OK,
  creditFpsAvailable: false,
  isSuspicious: false,
  isKivBankDefaultFps: false,
  supportRtgs: false,
  hasCreditAccountItem: false,
  hasAccountChoice: false,
  isTimeDepositSegmentF: false,
  isBillNumberValidationEnabled: false,
  isTopupParticipant: false,
  isDynamicMerchantQRCode: false,
  isRegisteredPayee: false,
  isSavedPayee: false,
  isApp2App: false,
};
