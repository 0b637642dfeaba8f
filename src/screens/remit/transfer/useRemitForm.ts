/*
 * Joins recipient, amount and the bank's questions into the one form that a remittance and an
 * instruction work with. The target currency narrows the recipients, the selected one feeds the
 * quote, and the quote feeds the questions. The form is ready only when all three parts are.
 * Leaving to add or edit a recipient replaces this screen, so its state travels along as route
 * params.
 */
import { useEffect, useState } from 'react';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { type RemitRecipient, setData } from '#/domain/remit/remitSlice';
import type { InstructionSchedule } from '../instructions/instructionSchedule';
import { usePayeeLockNotice } from '../recipients/usePayeeLockNotice';
import type { RemitInputData } from './RemitInputLoader';
import { type AmountOpening, useRemitAmount } from './useRemitAmount';
import { useTransferDetails } from './useTransferDetails';

export type RemitForm = ReturnType<typeof useRemitForm>;

type Opening = AmountOpening & {
  recipientId?: string;
  targetCurrency?: CurrencyCode;
  /** What an instruction holds by now, so that it is still there after a recipient was added. */
  schedule?: InstructionSchedule;
};

const FIRST_TARGET = CurrencyCode.GBP;

/** What a remittance and an instruction share: who gets it, how much, and the bank's questions. */
export function useRemitForm({ mainAccountId, recipients, ...data }: RemitInputData, opening: Opening) {
  const dispatch = useTypedDispatch();
  const named = recipients.find(({ id }) => id === opening.recipientId);
  const [recipientId, setRecipientId] = useState(named?.id);
  // A recipient named at the opening decides the currency, ahead of the one passed in. These are
  // first values only; later changes go through the setters.
  const [targetCurrency, setTargetCurrency] = useState(named?.currency ?? opening.targetCurrency ?? FIRST_TARGET);
  const confirmation = useIsVisible();
  const lock = usePayeeLockNotice();

  const reachable = recipients.filter(({ currency }) => currency === targetCurrency);
  // Looked up anew on each render, so a recipient who was deleted or receives another currency
  // drops out without any clean-up.
  const recipient = reachable.find(({ id }) => id === recipientId);
  // Takes the id of the recipient found, not the stored one, so that no quote is requested for
  // somebody who has left the list. The open confirmation sets `isHeld`.
  const target = { targetCurrency, recipientId: recipient?.id, isHeld: confirmation.isVisible };
  const money = useRemitAmount(data, opening, target);
  const details = useTransferDetails(recipient, targetCurrency, money.live.quote);

  useEffect(() => {
    dispatch(setData('selectedRecipient', recipient));
  }, [dispatch, recipient]);

  function onSelectRecipient(chosen: RemitRecipient | undefined) {
    // Choosing the same recipient again must keep the answers already given; any other choice
    // clears them first.
    if (chosen?.id === recipient?.id) return;
    details.clear();
    setRecipientId(chosen?.id);
  }

  function openRecipientForm(editedId?: string) {
    const { live, side, amount, sourceCurrency } = money;
    // Checked before leaving: if the lock applies, the form stays open with what was typed.
    if (!lock.checkUnlocked()) return;
    // Only the typed side is passed on, since the other follows from a new quote.
    NavigationService.replace(Routes.AddRemitRecipient, {
      ...(side === 'source' ? { originalSourceAmount: amount } : { originalTargetAmount: amount }),
      fixedCurrency: targetCurrency,
      // Any quote for this currency will do, also while a new one loads or has failed. Without one the form gets its own.
      quoteId: live.latestQuote?.targetCurrency === targetCurrency ? live.latestQuote.quoteId : undefined,
      sourceCurrency,
      lastInputType: side,
      isEditMode: editedId !== undefined,
      isRecurringMode: opening.isRecurring,
      recipientId: editedId,
      schedule: opening.schedule,
    });
  }

  return {
    mainAccountId,
    isRecurring: opening.isRecurring,
    money,
    details,
    recipient,
    recipients: reachable,
    confirmation,
    lockNotice: lock.lockNotice,
    isReady: Boolean(recipient) && money.isReady && details.isReady,
    onSelectRecipient,
    setTargetCurrency(currency: CurrencyCode) {
      if (currency === targetCurrency) return;
      // Without this the old id would stay stored, and returning to the former currency would
      // select that recipient again.
      onSelectRecipient(undefined);
      setTargetCurrency(currency);
    },
    onPressCreateRecipient: () => openRecipientForm(),
    // With no recipient selected the id is undefined, and the screen opens for a new one.
    editRecipient: () => openRecipientForm(recipient?.id),
  };
}
