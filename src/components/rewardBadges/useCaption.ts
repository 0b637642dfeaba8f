/*
 * Picks the wording by denomination: a scratch card has its own and the others share one. The bare
 * import registers both.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import type { RewardDenomination } from './RewardDenomination';
import './texts';

/** Says that a step is earned. */
export function useCaption(denomination: RewardDenomination): string {
  const t = useTranslation();
  return t(
    denomination === 'scratchCard'
      ? 'discover.rewards.scratchCard.progress.earned'
      : 'discover.rewards.progress.earned',
  );
}
