/*
 * Holds the state of one alert: whether it is visible, and optional custom wording. Showing a
 * custom alert stores its wording first, and closing clears it again. If no wording is stored, the
 * generic deposit error is offered instead, so a caller that calls errorAlert.show() directly gets
 * that one.
 */
import './texts';
import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MAX_TIME_DEPOSITS } from './timeDepositRules';

type AlertParams = { title: string; description: string; primaryBtnLabel: string };

/** The alert of the time deposit screens. The caller draws it. */
export function useErrorAlert() {
  const t = useTranslation();
  const errorAlert = useIsVisible();
  const [customParams, setCustomParams] = useState<AlertParams>();

  function showCustomAlert(params: AlertParams) {
    setCustomParams(params);
    errorAlert.show();
  }

  function showMaxTimeDepositsAlert() {
    showCustomAlert({
      title: t('accounts.timeDeposit.maximumCountReached.title'),
      description: t('accounts.timeDeposit.maximumCountReached.description', { maxTimeDeposits: MAX_TIME_DEPOSITS }),
      primaryBtnLabel: t('common.ok'),
    });
  }

  // Closing has to go through here: hiding errorAlert alone would leave the custom wording in
  // place for the next generic error.
  function closeErrorAlert() {
    setCustomParams(undefined);
    errorAlert.hide();
  }

  const errorAlertParams = customParams ?? {
    title: t('errors.ERR_DEP_TIME_ACC_GENERIC.title'),
    description: t('errors.ERR_DEP_TIME_ACC_GENERIC.description'),
    primaryBtnLabel: t('errors.ERR_DEP_TIME_ACC_GENERIC.primaryBtn.label'),
  };

  return { errorAlertParams, errorAlert, closeErrorAlert, showMaxTimeDepositsAlert, showCustomAlert };
}
