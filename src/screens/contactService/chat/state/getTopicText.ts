import type { TranslationFunction } from '#/core/texts/useTranslation';
import { DEFAULT_TOPIC, KIV_PLUS_REPORT_LOSS_TOPIC, KIV_PLUS_TOPIC, TOPICS } from './topics';
import './topicTexts';

const NAMED_TOPICS = [
  ...TOPICS,
  'general',
  'checkStatus',
  'onboarding',
  'accountClosure',
  'salesInstantLoan',
  'salesSplitPurchase',
  'salesInstantClear',
  'salesOtherLoan',
  'productPromotions',
  'rewardsProgress',
  KIV_PLUS_TOPIC,
  KIV_PLUS_REPORT_LOSS_TOPIC,
] as const;

export const getTopicText = (t: TranslationFunction, key: string | null | undefined): string =>
  t(`contactService.contactCentreTopics.${NAMED_TOPICS.find((topic) => topic === key) ?? DEFAULT_TOPIC}`);
