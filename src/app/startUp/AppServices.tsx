/*
 * Starts the work that goes on behind the screens and mounts the listeners, prompts and alerts
 * that sit beside them. The effects tie outside sources, such as the network and bank events, to
 * the store, through which the rest of the app learns of a change. Where a service has to be
 * stopped, its clean-up is returned to React, so that a remount does not leave two running.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { AuthenticatorPrompts } from '#/auth/authenticator/prompts/AuthenticatorPrompts';
import { followLogoutOfOtherTabs } from '#/auth/session/logOut';
import { subscribeForceLogoutEvent } from '#/auth/session/subscribeForceLogoutEvent';
import { StepUpAuthenticationModal } from '#/auth/stepUp/StepUpAuthenticationModal';
import { setCalendarLocale } from '#/components/calendar/setCalendarLocale';
import { useAmplitude } from '#/core/analytics/useAmplitude';
import { cleanupAllCachedPdfs } from '#/core/device/cachedPdfFiles';
import { loadFeatureErrors } from '#/core/errors/errorsMap';
import { startEventDelivery } from '#/core/events/startEventDelivery';
import { useFeatures } from '#/core/features/useFeatures';
import { removePickedCopies } from '#/core/files/pickedCopies';
import { noteReach } from '#/core/graphql/reach';
import { setConnectionType, setIsOnline } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { observeState } from '#/core/state/observeState';
import type { RootState } from '#/core/state/types';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { watchNetwork } from '#/platform/network/watchNetwork';
import { keepCompiled } from '#/platform/pageCode/keepCompiled';
import { GlobalErrorAlert } from '../alerts/GlobalErrorAlert';
import { UserInactiveListener } from '../idle/UserInactiveListener';
import { DeepLinkListener } from '../links/DeepLinkListener';
import { OpenedPushListener } from '../links/OpenedPushListener';
import { logStartUpFailure } from './logStartUpFailure';
import { ScreenProtector } from './screens/ScreenProtector';
import { useLoggerUpdate } from './useLoggerUpdate';

/** What runs beside the screens for the life of the app. It is loaded after the first of them. */
export function AppServices() {
  const store = useStore<RootState>();
  const dispatch = useTypedDispatch();
  const features = useFeatures();

  useLoggerUpdate();
  useAmplitude();

  // Runs again when the feature list changes; `void` keeps the promise from being returned to
  // React as a clean-up.
  useEffect(() => void loadFeatureErrors(features), [features]);
  useEffect(() => dispatch(followLogoutOfOtherTabs()), [dispatch]);
  useEffect(keepCompiled, []);

  // The three preparations run side by side and each catches its own failure, so one that fails is
  // logged and holds up neither the others nor event delivery. What `startEventDelivery` returns
  // becomes the clean-up.
  useEffect(() => {
    dispatch(subscribeForceLogoutEvent());
    RNDaon.preload().catch(logStartUpFailure);
    cleanupAllCachedPdfs().catch(logStartUpFailure);
    removePickedCopies().catch(logStartUpFailure);
    return startEventDelivery(store);
  }, [store, dispatch]);

  useEffect(() => {
    // Month and day names are content strings, which may be renewed at any time.
    const strings = observeState(store, (state) => state.app.appStrings);
    // The locale is read when the strings change and not when the effect starts, so the names are
    // set for the language in use at that moment.
    const watching = strings.subscribe(() => dispatch(setCalendarLocale(store.getState().app.locale)));
    return () => watching.unsubscribe();
  }, [store, dispatch]);

  useEffect(
    () =>
      watchNetwork(({ isOnline, connectionType }) => {
        dispatch(setIsOnline(isOnline));
        // Only the loss of the network is noted: without one nothing can be reached, but having
        // one does not prove that the server answers.
        if (!isOnline) noteReach(false);
        dispatch(setConnectionType(connectionType));
      }),
    [dispatch],
  );

  return (
    <>
      <StepUpAuthenticationModal />
      <AuthenticatorPrompts />
      <DeepLinkListener />
      <OpenedPushListener />
      <UserInactiveListener />
      <GlobalErrorAlert />
      <ScreenProtector />
    </>
  );
}
