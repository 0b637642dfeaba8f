import type { EddaStatus, SavingRuleStatus } from '#/core/graphql/schema.generated';
import type { PillType } from '#/designKit/pill/Pill';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import type { NamedBank } from '../payees/banks/paymentBanks';
import type { PayeeIdentifier } from '../payees/model/Payee';
import type { Frequency } from './Frequency';
import type { EddaFragment, SavingRuleFragment } from './rules.generated';

type Maybe<Value> = Value | null | undefined;

export type RulePill = { text: string; type: PillType };

/** A scheduled or recurring payment, or a merchant's direct debit. */
export type PaymentRule = {
  __typename: 'PaymentRuleResponse';
  ruleType: string;
  frequency?: Maybe<Frequency>;
  amount: Maybe<number>;
  currency: string;
  fromAccount?: Maybe<NamedAccount>;
  startDate?: Maybe<string>;
  isAmountFixed?: Maybe<boolean>;
  toCustomerName?: Maybe<string>;
  toAddress?: Maybe<PayeeIdentifier & { bank?: Maybe<NamedBank> }>;
  /** Whose bill or wallet a company is paid for. */
  reference?: Maybe<string>;
  /** As the bank writes it, in place of `toAddress`: of a payee abroad. */
  address?: string;
  status?: Maybe<EddaStatus>;
};

export type FundsPullRule = {
  __typename: 'FundsPullResponse';
  amount: number;
  currency: string;
  frequency?: Maybe<Frequency>;
  fromBank?: Maybe<{ name: string; nameTC?: Maybe<string> }>;
  toAccount?: Maybe<NamedAccount>;
  nextTransactionDate?: Maybe<string>;
  startDate?: Maybe<string>;
  status?: Maybe<EddaStatus>;
};

export type BillPaymentRule = {
  amount: number;
  currency: string;
  fromAccount?: Maybe<NamedAccount>;
  merchant?: Maybe<{ merchantName: { en: string; zh: string } }>;
  billAccount?: string;
  scheduleDetails?: Maybe<{
    scheduleStartDate?: Maybe<string>;
    recurringDetails?: Maybe<{ frequency?: Maybe<Frequency> }>;
  }>;
};

export type CreditPaymentRule = {
  /** The amount, or the statement figure that it follows. */
  title: string;
  schedule: string;
  rule: { frequency: Frequency };
  fromAccount?: Maybe<NamedAccount>;
};

export type RecurringFxRule = {
  buyCurrency: string;
  sellCurrency: string;
  /** "BUY" when the amount is in the currency that is bought. */
  tradeType: string;
  amount: number;
  executionFrequency: Frequency;
};

/** A stored saving rule, or one that is about to be. */
export type SavingRulePreview = {
  amount: number;
  currency: string;
  frequency: Frequency;
  fromAccount: NamedAccount;
  toAccount: NamedAccount;
  nextRunDate: string;
  status?: SavingRuleStatus;
};

/** The kinds that their `__typename` does not tell, by `_ruleType`. */
export type NamedRules = {
  BillPaymentRule: BillPaymentRule;
  CreditPaymentRule: CreditPaymentRule;
  RecurringFxRule: RecurringFxRule;
  SavingRule: SavingRulePreview;
};

type NamedRule = { [Kind in keyof NamedRules]: NamedRules[Kind] & { _ruleType: Kind } }[keyof NamedRules];
type TypedRule = PaymentRule | FundsPullRule | EddaFragment | SavingRuleFragment;

/** A standing instruction. */
export type Rule = (NamedRule | (TypedRule & { _ruleType?: undefined })) & {
  id?: string;
  /** Replaces the pill that its own status would give. */
  _pillProps?: RulePill;
  _onButtonPress?: () => void;
  onItemPress?: () => void;
};
