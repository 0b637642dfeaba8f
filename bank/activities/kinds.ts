import type {
  ActivityCashbackType,
  ActivityFeeOrigin,
  ActivityFeeType,
  ActivityLoanType,
  ActivityPaymentTransactionPurpose,
  ActivityStatus,
  ConversionTransactionType,
  ActivityFpsPaymentTransactionCounterPartyIdentifierType as IdentifierType,
  InterestBonus,
  LoCEligibility,
  ManualTransferReason,
  SplitPurchaseEligibility,
  TimeDepositProductTenorUnit,
  TimeDepositTransactionType,
  TransactionType,
} from '../frame/schema.generated.ts';
import type { Currency } from '../fx/rates.ts';

type Fields = { keyString: string; fieldValue: string }[];
type Enrichment = { type: string; fields: Fields }[];
type ForeignAmount = { amount: string; currencyCode: string; rate: string; markupRate?: string };
type Splittable = { splitPurchaseEligibility?: SplitPurchaseEligibility };
type AtMachine = Splittable & { location?: string };
type Related = { relatedActivityId?: string };

interface AtMerchant {
  merchant: string;
  cleansedMerchant?: string;
  merchantLogo?: string;
  foreignAmount?: ForeignAmount;
  crossBorderFeeRate?: string;
}

interface CounterParty {
  counterPartyName: string;
  /** The name when left out. */
  counterPartyDisplayName?: string;
  /** The saved payee whom the customer paid, whatever has become of them. */
  payeeId?: string;
  message?: string;
}

interface ProxyText {
  identifierType: IdentifierType;
  identifierValue: string;
}

interface AtOtherBank {
  counterPartyBankAccountNumber?: string;
  counterPartyBankName?: string;
  counterPartyBankCode?: string;
  counterPartyBIC?: string;
}

interface ByCardholder {
  /** The customer who paid with a supplementary card. */
  cardholderId?: string;
}

interface Gift {
  purpose?: ActivityPaymentTransactionPurpose;
  /** The id of a pair's cover ends in "Pair". */
  laisee?: { coverId: string };
}

export interface Requestee {
  id: string;
  name: string;
  isKiv: boolean;
  amount: string;
  status: ActivityStatus;
}

/** What each kind of record adds, by its name in the schema. A domain adds its own kinds with `declare module`. */
export interface ActivityKinds {
  ActivityMerchantCardTransaction: AtMerchant &
    ByCardholder &
    Splittable & {
      loanType?: ActivityLoanType;
      enrichment?: Enrichment;
    };
  ActivityRefundCardTransaction: AtMerchant & ByCardholder & Related;
  ActivityLocalCashWithdrawal: AtMachine;
  ActivityOverseasCashWithdrawal: AtMachine & { foreignAmount?: ForeignAmount };
  ActivityJetcoInterbankTransfer: AtMachine & { counterPartyBankAccountNumber?: string };
  ActivityInternalPaymentTransaction: CounterParty &
    Gift & {
      /** Only for a customer who knew it. */
      counterPartyAccountNumber?: string;
      counterPartyIdentifier?: ProxyText;
      counterPartyCustomerId?: string;
      payee?: { name: string };
    };
  ActivityFpsPaymentTransaction: CounterParty &
    AtOtherBank &
    Gift & {
      counterPartyIdentifier?: ProxyText;
      merchantReferenceNumber?: string;
    };
  ActivityRtgsPaymentTransaction: CounterParty & AtOtherBank & Related;
  ActivityIncomingPaymentRequestItem: CounterParty & {
    counterPartyCustomerId?: string;
    paymentRequestItemId: string;
    expiresAt?: string;
  };
  ActivityOutgoingPaymentRequestGroup: {
    paymentRequestId: string;
    requestees: Requestee[];
    message?: string;
    expiresAt?: string;
  };
  ActivityBillPaymentTransaction: {
    merchantNo: string;
    merchantName: string;
    merchantNameTC?: string;
    merchantLogo?: string;
    billAccount: string;
    billTypeCode?: string;
    loanType?: ActivityLoanType;
    locEligibility?: LoCEligibility;
    enrichment?: Enrichment;
    customFields?: Fields;
  };
  ActivityInternalTransferTransaction: { errorCodes: string[]; savingRuleId?: string };
  ActivityFxConversionTransaction: {
    conversionTransactionType?: ConversionTransactionType;
    orderId?: string;
    buyCurrency: Currency;
    sellCurrency: Currency;
    sellAmount: string;
    fxRate: string;
    /** Part of what was sold. */
    feeAmount?: string;
  };
  /** Its `originalId` is the deposit's id. A deposit that the bank no longer keeps leaves its term here. */
  ActivityTimeDepositTransaction: {
    timeDepositTransactionType: TimeDepositTransactionType;
    tenor?: number;
    tenorUnit?: TimeDepositProductTenorUnit;
  };
  ActivityInterestTransaction: { bonus?: InterestBonus };
  ActivityCustomerInterestAggregation: unknown;
  ActivityFeeTransaction: Related & { activityFeeType: ActivityFeeType; activityFeeOrigin?: ActivityFeeOrigin };
  ActivityManualTransfer: { manualTransferReason: ManualTransferReason };
  ActivityCashback: Related & {
    cashbackType: ActivityCashbackType;
    offer?: { en: string; zh: string };
  };
  ActivityCashbackAggregation: unknown;
  ActivityCampaignReward: { stageEndDate: string };
  ActivityZephyrAggregation: unknown;
  ActivityInsurance: Related & { customFields: Fields; transactionId?: string };
  ActivityUnifiedTransaction: {
    transactionType: TransactionType;
    description?: string;
    transactionId?: string;
    customFields?: Fields;
    errors?: { code: string }[];
  };
  ActivityLoCEarlyRepaymentRemainingTransaction: {
    loanName: string;
    loanType?: ActivityLoanType;
    merchantLogo?: string;
  };
  ActivityOtherTransaction: unknown;
}

export type ActivityKind = {
  [Name in keyof ActivityKinds]: { __typename: Name } & ActivityKinds[Name];
}[keyof ActivityKinds];
