import { useNowEach } from '#/components/dates/useNow';
import './texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';

/** By the phone's own clock, not Hong Kong's: it is the customer's morning that counts. */
function getTimeOfDay(now: number) {
  const hour = new Date(now).getHours();
  if (hour < 5 || hour >= 18) return 'evening';
  return hour < 12 ? 'morning' : 'afternoon';
}

export function useGreeting(): string {
  const t = useTranslation();
  const nickname = useTypedSelector((state) => state.customer.nickname);
  const now = useNowEach('hour');
  const greeting = t(`login.greeting.${getTimeOfDay(now)}`);
  return nickname ? t('login.greeting.withName', { greeting, nickname }) : greeting;
}
