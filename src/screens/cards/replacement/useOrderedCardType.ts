import type { ProductRef } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { isRenewalSelector } from './replacementActions';
import { useReplacementData } from './useViewTransition';

/** The card that the order will bring, also where the customer had no choice. */
export function useOrderedCardType(): ProductRef | undefined {
  const { replacementCardType, replacementOptions } = useReplacementData();
  const current = useTypedSelector((state) => state.cards.cardType);
  return useTypedSelector(isRenewalSelector) ? current : (replacementCardType ?? replacementOptions[0]?.cardType);
}
