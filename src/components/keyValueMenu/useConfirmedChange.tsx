import '#/core/submission/texts';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import type { CheckboxItemProps } from '#/components/keyValueMenu/CheckboxItem';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { isRefusal } from '#/core/submission/isRefusal';
import { useTranslation } from '#/core/texts/useTranslation';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';

export type ConfirmedChange = {
  title: string;
  description?: string;
  keyValues?: readonly KeyValueItemType[];
  checkbox?: CheckboxItemProps;
  /** The way out, named for what it does: "Keep it" where the change ends something. */
  cancelLabel: string;
  /** True when the bank has made the change. */
  send: () => Promise<boolean>;
  /** Reports a failure in the feature's own way. What it throws on gets the alert. */
  handleError?: (error: unknown) => void;
  success: { title: string; description?: string; onClose?: () => void };
};

function throwOn(error: unknown): void {
  throw error;
}

/** Asks in a sheet, sends once, and shows the result in a second sheet or an alert. The screen renders `changeModals`. */
export function useConfirmedChange() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // The change outlasts its sheets, so that their texts stay while they close.
  const [change, setChange] = useState<ConfirmedChange>();
  const [stage, setStage] = useState<'asking' | 'sending' | 'done'>();
  const isSending = useRef(false);
  const navigation = use(NavigationContext);
  const isGone = useRef(false);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const isAway = () => isGone.current || navigation?.isFocused() === false;

  /** For who is on another page by then. A known refusal speaks for itself. */
  function tellOfFailure(error?: AppError) {
    const isRefused = !error || isRefusal(error);
    if (
      error &&
      (isCancellation(error.errorCode) || (isRefused && ErrorService.getErrorDefinitionByCode(error.errorCode)))
    )
      return alertCustomer(error);
    const code = isRefused ? FrontendErrorCodes.RefusedAfterLeaving : FrontendErrorCodes.UnansweredAfterLeaving;
    alertCustomer(new AppError(code, { textParams: { order: t('submission.latestChange') } }));
  }

  async function confirm() {
    if (!change || stage !== 'asking' || isSending.current) return;
    isSending.current = true;
    setStage('sending');
    const { handleError = throwOn } = change;
    const outcome = await change
      .send()
      .catch((error: unknown) => {
        if (!isAway()) return handleError(error);
        tellOfFailure(toAppError(error));
      })
      .catch((error: unknown) => ({ errorCodeToTranslate: toAppError(error).errorCode }));
    isSending.current = false;
    setStage(outcome === true ? 'done' : undefined);
    if (outcome === false) isAway() ? tellOfFailure() : openErrorAlert();
    if (typeof outcome === 'object') openErrorAlert(outcome);
  }

  function closeResult() {
    if (stage !== 'done') return;
    setStage(undefined);
    change?.success.onClose?.();
  }

  const changeModals = (
    <>
      <KeyValueMenuModal
        isVisible={stage === 'asking' || stage === 'sending'}
        isLoading={stage === 'sending'}
        onClose={() => setStage(undefined)}
        menuTitle={change?.title}
        menuDescription={change?.description}
        keyValues={change?.keyValues}
        checkbox={change?.checkbox}
        cancelLabel={change?.cancelLabel ?? t('common.cta.cancel')}
        primaryButton={{ label: t('common.cta.confirm'), onPress: confirm }}
      />
      <SuccessMenuModal
        isVisible={stage === 'done'}
        onClose={closeResult}
        icon="tick"
        menuTitle={change?.success.title}
        menuDescription={change?.success.description}
        primaryButton={{ label: t('common.cta.done'), onPress: closeResult }}
      />
      {errorAlert}
    </>
  );

  function askToConfirm(next: ConfirmedChange) {
    setChange(next);
    setStage('asking');
  }

  return { askToConfirm, changeModals };
}
