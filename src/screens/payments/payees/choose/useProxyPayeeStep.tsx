import { AppError } from '#/core/errors/AppError';
import { PaymentCurrency, type PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PaymentsErrorCodes } from '#/domain/payments/errors/PaymentsErrors';
import { TYPED, usePayeeChoice } from '#/domain/payments/payees/choose/usePayeeChoice';
import { getContactKey } from '#/domain/payments/payees/lists/contactSearch';
import { type Contact, convertGQLPayeeWithAccount, type SavedPayee } from '#/domain/payments/payees/model/contacts';
import { findSavedPayee } from '#/domain/payments/payees/model/findPayee';
import { getNormalizedIdentifier, payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import type { Payee, PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { meetNewHolder } from '#/domain/payments/transfers/entry/meetNewHolder';
import {
  type PreparedPayment,
  toPayeeFacts,
  usePreparePayment,
} from '#/domain/payments/transfers/entry/usePreparePayment';
import { useTransferLimitGate } from '#/domain/payments/transfers/entry/useTransferLimitGate';
import { moveToNextStep } from '#/domain/payments/transfers/moveToNextStep';
import { PaymentEvents, TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import { startPayment } from '#/domain/payments/transfers/paymentsSlice';
import { FpsStatusPopup } from '#/domain/payments/transfers/rail/FpsStatusPopup';
import { checkPaymentAvailableByStatusCode } from '#/domain/payments/transfers/rail/railGates';

export type ProxyStepProps = { payees: readonly SavedPayee[]; fpsStatusColor: PaymentRailStatusColorCodeEnum };

/** What the steps for phone numbers, e-mail addresses and FPS ids share. The step renders `modals`. */
export function useProxyPayeeStep({ payees, fpsStatusColor }: ProxyStepProps, searchInput?: string) {
  const dispatch = useTypedDispatch();
  const { choose, busyWith, handleError, errorPopup } = usePayeeChoice();
  const { preparePayment } = usePreparePayment(handleError);
  const { checkIsTransferLimitReady, limitAlert } = useTransferLimitGate();
  const railPopup = useIsVisible();

  function setStateAndMoveToNextStep(prepared: PreparedPayment, payee: Payee) {
    if (!prepared.proxyLookupId) {
      throw new AppError(PaymentsErrorCodes.InternalError, {
        debugMessage: 'No proxy lookup id was returned from a successful lookup, cannot prepare payment',
      });
    }
    const selectedEvent = prepared.isMerchantParticipant
      ? PaymentEvents.CUSTOMER_INITIATED_MERCHANT_PAYMENT
      : TransitionTypes.OK;
    const { currency } = payee;
    dispatch(startPayment({ ...toPayeeFacts(prepared), payee, currency, selectedEvent, searchInput }));
    dispatch(moveToNextStep(TransitionTypes.OK));
  }

  const pay = (key: string, chosen: Payee) =>
    choose(key, async (isCurrent) => {
      // An account beside the proxy is not where the money goes.
      const unsaved = { ...chosen, account: undefined };
      const identifier = getNormalizedIdentifier(payeeToIdentifier(unsaved));
      const saved = findSavedPayee(identifier, payees);
      const prepared = await preparePayment({ payeeId: saved?.id, identifier });
      if (!prepared || !(await checkIsTransferLimitReady(prepared.isRegisteredPayee, true)) || !isCurrent()) return;
      if (checkPaymentAvailableByStatusCode(fpsStatusColor, Boolean(prepared.kivCustomerName)))
        setStateAndMoveToNextStep(
          prepared,
          meetNewHolder(saved ? { ...saved, account: undefined } : unsaved, prepared.newHolder),
        );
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
