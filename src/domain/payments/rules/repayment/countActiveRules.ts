import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';

type Dated = { frequency: RecurringRepaymentFrequency; startDate: string };

const isSpentRule = ({ frequency, startDate }: Dated, now: number) =>
  frequency === RecurringRepaymentFrequency.Once && Date.parse(startDate) < now;

export const countActiveRules = (rules: readonly Dated[] | undefined, now = Date.now()) =>
  rules?.filter((rule) => !isSpentRule(rule, now)).length ?? 0;
