import type { CardNotice } from './CardNotice';
import { useCardNotices } from './useCardNotices';
import { useCreditNotices } from './useCreditNotices';
import { useDismissals } from './useDismissals';

/** What there is to say about the card and its credit line, the most pressing first. */
export function useNoticeTray(): { noticeTrayList: CardNotice[]; isLoading: boolean } {
  const card = useCardNotices();
  const credit = useCreditNotices();
  const dismissals = useDismissals();
  const suggestions = dismissals.isLoading ? [] : dismissals.keep([...credit.suggestions, ...card.suggestions]);
  return {
    noticeTrayList: [...credit.toDo, ...card.toDo, ...suggestions],
    isLoading: card.isLoading || credit.isLoading || dismissals.isLoading,
  };
}
