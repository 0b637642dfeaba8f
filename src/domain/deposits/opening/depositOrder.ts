import type { AppError } from '#/core/errors/AppError';
import { isRecord } from '#/core/errors/isRecord';
import {
  AccountStatus,
  type CurrencyCode,
  type OpenTimeDepositInput,
  TimeDepositInterestType,
  TimeDepositRenewalStrategyType,
} from '#/core/graphql/schema.generated';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import type { DepositAccount, DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import { getCashTenor, getEarningAtRate, paysReward } from '../products/getEffectiveRewards';
import { calculateZephyrEarned } from '../products/miles';
import type { Tenor, TimeDepositProductV5 } from '../products/types';
import { TimeDepositErrorCodes } from '../TimeDepositErrors';
import type { TimeDepositAccountFragment } from '../timeDeposits.generated';

/** What the customer asks the bank for, and the terms on which they do. */
export type DepositOrder = Omit<OpenTimeDepositInput, 'requestId'>;

/** What a deposit promises: the app's quote before it is open, the bank's own figures afterwards. */
export type DepositTerms = Omit<TimeDepositAccountFragment, '__typename' | 'id' | 'referenceNumber' | 'status'>;

/** The figures that the bank must agree with. */
export type ReviewedTerms = Pick<DepositTerms, 'interestRate' | 'interestAmount' | 'zephyrReward'> & {
  maturityDate: string;
};

/** The figures that hold now, when the bank has refused an order because they are not the reviewed ones. */
export function readChangedTerms({ errorCode, additionalData }: AppError): ReviewedTerms | undefined {
  const terms = additionalData?.terms;
  if (errorCode !== TimeDepositErrorCodes.termsChanged || !isRecord(terms)) return undefined;
  const { interestRate, interestAmount, zephyrReward, maturityDate } = terms;
  if (typeof interestRate !== 'number' || typeof interestAmount !== 'number' || typeof maturityDate !== 'string') {
    return undefined;
  }
  return {
    interestRate,
    interestAmount,
    maturityDate,
    zephyrReward: typeof zephyrReward === 'number' ? zephyrReward : null,
  };
}

export const getBalance = (account: DepositAccount, currency: CurrencyCode) =>
  getCurrencyBalance(currency, account.currencyBalances)?.balance ?? 0;

/** The main account, and the open goals that hold the currency. */
export function getFundingAccounts({ mainAccount, subAccounts }: DepositCustomer, currency: CurrencyCode) {
  const goals = subAccounts.filter(
    ({ status, currencyBalances }) =>
      status === AccountStatus.AccountStatusOpen && getCurrencyBalance(currency, currencyBalances),
  );
  return [mainAccount, ...goals];
}

/**
 * The offer nearest to what the customer asked for: a reward that no product pays gives way to the other,
 * and a term that does not pay the reward to the shortest that does.
 */
export function chooseOffer(
  products: readonly TimeDepositProductV5[],
  wantedReward: TimeDepositInterestType,
  wantedTerm: Partial<Tenor>,
) {
  for (const rewardType of [wantedReward, ...Object.values(TimeDepositInterestType)]) {
    const paying = products.filter((candidate) => paysReward(candidate, rewardType));
    const product =
      paying.find(
        ({ tenor, tenorUnit }) => tenor === wantedTerm.tenor && tenorUnit === (wantedTerm.tenorUnit ?? tenorUnit),
      ) ?? paying[0];
    if (product) return { product, rewardType };
  }
  return undefined;
}

export type AmountProblem = 'belowMinimum' | 'aboveBalance';

export function findAmountProblem(amount: number, minAmount: number, balance: number): AmountProblem | undefined {
  if (amount > balance) return 'aboveBalance';
  return amount < minAmount ? 'belowMinimum' : undefined;
}

type Choices = {
  product: TimeDepositProductV5;
  amount: number;
  rewardType: TimeDepositInterestType;
  renews: boolean;
  newFundsAmount: number;
};

export function quoteDeposit({ product, amount, rewardType, renews, newFundsAmount }: Choices) {
  const isCash = rewardType === TimeDepositInterestType.Cash;
  const interestRate = isCash
    ? getCashTenor(product, amount, newFundsAmount).effectiveRate
    : (product.zephyrReward?.effectiveRewards.interestRate ?? 0);
  const { earnedInterest, startDate, maturityDate } = getEarningAtRate(product, amount, interestRate);
  const renewal = isCash
    ? TimeDepositRenewalStrategyType.RenewPrincipalWithInterests
    : TimeDepositRenewalStrategyType.RenewPrincipal;

  return {
    currencyCode: product.denomination,
    principalAmount: amount,
    tenor: product.tenor,
    tenorUnit: product.tenorUnit,
    startDate,
    maturityDate,
    rewardType,
    interestRate,
    interestAmount: earnedInterest,
    zephyrReward: isCash ? null : (calculateZephyrEarned(amount, product) ?? 0),
    renewalStrategy: renews ? renewal : TimeDepositRenewalStrategyType.NoRenewal,
  } satisfies DepositTerms;
}
