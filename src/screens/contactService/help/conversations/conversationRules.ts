import dayjs from 'dayjs';
import english from 'dayjs/locale/en';
import chinese from 'dayjs/locale/zh-hk';
import relativeTime from 'dayjs/plugin/relativeTime';
import { SupportedLanguages } from '#/core/texts/languages';
import type { KivIconName } from '#/designKit/icon/KivIconName';

dayjs.extend(relativeTime);

const TOPIC_ICONS = new Map<string, KivIconName>([
  ['onboarding', 'account'],
  ['accountsAndDeposits', 'moneyMove'],
  ['accountClosure', 'physicalCardNotWorking'],
  ['lendingAccount', 'account'],
  ['reportLoss', 'zuzuvOvuv'],
  ['cards', 'creditCard'],
  ['payments', 'bankTransfer'],
  ['marketing', 'promotions'],
]);

export const getKivIconFromTopic = (topic: string): KivIconName => TOPIC_ICONS.get(topic) ?? 'others';

/** "3 hours ago", and from a full day on the date. */
export function getDisplayTimeFromDate(
  date: string,
  locale: SupportedLanguages,
  writeDay: (date: string) => string,
  now = Date.now(),
) {
  if (dayjs(now).diff(date, 'hour') >= 24) return writeDay(date);
  // A message may be newer than the clock that its row reads.
  return dayjs(date)
    .locale(locale === SupportedLanguages.ZhHant ? chinese : english)
    .from(Math.max(now, Date.parse(date)));
}
