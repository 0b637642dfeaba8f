import { useRef, useState } from 'react';
import type { CheckboxItemProps } from '#/components/keyValueMenu/CheckboxItem';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { useFailureElsewhere } from '#/core/submission/useFailureElsewhere';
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
  const { isAway, tellOfFailure } = useFailureElsewhere();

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
