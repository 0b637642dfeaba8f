import { CreditAccountLimitIncreaseApplicationStatus as Status } from '#/core/graphql/schema.generated';

export const isCliApplicationStatusInVerify = (status: Status | null) =>
  status === Status.Verify || status === Status.FraudRefer || status === Status.SafescanRefer;
