import { InvestmentAccountStatus } from '#/core/graphql/schema.generated';

const WITHOUT_ACCOUNT: readonly unknown[] = [
  InvestmentAccountStatus.Pending,
  InvestmentAccountStatus.Rejected,
  InvestmentAccountStatus.Closed,
];

/** With a status that is newer than the app, the customer still sees what they hold. What they may do is the bank's to say. */
export const isActiveInvestmentAccountStatus = (status: InvestmentAccountStatus | null | undefined): boolean =>
  Boolean(status) && !WITHOUT_ACCOUNT.includes(status);
