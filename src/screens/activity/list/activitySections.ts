import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';

type SectionMode = 'daily' | 'monthly';

export type ActivitySection<Item> = { key: string; timestamp: string | null; data: Item[] };

export function useGetTitle() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  return ({ timestamp }: { timestamp?: string | null }, mode: SectionMode): string => {
    if (!timestamp) return t('transactions.listing.status.pending');
    return mode === 'monthly' ? dates.getLocalisedFormat('fullMonthYear', timestamp) : dates.getCalendarDate(timestamp);
  };
}

const HOUR = 3_600_000;

// Plain arithmetic: this runs for every row of a long list, and Hong Kong keeps no summer time.
const dayNumberOf = (timestamp: string) => Math.floor((Date.parse(timestamp) + 8 * HOUR) / (24 * HOUR));

/** One section for each Hong Kong day, under the undated records. */
export function splitIntoDays<Item extends { timestamp: string | null }>(items: readonly Item[]) {
  const days = new Map<string, ActivitySection<Item>>([['undated', { key: 'undated', timestamp: null, data: [] }]]);
  for (const item of items) {
    const key = item.timestamp ? String(dayNumberOf(item.timestamp)) : 'undated';
    const section = days.get(key) ?? { key, timestamp: item.timestamp, data: [] };
    section.data.push(item);
    days.set(key, section);
  }
  return [...days.values()].filter(({ data }) => data.length > 0);
}
