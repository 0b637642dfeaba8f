import '#/core/errors/texts';
import { useEffect, useState } from 'react';
import type { AlertProperties } from '#/core/errors/errorHandler';
import { getFeatures } from '#/core/features/registry';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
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

/** Shows the failures that nobody handled. While one is shown, those that follow from it are only logged. */
export function GlobalErrorAlert() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [alert, setAlert] = useState<AlertProperties>({ isVisible: false });

  useEffect(() => {
    enablePromiseRejectionTracker((reason) =>
      alertForUnhandled(reason)
        .then((next) =>
          NavigationService.afterApproval(() =>
            setAlert((shown) => (shown.isVisible || !next.isVisible ? shown : next)),
          ),
        )
        // Unhandled, a failure here would come straight back.
        .catch(logStartUpFailure),
    );
  }, []);

  function close() {
    setAlert({ ...alert, isVisible: false });
    if (alert.navigateBackOnClose) NavigationService.goBack();
    if (!alert.completeAppToAppOnClose) return;
    for (const feature of getFeatures()) void feature.completeAppToApp?.().then((complete) => dispatch(complete));
  }

  return (
    <ErrorPopup
      isVisible={alert.isVisible}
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
