/*
 * Takes a typed or listed payee through the checks that come before the payment details. Both
 * entry points end in `pay`, which swaps in a saved payee where one matches, prepares it and tests
 * the FPS status. It then either fills the slice and moves the flow on, or opens the status popup.
 * Preparation reports its errors through the handler from `usePayeeChoice`, so they reach the same
 * error popup as that hook's own.
 */
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { TYPED, usePayeeChoice } from '#/domain/payments/payees/choose/usePayeeChoice';
import { getContactKey } from '#/domain/payments/payees/lists/contactSearch';
import { type Contact, convertGQLPayeeWithAccount } from '#/domain/payments/payees/model/contacts';
import { getExistingPayee } from '#/domain/payments/payees/model/findPayee';
import { getNormalizedIdentifier, payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import type { Payee, PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { FpsStatusPopup } from '#/domain/payments/transfers/rail/FpsStatusPopup';
import { checkFpsStatus } from '#/domain/payments/transfers/rail/railGates';
import { TransitionTypes } from '#/domain/remit/crossBorder/CrossBorderSteps';
import { moveToNextStep, setData } from '#/domain/remit/crossBorder/crossBorderSlice';
import { type PreparedPayee, usePrepareCrossBorderPayee } from '#/domain/remit/crossBorder/usePrepareCrossBorderPayee';
import type { CrossBorderStepProps } from './CrossBorderStepProps';

/** What the steps for mobile numbers and bank accounts share. The step renders `modals`. */
export function useMainlandPayeeStep({ payees, fpsStatusColor }: CrossBorderStepProps, searchInput?: string) {
  const dispatch = useTypedDispatch();
  const { choose, busyWith, handleError, errorPopup } = usePayeeChoice();
  const preparePayee = usePrepareCrossBorderPayee(handleError);
  const railPopup = useIsVisible();

  /** Every fact is written, so that none of an earlier payee stays behind. */
  function setStateAndMoveToNextStep(prepared: PreparedPayee) {
    dispatch(setData('fpsCustomerName', prepared.fpsCustomerName));
    dispatch(setData('payee', prepared.payee));
    dispatch(setData('searchInput', searchInput));
    // An empty string stands for no look-up, and `useExecuteCrossBorderPayment` leaves the field
    // out of the order in that case.
    dispatch(setData('proxyLookupId', prepared.proxyLookupId ?? ''));
    dispatch(setData('isSuspicious', prepared.isSuspicious ?? false));
    // The amount, message and schedule were entered for whoever was chosen before, so they start
    // afresh.
    dispatch(setData('amount', undefined));
    dispatch(setData('description', ''));
    for (const key of ['dateToTransfer', 'frequency', 'recurringEndCondition'] as const)
      dispatch(setData(key, undefined));
    // This may be undefined, which the amount check treats as not registered.
    dispatch(setData('isRegisteredPayee', prepared.isRegisteredPayee));
    // The move comes after the writes, so the next step does not open on the last payee's data.
    dispatch(moveToNextStep(TransitionTypes.OK));
  }

  // `key` tells which entry is busy: the fixed `TYPED` for a typed payee, or the contact's own key
  // for a row in the list.
  const pay = (key: string, unsaved: Payee) =>
    choose(key, async (isCurrent) => {
      // The identifier is normalised before the search, so that a difference in how it was typed
      // need not hide a saved payee. Without a match, the payee goes on as given.
      const identifier = getNormalizedIdentifier(payeeToIdentifier(unsaved));
      const prepared = await preparePayee(getExistingPayee(identifier, payees, PaymentCurrency.Cny) ?? unsaved);
      // A limit that is used up stops nobody here: the next step offers a later day.
      if (!prepared || !isCurrent()) return;
      // If the status check fails, the slice is left alone and the customer stays on this step.
      if (checkFpsStatus(fpsStatusColor, prepared)) setStateAndMoveToNextStep(prepared);
      else railPopup.show();
    });

  return {
    busyWith,
    // `currency` comes after the spread, so it is CNY whatever the identifier carries.
    payAdHoc: (identifier: PayeeIdentifier) => pay(TYPED, { name: '', ...identifier, currency: PaymentCurrency.Cny }),
    navigateToInputPaymentDetails: (contact: Contact) =>
      pay(getContactKey(contact), convertGQLPayeeWithAccount(contact)),
    modals: (
      <>
        {errorPopup}
        <FpsStatusPopup isVisible={railPopup.isVisible} fpsStatusColor={fpsStatusColor} onCancel={railPopup.hide} />
      </>
    ),
  };
}
