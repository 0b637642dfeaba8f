import '../texts';
import type { TextKey } from '#/core/texts/defineTexts';

/** For how long a price of today is the highest or the lowest. */
export const RecordTime = {
  RecordAllTime: 'recordAllTime',
  Record5Year: 'record5Year',
  Record52Week: 'record52Week',
  Record1Month: 'record1Month',
  Record10Day: 'record10Day',
  Record5Day: 'record5Day',
} as const;
export type RecordTime = (typeof RecordTime)[keyof typeof RecordTime];

export const recordTimeMapping = {
  recordAllTime: 'investments.stockDetails.label.record',
  record5Year: 'investments.stockDetails.label.fiveYear',
  record52Week: 'investments.stockDetails.label.fiftyTwoWeek',
  record1Month: 'investments.stockDetails.label.oneMonth',
  record10Day: 'investments.stockDetails.label.tenDay',
  record5Day: 'investments.stockDetails.label.fiveDay',
} as const satisfies Record<RecordTime, TextKey>;

/** The longest first. */
export const recordTimeOrder: readonly RecordTime[] = Object.values(RecordTime);
