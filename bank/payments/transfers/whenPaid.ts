import type { Wording } from '../../content/DomainContent.ts';
import { printedDay } from '../../documents/printed.ts';
import type { PaymentFrequency } from '../../frame/schema.generated.ts';

const RHYTHMS: Record<PaymentFrequency, Wording> = {
  WEEKLY: { en: ' every week', zh: '每星期' },
  FORTNIGHTLY: { en: ' every two weeks', zh: '每兩星期' },
  MONTHLY: { en: ' every month', zh: '每月' },
  YEARLY: { en: ' every year', zh: '每年' },
};

interface Schedule {
  readonly startDate: string;
  readonly frequency?: PaymentFrequency | null;
}

/** For what a customer confirms or hears of: after the amount in English, first of all in Chinese. Nothing for today. */
export function whenPaid(schedule: Schedule | null | undefined): Wording {
  if (!schedule) return { en: '', zh: '' };
  if (schedule.frequency) return RHYTHMS[schedule.frequency];
  const { en, zh } = printedDay(schedule.startDate);
  return { en: ` on ${en}`, zh: `於 ${zh}` };
}
