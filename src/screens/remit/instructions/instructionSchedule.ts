import type { Day } from '#/components/dates/hongKongTime';
import { RemitFrequency } from '#/core/graphql/schema.generated';
import { Expiration } from './Expiration';

type InstructionFrequency = 'ONCE' | Exclude<RemitFrequency, 'ADHOC'>;

export type InstructionSchedule = {
  startDate?: Day;
  frequency: InstructionFrequency;
  expiryType: Expiration;
  endDate?: Day;
  numberOfExecutions?: number;
};

/** So at most one of end date and count is ever sent. */
export const changeExpiryType = (schedule: InstructionSchedule, expiryType: Expiration): InstructionSchedule => ({
  ...schedule,
  expiryType,
  endDate: expiryType === Expiration.EXPIRE_ON_DATE ? schedule.endDate : undefined,
  numberOfExecutions: expiryType === Expiration.EXPIRE_ON_EXECUTIONS ? schedule.numberOfExecutions : undefined,
});

/** A chosen day that has come while the form was open gives way to the earliest that is left. */
export const startDayOf = ({ startDate = '' }: InstructionSchedule, earliest: Day): Day =>
  startDate > earliest ? startDate : earliest;

/** Nothing while the chosen end lacks its date or its count: sent like that, it would run for ever. */
export function toScheduleInput(schedule: InstructionSchedule, earliest: Day) {
  const { frequency, expiryType, endDate, numberOfExecutions } = schedule;
  const startDate = startDayOf(schedule, earliest);
  if (frequency === 'ONCE') return { startDate, frequency: RemitFrequency.Adhoc, endDate: null, totalCount: null };
  if (expiryType === Expiration.EXPIRE_ON_DATE && !(endDate && endDate >= startDate)) return undefined;
  if (expiryType === Expiration.EXPIRE_ON_EXECUTIONS && !numberOfExecutions) return undefined;
  return { startDate, frequency, endDate: endDate ?? null, totalCount: numberOfExecutions ?? null };
}
