import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';

const DEFAULT_START_DATE = '2023-04-13';
const WAITING_DAYS = 7;

const isDate = (value: DateValue) => toHongKongTime(value).isValid();

/** From the text that editors keep. */
export const readStartDate = (text: string) => toHongKongTime(text && isDate(text) ? text : DEFAULT_START_DATE);

export const isOlderThanWaitingTime = (date: DateValue, now: DateValue): boolean =>
  isDate(date) && toHongKongTime(now).isAfter(toHongKongTime(date).add(WAITING_DAYS, 'day'));

/** A time that is missing or unreadable counts as never. */
export const mayShowPopupAgain = (lastShownAt: unknown, now: DateValue): boolean =>
  typeof lastShownAt !== 'string' || !isDate(lastShownAt) || isOlderThanWaitingTime(lastShownAt, now);

export type PushFacts = {
  /** The customer's switch at the bank. */
  isPushEnabled: boolean;
  isNotificationPermissionEnabled: boolean;
  isOnboardedAfterStartDate: boolean;
  isNDayAfterOnboarding: boolean;
};

/** Customers who came later are led to the settings by a tooltip, and nobody is asked both ways. */
export function choosePushPrompt(facts: PushFacts, isEligibleDevice: boolean): 'popup' | 'tooltip' | undefined {
  const { isPushEnabled, isNotificationPermissionEnabled, isOnboardedAfterStartDate, isNDayAfterOnboarding } = facts;
  if (!isEligibleDevice || (isPushEnabled && isNotificationPermissionEnabled)) return undefined;
  if (isPushEnabled || isNotificationPermissionEnabled || !isOnboardedAfterStartDate) return 'popup';
  return isNDayAfterOnboarding ? 'tooltip' : undefined;
}
