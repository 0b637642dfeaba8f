/*
 * Keeps the list of people to ask in the store while the customer picks them, and moves the flow
 * on when they are done. Adding someone needs a look-up, removing someone does not. Going on
 * checks the whole list again and drops those who can no longer be asked. Look-ups may overlap and
 * may outlast the flow, so results are applied to the list as it is after the wait, and only if
 * the flow still has the same owner.
 */
import '../texts';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { rememberOwner } from '#/core/state/flow/flowOwners';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerFpsProxies } from '#/domain/payments/fps/useGetCustomerFpsProxies';
import { searchCustomer } from '#/domain/payments/payees/identifier/identifierChecks';
import { areIdentifiersEqual } from '#/domain/payments/payees/model/identifiers';
import type { Requestee } from '#/domain/payments/payees/model/Payee';
import { TransitionTypes } from '#/domain/payments/requests/requestPaymentFlow';
import { moveRequestOn } from '#/domain/payments/transfers/moveToNextStep';
import { setData } from '#/domain/payments/transfers/paymentsSlice';
import { nameFoundCustomer, prepareRequestees } from '../prepareRequestees';
import { getConcatenatedNames, getRequesteeName, MAX_REQUESTEES } from './requestees';

const getChosen: AppThunk<Requestee[]> = (_, getState) => getState().payments.requestPayment.data.requestees;

/** The list is read from the store after each look-up, so that two quick taps both count. Render `errorModal`. */
export function useRequesteeChoice(onSelected: () => void) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const ownPhone = useGetCustomerFpsProxies().data?.customer.phoneNumber;
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // A count and not a flag, since two look-ups can run at once and the first to finish must not
  // end the loading state of the other.
  const [running, setRunning] = useState(0);
  const [isLeaving, setIsLeaving] = useState(false);

  const refuse = (reason: 'notKiv' | 'myself' | 'tooMany') =>
    openErrorAlert({
      title: t(`payment.chooseRequestees.${reason}.title`),
      description: t(`payment.chooseRequestees.${reason}.description`),
    });

  async function whileLoading(work: () => Promise<void>) {
    Keyboard.dismiss();
    setRunning((count) => count + 1);
    // Failures end here as an alert, so the count goes down again after a failed look-up too.
    await work().catch((error: unknown) => openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) }));
    setRunning((count) => count - 1);
  }

  async function select(requestee: Requestee) {
    const { phoneNumber, bankAccountTarget, key } = requestee;
    if (areIdentifiersEqual({ phoneNumber }, { phoneNumber: ownPhone })) return refuse('myself');
    // Taken before the wait and asked after it: a result that arrives once the flow has changed
    // hands must not touch the list or open an alert.
    const isStillOwn = dispatch(rememberOwner('payments.requestPayment'));
    const found = await searchCustomer({ phoneNumber, account: bankAccountTarget?.bankAccount });
    if (!isStillOwn()) return;
    if (!found) return refuse('notKiv');

    // The same person may already be listed under another address, hence the second test by
    // `payeeKey`. Such an entry is replaced, so with 20 people chosen, finding one of them again
    // leaves 19 others and is not refused.
    const others = dispatch(getChosen).filter((entry) => entry.key !== key && entry.payeeKey !== found.payeeKey);
    if (others.length >= MAX_REQUESTEES) return refuse('tooMany');
    dispatch(setData('requestees', [...others, nameFoundCustomer(requestee, found)]));
    onSelected();
  }

  function toggle(requestee: Requestee) {
    const chosen = dispatch(getChosen);
    const others = chosen.filter(({ key }) => key !== requestee.key);
    // Equal lengths mean that nothing was filtered out, so the person is not chosen yet and has to
    // be looked up first.
    if (others.length === chosen.length) return void whileLoading(() => select(requestee));
    Keyboard.dismiss();
    dispatch(setData('requestees', others));
  }

  async function goOn(searchInput: string) {
    const isStillOwn = dispatch(rememberOwner('payments.requestPayment'));
    const { invalidRequestees } = await prepareRequestees(dispatch(getChosen));
    if (!isStillOwn()) return;
    // Compares by object: `prepareRequestees` hands back the very entries it was given, so
    // somebody added during the check stays on the list.
    const valid = dispatch(getChosen).filter((entry) => !invalidRequestees.includes(entry));
    dispatch(setData('requestees', valid));
    if (invalidRequestees.length > 0) {
      return openErrorAlert({
        title: t('payment.chooseRequestees.noLongerValid.title'),
        description: t('payment.chooseRequestees.noLongerValid.description', {
          names: getConcatenatedNames(invalidRequestees.map(getRequesteeName), t),
          namesCount: String(invalidRequestees.length),
        }),
        primaryButton: { label: t('common.back') },
      });
    }
    dispatch(setData('searchInput', searchInput));
    // An empty list does not move the flow on.
    if (valid.length > 0) dispatch(moveRequestOn(TransitionTypes.OK));
  }

  return {
    toggle,
    goOn(searchInput: string) {
      // Makes `isAdding` false while the list is checked on leaving, although `isLoading` is true.
      // `whileLoading` catches failures of the work, so the flag is cleared after those as well.
      setIsLeaving(true);
      return whileLoading(() => goOn(searchInput)).then(() => setIsLeaving(false));
    },
    isAdding: running > 0 && !isLeaving,
    isLoading: running > 0,
    errorModal: errorAlert,
  };
}
