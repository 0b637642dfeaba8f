import { LatestCardCreationAction } from '#/core/graphql/schema.generated';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';
import { ReminderList } from '../ReminderList';
import './texts';

const REMINDERS = [
  ['security', 'cards.activation.reminder.pin'],
  ['lockOn', 'cards.activation.reminder.lock'],
  ['travel', 'cards.activation.reminder.abroad'],
] as const;

/** The old card ends with the activation, and so do the bills that it paid. */
const NEW_NUMBER = ['recurringPayment', 'cards.activation.reminder.merchants'] as const;

export function ActivationCardInfo() {
  const { latestCard } = useLatestCard();
  const isFirst = !latestCard || latestCard.createdByAction === LatestCardCreationAction.Onboarding;
  return <ReminderList items={isFirst ? REMINDERS : [NEW_NUMBER, ...REMINDERS]} />;
}
