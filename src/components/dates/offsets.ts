/** Hong Kong has no daylight saving time. */
export const HKT_UTC_HOURS_OFFSET = 8;

/** US Eastern Standard Time; New York is an hour ahead of it in summer. Nothing uses it yet. */
export const EST_UTC_HOURS_OFFSET = -5;
