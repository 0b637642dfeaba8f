import { useOnTop } from '#/components/hooks/useOnTop';
import type { CardNotice } from './CardNotice';
import { useNoticeTray } from './useNoticeTray';

const isPressing = ({ onDismiss }: CardNotice) => !onDismiss;

/** The notices that stand on top of a page, and those that follow further down because they came later than the page. */
export function useNoticePlaces(isPageKnown: boolean) {
  const { noticeTrayList, isLoading } = useNoticeTray();
  const onTop = useOnTop(
    noticeTrayList.map(({ id }) => id),
    isLoading,
    isPageKnown,
  );
  const below = noticeTrayList.filter(
    (notice) => onTop && !onTop.includes(notice.id) && (!isLoading || isPressing(notice)),
  );
  return {
    isWaiting: onTop === undefined,
    onTop: noticeTrayList.filter(({ id }) => onTop?.includes(id)),
    below,
    isBelowSettled: !isLoading || below.length > 0,
  };
}
