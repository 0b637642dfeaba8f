import { AppError } from '#/core/errors/AppError';
import { PaymentCurrency, type PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PaymentsErrorCodes } from '#/screens/payments/errors/PaymentsErrors';
import {
  type PreparedPayment,
  toPayeeFacts,
  usePreparePayment,
} from '#/screens/payments/transfer/entry/usePreparePayment';
import { useTransferLimitGate } from '#/screens/payments/transfer/entry/useTransferLimitGate';
import { FpsStatusPopup } from '#/screens/payments/transfer/rail/FpsStatusPopup';
import { checkPaymentAvailableByStatusCode } from '#/screens/payments/transfer/rail/railGates';
import { moveToNextStep } from '#/store/payments/moveToNextStep';
import type { Payee, PayeeIdentifier } from '#/store/payments/Payee';
import { initialData } from '#/store/payments/PaymentData';
import { PaymentEvents, TransitionTypes } from '#/store/payments/paymentFlow';
import { paymentDataSelector, setData, setDataBatch } from '#/store/payments/paymentsSlice';
import { getContactKey } from '../lists/contactSearch';
import { type Contact, convertGQLPayeeWithAccount, type SavedPayee } from '../model/contacts';
import { findSavedPayee } from '../model/findPayee';
import { getNormalizedIdentifier, payeeToIdentifier } from '../model/identifiers';
import { TYPED, usePayeeChoice } from './usePayeeChoice';

export type ProxyStepProps = { payees: readonly SavedPayee[]; fpsStatusColor: PaymentRailStatusColorCodeEnum };

/** What the steps for phone numbers, e-mail addresses and FPS ids share. The step renders `modals`. */
export function useProxyPayeeStep({ payees, fpsStatusColor }: ProxyStepProps, searchInput?: string) {
  const dispatch = useTypedDispatch();
  const { choose, busyWith, handleError, errorPopup } = usePayeeChoice();
  const { preparePayment } = usePreparePayment(handleError);
  const { checkTransferLimit, limitAlert } = useTransferLimitGate();
  const railPopup = useIsVisible();

  function setStateAndMoveToNextStep(prepared: PreparedPayment, payee: Payee) {
    if (!prepared.proxyLookupId) {
      throw new AppError(PaymentsErrorCodes.InternalError, {
        debugMessage: 'No proxy lookup id was returned from a successful lookup, cannot prepare payment',
      });
    }
    const { amount, description, billNumber, merchantReference, selectedEvent } = initialData;
    dispatch(
      setDataBatch({ ...toPayeeFacts(prepared), searchInput, amount, description, billNumber, merchantReference }),
    );
    // A currency that was chosen for another payee may be one that this one cannot get.
    dispatch(setDataBatch({ payee, currency: payee.currency }));
    // What a merchant chosen before has left must not hold for this payee.
    if (prepared.isMerchantParticipant)
      dispatch(setData('selectedEvent', PaymentEvents.CUSTOMER_INITIATED_MERCHANT_PAYMENT));
    else if (
      dispatch((_, getState) => paymentDataSelector(getState()).selectedEvent) ===
      PaymentEvents.CUSTOMER_INITIATED_MERCHANT_PAYMENT
    )
      dispatch(setData('selectedEvent', selectedEvent));
    dispatch(moveToNextStep(TransitionTypes.OK));
  }

  const pay = (key: string, chosen: Payee) =>
    choose(key, async (isCurrent) => {
      // An account beside the proxy is not where the money goes.
      const unsaved = { ...chosen, account: undefined };
      const identifier = getNormalizedIdentifier(payeeToIdentifier(unsaved));
      const saved = findSavedPayee(identifier, payees);
      const prepared = await preparePayment({ payeeId: saved?.id, identifier });
      if (!prepared || !(await checkTransferLimit(prepared.isRegisteredPayee, true)) || !isCurrent()) return;
      if (checkPaymentAvailableByStatusCode(fpsStatusColor, Boolean(prepared.kivCustomerName)))
        setStateAndMoveToNextStep(prepared, saved ? { ...saved, account: undefined } : unsaved);
      else railPopup.show();
    });

  return {
    busyWith,
    payAdHoc: (identifier: PayeeIdentifier) => pay(TYPED, { name: '', ...identifier, currency: PaymentCurrency.Hkd }),
    navigateToInputPaymentDetails: (contact: Contact) =>
      pay(getContactKey(contact), convertGQLPayeeWithAccount(contact)),
    modals: (
      <>
        {errorPopup}
        {limitAlert}
        <FpsStatusPopup isVisible={railPopup.isVisible} fpsStatusColor={fpsStatusColor} onCancel={railPopup.hide} />
      </>
    ),
  };
}
