import './texts';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { GetCustomerStatusDocument } from '#/auth/login/initialize/customerStatus.generated';
import { logOut } from '#/auth/session/logOut';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { setIdleCheck } from '#/core/navigation/afterIdleCheck';
import { showSnackbar } from '#/core/state/appActions';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { onUserActivity } from '#/platform/userActivity/userActivity';
import { SplashScreen } from '../startUp/screens/SplashScreen';
import { hasNotificationDeeplink } from './hasNotificationDeeplink';
import { type IdleTimer, startIdleTimer } from './idleTimer';
import { isOnCallSelector } from './isOnCallSelector';
import { SessionTimeoutAlert } from './SessionTimeoutAlert';

/** Several times within a login's life, since an answer may get lost. */
const RENEWAL_INTERVAL = 5 * 60_000;

/** Logs out a customer who has stopped using the app, after a count-down. A call is use, until it ends. */
export function UserInactiveListener() {
  const isLoggedIn = useTypedSelector(isLoggedInSelector);
  const isOnCall = useTypedSelector(isOnCallSelector);
  if (!isLoggedIn) return null;
  return isOnCall ? <CallSession /> : <IdleGuard />;
}

/** A call asks the bank for nothing else, and must not outlast the login that its code is for. */
function CallSession() {
  useEffect(() => {
    const renew = () => apolloClient.query({ query: GetCustomerStatusDocument, fetchPolicy: 'no-cache' });
    const timer = setInterval(() => void renew().catch(() => undefined), RENEWAL_INTERVAL);
    return () => clearInterval(timer);
  }, []);
  return null;
}

function IdleGuard() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLinkWaiting = useTypedSelector(hasNotificationDeeplink);
  const idleTimer = useRef<IdleTimer>(undefined);
  const [remaining, setRemaining] = useState<number | null>(null);
  const [isCovered, setIsCovered] = useState(false);

  const logOutForIdleness = useEffectEvent(() => {
    Logger.info('[LOGOUT] The customer was idle for too long', {}, { squad: Squad.FEAS, journey: Journey.LOGOUT });
    dispatch(showSnackbar({ message: t('common.sessionTimeout.loggedOut'), isAboveCta: true }));
    return dispatch(logoutCustomer());
  });

  useEffect(() => {
    let logout: Promise<void> | undefined;
    function onExpired() {
      logout = logOutForIdleness();
    }
    const timer = startIdleTimer({ onCountdown: setRemaining, onExpired });
    idleTimer.current = timer;
    setIdleCheck(() => (timer.check() ? undefined : logout));
    const stopListening = onUserActivity(timer.noteActivity);
    // The cover goes up on leaving, so that nothing of the customer shows on return before the clock is read.
    function follow(state: typeof AppState.currentState) {
      if (state === 'background') setIsCovered(true);
      if (state === 'active' && timer.check()) setIsCovered(false);
    }
    const appState = AppState.addEventListener('change', follow);
    // A call may have ended in the background.
    follow(AppState.currentState);

    return () => {
      timer.stop();
      setIdleCheck(undefined);
      stopListening();
      appState.remove();
    };
  }, []);

  // Opening a link or a notification is using the app.
  useEffect(() => {
    if (isLinkWaiting) idleTimer.current?.stay();
  }, [isLinkWaiting]);

  return (
    <>
      {isCovered && (
        <KRVModal isVisible isDisabled isExclusive isBackdropClear aria-label="Kiv">
          <SplashScreen />
        </KRVModal>
      )}
      <SessionTimeoutAlert
        isVisible={remaining !== null}
        seconds={remaining ?? 0}
        onPressStay={() => idleTimer.current?.stay()}
        onPressLogout={() => dispatch(logOut())}
      />
    </>
  );
}
