import {
  AccountStatus,
  type CurrencyCode,
  type OpenTimeDepositInput,
  TimeDepositInterestType,
  TimeDepositRenewalStrategyType,
} from '#/core/graphql/schema.generated';
import { getCurrencyBalance } from '#/screens/accounts/data/accountBalances';
import type { DepositAccount, DepositCustomer } from '#/screens/accounts/data/useDepositAccounts';
import type { Tenor, TimeDepositProductV5 } from '../products/types';
import { getCashTenor, getEarningAtRate, paysReward } from '../rewards/getEffectiveRewards';
import { calculateZephyrEarned } from '../rewards/miles';
import type { TimeDepositAccountFragment } from '../timeDeposits.generated';

/** What the customer asks the bank for. The bank works out the rate itself. */
export type DepositOrder = Omit<OpenTimeDepositInput, 'requestId'>;

/** What a deposit promises: the app's quote before it is open, the bank's own figures afterwards. */
export type DepositTerms = Omit<TimeDepositAccountFragment, '__typename' | 'id' | 'status'>;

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

export function quoteDeposit({ product, amount, rewardType, renews, newFundsAmount }: Choices): DepositTerms {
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
  };
}
