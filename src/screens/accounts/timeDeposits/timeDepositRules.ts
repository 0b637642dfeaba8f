import { HKT_UTC_HOURS_OFFSET } from '#/components/dates/offsets';
import { TimeDepositProductTenorUnit, TimeDepositRenewalStrategyType } from '#/core/graphql/schema.generated';
import { MAX_TIME_DEPOSITS_NEW } from '#/domain/accounts/accountRules';

/** Nothing uses it yet. */
export const HKT_UTC_OFFSET = HKT_UTC_HOURS_OFFSET;
export const MAX_TIME_DEPOSITS = MAX_TIME_DEPOSITS_NEW;

export const TD_AUTO_RENEW_STRATEGIES: readonly TimeDepositRenewalStrategyType[] = [
  TimeDepositRenewalStrategyType.RenewPrincipal,
  TimeDepositRenewalStrategyType.RenewPrincipalWithInterests,
];

/** Deposits that run for days are for money that was just exchanged, which it is only once. */
export const canRenew = ({ tenorUnit }: { tenorUnit: TimeDepositProductTenorUnit }) =>
  tenorUnit !== TimeDepositProductTenorUnit.Day;

export function renewsAutomatically({ renewalStrategy }: { renewalStrategy: TimeDepositRenewalStrategyType }) {
  return TD_AUTO_RENEW_STRATEGIES.includes(renewalStrategy);
}
