import './texts';
import { use, useState } from 'react';
import { isOutOfReach } from '#/core/graphql/reach';
import { useTranslation } from '#/core/texts/useTranslation';
import { type AlertButton, CoreViewsContext } from '#/core/views/CoreViewsContext';
import { FrontendErrorCodes } from './AppError';
import { ErrorService } from './ErrorService';
import { isCancellation } from './errorHandler';

export type ErrorAlertOptions = {
  title?: string;
  description?: string;
  /** Shows this code's texts. A cancelled step-up or an ended login shows nothing. */
  errorCodeToTranslate?: string;
  /** A button closes the popup, then does its own work. */
  primaryButton?: { label: string; onPress?: () => void };
  secondaryButton?: { label: string; onPress?: () => void };
  /** When it is closed without a button. */
  onDismiss?: () => void;
};

const GENERIC = 'common.general.errorDialog.genericDescription';

/** Whoever opens the popup often has no error left that says so. */
const failedForConnection = ({ title, errorCodeToTranslate }: ErrorAlertOptions) =>
  !title && ErrorService.getInlineErrorTransKey(errorCodeToTranslate ?? '') === GENERIC && isOutOfReach();

/** An error popup of the screen's own. The screen renders `errorAlert`. */
export function useErrorAlert() {
  const t = useTranslation();
  const { ErrorPopup } = use(CoreViewsContext);
  // The options outlast the popup, so that its texts stay while it fades.
  const [options, setOptions] = useState<ErrorAlertOptions>();
  const [isVisible, setIsVisible] = useState(false);

  function openErrorAlert(opened: ErrorAlertOptions = {}) {
    if (isCancellation(opened.errorCodeToTranslate)) return;
    const { RequestNetworkError } = FrontendErrorCodes;
    setOptions(failedForConnection(opened) ? { ...opened, errorCodeToTranslate: RequestNetworkError } : opened);
    setIsVisible(true);
  }

  const dismissErrorAlert = () => setIsVisible(false);

  const closing = ({ label, onPress }: NonNullable<ErrorAlertOptions['primaryButton']>): AlertButton => ({
    label,
    onPress() {
      dismissErrorAlert();
      onPress?.();
    },
  });

  const definition = ErrorService.getErrorDefinitionByCode(options?.errorCodeToTranslate ?? '');
  const errorAlert = options ? (
    <ErrorPopup
      isVisible={isVisible}
      title={options.title ?? t(definition?.titleTransKey ?? 'common.general.errorDialog.genericTitle')}
      description={options.description ?? t(definition?.descriptionTransKey ?? GENERIC)}
      primaryButton={closing(options.primaryButton ?? { label: t(definition?.primaryBtnTransKey ?? 'common.cta.ok') })}
      secondaryButton={options.secondaryButton && closing(options.secondaryButton)}
      offersHotline={definition?.offersHotline}
      onDismiss={() => {
        dismissErrorAlert();
        options.onDismiss?.();
      }}
    />
  ) : null;

  return { errorAlert, openErrorAlert, dismissErrorAlert };
}
