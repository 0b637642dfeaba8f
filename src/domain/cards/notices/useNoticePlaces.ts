import { useState } from 'react';
import { useIsInTime } from '#/components/hooks/useBriefWait';
import type { CardNotice } from './CardNotice';
import { useNoticeTray } from './useNoticeTray';

const isPressing = ({ onDismiss }: CardNotice) => !onDismiss;

/**
 * The notices that stand on top of a page, and those that follow further down because they came too late for that. An
 * answer that stays away keeps nothing from the customer that has to be done.
 */
export function useNoticePlaces() {
  const { noticeTrayList, isLoading } = useNoticeTray();
  const isInTime = useIsInTime(isLoading);
  const [topId, setTopId] = useState<string | null>();
  if (isInTime === false && topId === undefined) setTopId(noticeTrayList.find(isPressing)?.id ?? null);

  const late = noticeTrayList.filter((notice) => notice.id !== topId && (!isLoading || isPressing(notice)));
  return {
    isWaiting: isInTime === undefined,
    onTop: isInTime ? noticeTrayList : noticeTrayList.filter(({ id }) => id === topId),
    below: isInTime === false ? late : [],
    isBelowSettled: !isLoading || late.length > 0,
  };
}
