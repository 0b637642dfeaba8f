import '#/core/errors/texts';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { type AlertProperties, UNKNOWN_ERROR_CODE } from '#/core/errors/errorHandler';
import { getFeatures } from '#/core/features/registry';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SwitchRoutes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk, RootState } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { enablePromiseRejectionTracker } from '#/platform/rejections/enablePromiseRejectionTracker';
import { restart } from '#/platform/restart/restart';
import { logStartUpFailure } from '../startUp/logStartUpFailure';
import { alertForUnhandled } from './alertForUnhandled';
import { ErrorPopup } from './ErrorPopup';

declare module '#/core/features/feature' {
  interface Feature {
    /** Tells the app that asked for a payment that it has failed. */
    completeAppToApp?: () => Promise<AppThunk<unknown>>;
  }
}

/** What they say of one operation, the alert before them has said of another. */
const ECHOES: readonly (string | undefined)[] = [UNKNOWN_ERROR_CODE, FrontendErrorCodes.RequestNetworkError];

interface Queued extends AlertProperties {
  /** The login in which the customer's own pages have failed: it may name their orders, and ends with them. */
  login?: number;
}

const loginOf = ({ app, auth }: RootState) =>
  app.currentSwitchRoute === SwitchRoutes.LoggedInStack ? auth.logoutCount : undefined;

/** Each is shown in its turn. Those that follow from the one before, and say nothing new, are only logged. */
function addAlert(queue: readonly Queued[], next: Queued): readonly Queued[] {
  const isKnown = queue.some((other) => JSON.stringify(other) === JSON.stringify(next));
  const isEcho = queue.length > 0 && ECHOES.includes(next.errorCode);
  return !next.isVisible || isKnown || isEcho ? queue : [...queue, next];
}

/** Shows the failures that nobody handled. */
export function GlobalErrorAlert() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const store = useStore<RootState>();
  const [queue, setQueue] = useState<readonly Queued[]>([]);
  const [isClosing, setIsClosing] = useState(false);
  const alert: Queued = queue[0] ?? { isVisible: false };

  const logoutCount = useTypedSelector(({ auth }) => auth.logoutCount);
  const [lastLogoutCount, setLastLogoutCount] = useState(logoutCount);
  if (logoutCount !== lastLogoutCount) {
    setLastLogoutCount(logoutCount);
    setQueue(([front, ...others]) => [...(front ? [front] : []), ...others.filter(({ login }) => login === undefined)]);
    // It leaves the queue once it has faded.
    if (alert.login !== undefined) setIsClosing(true);
  }

  useEffect(() => {
    enablePromiseRejectionTracker((reason) => {
      const login = loginOf(store.getState());
      const add = (next: AlertProperties) => {
        const isOver = login !== undefined && login !== store.getState().auth.logoutCount;
        if (!isOver) setQueue((alerts) => addAlert(alerts, { ...next, login }));
      };
      alertForUnhandled(reason)
        .then((next) => NavigationService.afterApproval(() => add(next)))
        // Unhandled, a failure here would come straight back.
        .catch(logStartUpFailure);
    });
  }, [store]);

  function close() {
    setIsClosing(true);
    if (alert.navigateBackOnClose) NavigationService.goBack();
    if (!alert.completeAppToAppOnClose) return;
    for (const feature of getFeatures()) void feature.completeAppToApp?.().then((complete) => dispatch(complete));
  }

  return (
    <ErrorPopup
      isVisible={alert.isVisible && !isClosing}
      opensByItself
      isUninterrupted
      afterDismiss={() => {
        setQueue(([, ...others]) => others);
        setIsClosing(false);
      }}
      title={t(alert.titleTS ?? 'common.general.errorDialog.genericTitle', alert.params)}
      description={t(alert.descriptionTS ?? 'common.general.errorDialog.genericDescription', alert.params)}
      primaryButton={{
        label: t(alert.primaryBtnTS ?? 'common.cta.ok'),
        onPress: alert.offersRestart ? restart : close,
      }}
      secondaryButton={
        alert.offersRestart ? { label: t('common.general.errorDialog.button.closeLabel'), onPress: close } : undefined
      }
      offersHotline={alert.offersHotline}
      onDismiss={close}
    />
  );
}
