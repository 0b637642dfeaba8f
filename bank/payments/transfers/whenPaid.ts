import type { Wording } from '../../content/DomainContent.ts';
import type { PaymentFrequency } from '../../frame/schema.generated.ts';

const RHYTHMS: Record<PaymentFrequency, Wording> = {
  WEEKLY: { en: ' every week', zh: '每星期' },
  FORTNIGHTLY: { en: ' every two weeks', zh: '每兩星期' },
  MONTHLY: { en: ' every month', zh: '每月' },
  YEARLY: { en: ' every year', zh: '每年' },
};

/** For what a customer confirms: after the amount in English, first of all in Chinese. Nothing for a single payment. */
export const howOften = (schedule: { frequency?: PaymentFrequency | null } | null | undefined): Wording =>
  schedule?.frequency ? RHYTHMS[schedule.frequency] : { en: '', zh: '' };
