import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';

type Dated = { frequency: RecurringRepaymentFrequency; startDate: string };

const isSpentRule = ({ frequency, startDate }: Dated) =>
  frequency === RecurringRepaymentFrequency.Once && Date.parse(startDate) < Date.now();

export const countActiveRules = (rules: readonly Dated[] | undefined) =>
  rules?.filter((rule) => !isSpentRule(rule)).length ?? 0;
