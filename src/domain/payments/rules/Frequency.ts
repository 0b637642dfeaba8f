import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import './texts';

export const Frequency = {
  ONCE: 'ONCE',
  DAILY: 'DAILY',
  WEEKLY: 'WEEKLY',
  FORTNIGHTLY: 'FORTNIGHTLY',
  MONTHLY: 'MONTHLY',
  YEARLY: 'YEARLY',
  ANNUAL: 'ANNUAL',
  QUARTERLY: 'QUARTERLY',
  SEMI_ANNUAL: 'SEMI_ANNUAL',
  ADHOC: 'ADHOC',
  INTRADAY: 'INTRADAY',
} as const;
export type Frequency = keyof typeof Frequency;

export const FrequencyTranslationString = {
  ONCE: 'common.frequency.unit.ONCE',
  DAILY: 'common.frequency.unit.DAILY',
  WEEKLY: 'common.frequency.unit.WEEKLY',
  FORTNIGHTLY: 'common.frequency.unit.FORTNIGHTLY',
  MONTHLY: 'common.frequency.unit.MONTHLY',
  YEARLY: 'common.frequency.unit.YEARLY',
  ANNUAL: 'common.frequency.unit.ANNUAL',
  QUARTERLY: 'common.frequency.unit.QUARTERLY',
  SEMI_ANNUAL: 'common.frequency.unit.SEMI_ANNUAL',
  ADHOC: 'common.frequency.unit.ADHOC',
  INTRADAY: 'common.frequency.unit.INTRADAY',
} as const satisfies Record<Frequency, TextKey>;

export const getFrequencyText = (t: TranslationFunction, frequency: Frequency | null | undefined) =>
  frequency ? t(FrequencyTranslationString[frequency]) : '';
