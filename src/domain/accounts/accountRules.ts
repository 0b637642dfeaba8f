import {
  AccountStatus,
  CurrencyCode,
  SavingRuleFrequency,
  TimeDepositAccountStatus,
} from '#/core/graphql/schema.generated';

/** Part of the cache key of every account list: another order would be another cached result. */
export const STATUSES_FOR_LISTING: AccountStatus[] = [
  AccountStatus.AccountStatusOpen,
  AccountStatus.AccountStatusPending,
  AccountStatus.AccountStatusPendingClosure,
];

export const TIME_DEPOSIT_STATUSES_FOR_LISTING: TimeDepositAccountStatus[] = [
  TimeDepositAccountStatus.PendingOpening,
  TimeDepositAccountStatus.Opened,
  TimeDepositAccountStatus.PendingClosure,
];

export const MAX_GOALS = 5;
export const SUB_ACCOUNT_NAME_MAX_LENGTH = 20;

export const MAX_TIME_DEPOSITS_NEW = 10;

/** In the order in which they are offered. */
export const SAVING_RULE_FREQUENCIES: readonly SavingRuleFrequency[] = [
  SavingRuleFrequency.Daily,
  SavingRuleFrequency.Weekly,
  SavingRuleFrequency.Fortnightly,
  SavingRuleFrequency.Monthly,
  SavingRuleFrequency.Yearly,
];
export const SAVING_RULE_CURRENCY_CODE = CurrencyCode.HKD;

// The limits of shared accounts: the longest name, the most invitees of one, the most per customer.
export const SHARDED_ACCOUNT_NAME_MAX_LENGTH = 20;
export const SHARDED_ACCOUNT_NAME_MAX_INVITEES = 4;
export const SHARDED_ACCOUNT_NAME_MAX_ACCOUNT = 2;
