/*
 * Takes incoming links into the store and opens them from there, so one path serves links that
 * arrive before and after the login. The second effect runs again when the home screen becomes
 * due, which gives a link that stayed in the store its next chance.
 */
import { useEffect } from 'react';
import { config } from '#/core/config/config';
import { afterIdleCheck } from '#/core/navigation/afterIdleCheck';
import { setInitialDeeplink } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { watchIncomingLinks } from '#/platform/incomingLinks/watchIncomingLinks';
import { openWaitingLink } from './openWaitingLink';
import { selectIsHomeDue, whenHomeIsMounted } from './whenHomeIsMounted';

/** Every link waits in the store until it can be opened. What fails in opening it shows as the global alert. */
export function DeepLinkListener() {
  const dispatch = useTypedDispatch();
  const link = useTypedSelector((state) => state.app.initialDeeplink);
  const isHomeDue = useTypedSelector(selectIsHomeDue);

  useEffect(() => {
    // IdleGuard treats a waiting link as use of the app, so the idle check goes before the store.
    const takeIn = (url: string) => afterIdleCheck(() => dispatch(setInitialDeeplink(url)));
    return watchIncomingLinks(takeIn, config.universalLinkHost);
  }, [dispatch]);

  useEffect(() => {
    if (!link) return;
    // Lets a link that needs no login open now; the others stay. The void keeps the promise from
    // becoming the effect's cleanup.
    if (!isHomeDue) return void dispatch(openWaitingLink(false));
    return whenHomeIsMounted(() => dispatch(openWaitingLink(true)));
  }, [link, isHomeDue, dispatch]);

  return null;
}
