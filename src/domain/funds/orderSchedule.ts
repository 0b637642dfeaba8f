/** The dates of a fund order, as the bank sends them. */
export type OrderSchedule = { placementTime: string; executionDate: string; settlementDate: string };
export type OrderScheduleKey = keyof OrderSchedule;

export type PartialOrderSchedule = { readonly [Key in OrderScheduleKey]?: string | null };

const KEYS = ['placementTime', 'executionDate', 'settlementDate'] as const;

export const isFullOrderSchedule = (schedule: PartialOrderSchedule | null | undefined): schedule is OrderSchedule =>
  Boolean(schedule) && KEYS.every((key) => (schedule?.[key] ?? null) !== null);

/** What the order itself says, completed by what was shown before it. Null while a date is missing in both. */
export function getTradeSuccessOrderSchedule(
  ofOrder: PartialOrderSchedule | null | undefined,
  previewed: PartialOrderSchedule | null | undefined,
): OrderSchedule | null {
  const schedule = {
    placementTime: ofOrder?.placementTime ?? previewed?.placementTime,
    executionDate: ofOrder?.executionDate ?? previewed?.executionDate,
    settlementDate: ofOrder?.settlementDate ?? previewed?.settlementDate,
  };
  return isFullOrderSchedule(schedule) ? schedule : null;
}
