import { DrawerStatusContext } from '@react-navigation/drawer';
import { use } from 'react';
import { useIsOpeningFromOutside } from '#/core/links/openings';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedSelector } from '#/core/state/hooks';
import { ModalDataContext } from '#/designKit/modal/modalData';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { useShowDiscoveryAndStories } from '../stories/useShowDiscoveryAndStories';

/** The customer looks at the bare home screen, and no link, push or story that they have pressed is about to open. */
export function useIsHomeFree(): boolean {
  const isShown = useIsShown();
  const hasOpenModal = Boolean(use(ModalDataContext)?.openIds.length);
  const isDrawerOpen = use(DrawerStatusContext) === 'open';
  const { showTooltip } = use(DashboardContext);
  const isOpeningFromOutside = useIsOpeningFromOutside();
  // Where the home screen has no stories, none opens, however long it is asked for.
  const hasStories = useShowDiscoveryAndStories();
  const isSomethingWaiting = useTypedSelector(
    ({ app, kivStory, notifications }) =>
      app.initialDeeplink !== null ||
      notifications.notificationHandlerAfterAuth !== null ||
      (hasStories && kivStory.autoplay && kivStory.defaultStory !== null),
  );
  return isShown && !hasOpenModal && !isDrawerOpen && !showTooltip && !isSomethingWaiting && !isOpeningFromOutside;
}
