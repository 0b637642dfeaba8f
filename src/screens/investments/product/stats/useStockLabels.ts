/*
 * Works out the small labels of a stock: that it is owned, and that today's price has reached a
 * high or a low of some period. Today's extremes are compared with the records by
 * findRecordPeriod, findRecords drops a pair that means nothing, and the hook translates what is
 * left, in the order owned, high, low.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { LabelProps } from '../blocks/ProductLabels';
import { type RecordTime, recordTimeMapping, recordTimeOrder } from '../chart/RecordTime';

type PriceRecords = { readonly [Period in RecordTime]?: number | null };
type Price = number | null | undefined;

type Options = {
  owned: boolean;
  todayHighPrice: Price;
  todayLowPrice: Price;
  highPrices: PriceRecords | undefined;
  lowPrices: PriceRecords | undefined;
};

/** The longest period whose record today's price has reached. */
export function findRecordPeriod(
  today: Price,
  records: PriceRecords | undefined,
  isReached: (today: number, record: number) => boolean,
): RecordTime | undefined {
  if (typeof today !== 'number') return undefined;
  // The first hit wins, so the order of recordTimeOrder decides which period is named when several
  // records are reached. A period without a number is passed over, while a record of 0 still
  // counts.
  return recordTimeOrder.find((period) => {
    const record = records?.[period];
    return typeof record === 'number' && isReached(today, record);
  });
}

/** A price that stands still, as a suspended stock's does, is the highest and the lowest: it sets no record. */
export function findRecords({ todayHighPrice, todayLowPrice, highPrices, lowPrices }: Omit<Options, 'owned'>): {
  high?: RecordTime;
  low?: RecordTime;
} {
  const high = findRecordPeriod(todayHighPrice, highPrices, (today, record) => today >= record);
  const low = findRecordPeriod(todayLowPrice, lowPrices, (today, record) => today <= record);
  // With a high and a low of 10 today, and 10 as both records of the same period, neither is
  // returned. A high of 12 and a low of 10 may still set both.
  return high && high === low && todayHighPrice === todayLowPrice ? {} : { high, low };
}

export function useStockLabels({ owned, ...prices }: Options): LabelProps[] {
  const t = useTranslation();
  const { high, low } = findRecords(prices);
  const labels: LabelProps[] = [];
  if (owned) labels.push({ label: t('investments.stockDetails.label.owned'), color: Colors.Label.progress });
  if (high) {
    labels.push({
      label: t('investments.stockDetails.label.placeholder.high', { time: t(recordTimeMapping[high]) }),
      color: Colors.Label.positive,
    });
  }
  if (low) {
    labels.push({
      label: t('investments.stockDetails.label.placeholder.low', { time: t(recordTimeMapping[low]) }),
      color: Colors.Label.negative,
    });
  }
  return labels;
}
