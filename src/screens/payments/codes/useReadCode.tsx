/*
 * Turns the text of a scanned, imported or handed-over code into a started payment. `readCode`
 * lets one code in at a time, `open` tells FPS from UnionPay, and each branch asks the bank before
 * it fills the slice and changes the step. A refusal ends the branch early with a popup from
 * `modals`, and closing it can run `onRefusalSeen`.
 */
import { useEffect, useRef, useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { findSavedPayee } from '#/domain/payments/payees/model/findPayee';
import { meetNewHolder } from '#/domain/payments/transfers/entry/meetNewHolder';
import { toPayeeFacts, usePreparePayment } from '#/domain/payments/transfers/entry/usePreparePayment';
import { useTransferLimitGate } from '#/domain/payments/transfers/entry/useTransferLimitGate';
import { type HandleError, usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { moveToNextStep } from '#/domain/payments/transfers/moveToNextStep';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import { setStep, startPayment } from '#/domain/payments/transfers/paymentsSlice';
import { FpsStatusPopup } from '#/domain/payments/transfers/rail/FpsStatusPopup';
import { checkPaymentAvailableByStatusCode, isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import type { PaymentStepProps } from '../transfer/flow/PaymentStepProps';
import { tagLocalTransfer } from '../transfer/localTransferTaggings';
import { toFpsPaymentData, toUpiPaymentData } from './codeData';
import { type FpsCode, readPaymentCode } from './format/readPaymentCode';
import { useIsUnionPayEnabled } from './unionPay/useIsUnionPayEnabled';
import { usePrepareUpiPayment } from './unionPay/usePrepareUpiPayment';

type Options = Pick<PaymentStepProps, 'payees' | 'fpsStatusColor'> & {
  isAppToApp: boolean;
  /** Runs when the customer has closed the message about a code that cannot be paid. */
  onRefusalSeen?: () => void;
};

/** Reads a code, asks the bank about its payee and moves the flow on. One at a time; the step renders `modals`. */
export function useReadCode({ payees, fpsStatusColor, isAppToApp, onRefusalSeen }: Options) {
  const dispatch = useTypedDispatch();
  const errors = usePaymentErrors();
  const railPopup = useIsVisible();
  const { checkIsTransferLimitReady, limitAlert } = useTransferLimitGate();
  // The hook stands first because `&&` would skip it if `isAppToApp` were tested before it, and
  // hooks mustn't be called conditionally.
  const acceptsUnionPay = useIsUnionPayEnabled() && !isAppToApp;
  const [isReading, setIsReading] = useState(false);
  // A ref, since a second scan can arrive before React renders again; `isReading` is the same fact
  // for the screen.
  const state = useRef({ isBusy: false, isGone: false });

  useEffect(() => {
    const current = state.current;
    // An effect can run again on the same ref, as in React's Strict Mode, so the cleanup's mark is
    // taken back.
    current.isGone = false;
    return () => {
      current.isGone = true;
    };
  }, []);

  // No error code means success. Orders from another app aren't tagged.
  function tag(errorCode?: string) {
    if (!isAppToApp) tagLocalTransfer(errorCode === undefined, errorCode);
  }

  const handleError: HandleError = (failure) => {
    tag(ErrorService.getErrorCode(failure.error));
    errors.handleError({
      ...failure,
      // The failure's own action runs first, then the step's.
      actionOnClose() {
        failure.actionOnClose?.();
        onRefusalSeen?.();
      },
    });
  };
  const { preparePayment } = usePreparePayment(handleError);
  const { prepareUpiPayment } = usePrepareUpiPayment(handleError);

  // Shows the popup itself, so a caller has just to stop on false.
  function passesRail(isKivCustomer: boolean) {
    const isOpen = checkPaymentAvailableByStatusCode(fpsStatusColor, isKivCustomer);
    if (!isOpen) railPopup.show();
    return isOpen;
  }

  async function openFps(code: FpsCode) {
    const saved = findSavedPayee(code.identifier, payees);
    const request = { payeeId: saved?.id, identifier: code.identifier, bankCode: code.bankCode };
    const prepared = await preparePayment(request);
    // The rail is checked after the bank's answer, because the check depends on whether the payee
    // is a Kiv customer.
    if (!prepared || !passesRail(isKivPayee(toPayeeFacts(prepared)))) return;
    // `isGone` is read after the last wait: a customer who has left the step meanwhile mustn't be
    // moved on.
    if (!(await checkIsTransferLimitReady(prepared.isRegisteredPayee)) || state.current.isGone) return;
    tag();
    // Stays undefined for a payee who isn't saved.
    const known = saved && meetNewHolder(saved, prepared.newHolder);
    dispatch(startPayment(toFpsPaymentData(code, prepared, isAppToApp, known)));
    dispatch(moveToNextStep(TransitionTypes.OK));
  }

  async function openUnionPay(qrInfo: string) {
    const prepared = await prepareUpiPayment({ qrInfo });
    if (!prepared || state.current.isGone) return;
    tag();
    // The data goes in before the step changes, as the details step shows a loading wheel without
    // it.
    dispatch(startPayment(toUpiPaymentData(qrInfo, prepared)));
    dispatch(setStep(PaymentSteps.UPI_INPUT_DETAILS, PaymentSteps.SET_QR_CODE));
  }

  async function open(getText: () => string | Promise<string>) {
    // `await` takes plain text and a promise alike. If `getText` throws, `open` rejects and
    // `readCode` reports it.
    const code = readPaymentCode(await getText(), acceptsUnionPay);
    await (code.kind === 'fps' ? openFps(code) : openUnionPay(code.qrInfo));
  }

  async function readCode(getText: () => string | Promise<string>) {
    // A code that arrives while another is being read is dropped, not queued.
    if (state.current.isBusy) return;
    state.current.isBusy = true;
    setIsReading(true);
    // Errors are caught here so that the two lines below also run after a failure and the next
    // code can be read.
    await open(getText).catch((error: unknown) => handleError({ error }));
    state.current.isBusy = false;
    setIsReading(false);
  }

  function closeRailPopup() {
    railPopup.hide();
    onRefusalSeen?.();
  }

  return {
    readCode,
    isReading,
    acceptsUnionPay,
    modals: (
      <>
        {errors.errorPopup}
        {limitAlert}
        <FpsStatusPopup isVisible={railPopup.isVisible} fpsStatusColor={fpsStatusColor} onCancel={closeRailPopup} />
      </>
    ),
  };
}
