import './texts';
import { ProductRef } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';

const LABELS: Record<string, TextKey | undefined> = {
  [ProductRef.PlasticCard]: 'cards.replacement.cardType.plastic',
  [ProductRef.MetalCard]: 'cards.replacement.cardType.metal',
  [ProductRef.MetalCardV2]: 'cards.replacement.cardType.metal',
};

export const getCardTypeTranslationKey = (cardType: ProductRef) => LABELS[cardType];
