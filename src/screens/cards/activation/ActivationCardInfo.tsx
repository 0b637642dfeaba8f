import { ReminderList } from '../ReminderList';
import './texts';

const REMINDERS = [
  ['security', 'cards.activation.reminder.pin'],
  ['lockOn', 'cards.activation.reminder.lock'],
  ['travel', 'cards.activation.reminder.abroad'],
] as const;

export const ActivationCardInfo = () => <ReminderList items={REMINDERS} />;
