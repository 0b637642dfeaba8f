import { animations } from '#/assets/animations/animations';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { isMetalCard } from '../data/cardLooks';
import { useCardInfo } from '../data/useCardInfo';

type CardAnimation = 'switchToDebit' | 'switchToCredit' | 'creditStory' | 'creditBanner';

/** An animation with that card, and words in the app's language. */
export function useAnimationOfCard(name: CardAnimation, card: ProductRef | undefined) {
  const language = useLocale() === SupportedLanguages.ZhHant ? 'Zh' : 'En';
  return animations[`${name}${isMetalCard(card) ? 'Metal' : 'Blue'}${language}`];
}

/** The same with the customer's own card, once it is known. */
export function useCardAnimation(name: CardAnimation) {
  const { mainCard, isLoading } = useCardInfo();
  const animation = useAnimationOfCard(name, mainCard?.productRef);
  return isLoading ? undefined : animation;
}
