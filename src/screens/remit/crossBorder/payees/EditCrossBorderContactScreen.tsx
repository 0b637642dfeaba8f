/*
 * Loads a saved mainland payee and the bank list, then opens the shared form for changing or
 * deleting that payee. The outer component deals with loading and failure, and the inner one
 * mounts once both results are in. The split is needed because `usePayeeDeletion` takes the
 * payee's ID, and a hook cannot be called after an early return. The form in turn reads its
 * starting values when it mounts, so they have to be there by then.
 */
import '#/domain/payments/texts';
import '#/domain/payments/rules/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName, ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { useGetCrossBorderBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { getAddressChangeNote } from '#/domain/payments/payees/edit/getAddressChangeNote';
import { usePayeeDeletion } from '#/domain/payments/payees/edit/usePayeeDeletion';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { useGetPayeeQuery } from '#/domain/payments/payees/payees.generated';
import { useUpdateContact } from '#/domain/payments/payees/usePayeeMutations';
import { facadeCrossBorderBankToMixedBank } from '#/domain/remit/crossBorder/mainland';
import { MainlandPayeeForm } from './MainlandPayeeForm';

export function EditCrossBorderContactScreen({ route }: ScreenProps<'EditCrossBorderContact'>) {
  const { contactId, entryPoint } = route.params;
  // With `notifyOnNetworkStatusChange`, Apollo reports `loading` again during a refetch, so a
  // retry brings back the loading wheel.
  const payee = useGetPayeeQuery({ variables: { id: contactId }, notifyOnNetworkStatusChange: true });
  const banks = useGetCrossBorderBanks();

  // Loading is tested before the errors, so a retry in progress is not hidden behind the error
  // page.
  if (payee.loading || banks.loading) return <FullscreenLoadingWheel withNavbar />;
  // Retrying repeats just the query that failed. For the other one the expression gives undefined,
  // which `Promise.all` counts as already done.
  if (payee.error || banks.error || !payee.data)
    return (
      <FullscreenError
        withNavbar
        refetch={() => Promise.all([banks.error && banks.refetch(), payee.error && payee.refetch()])}
      />
    );
  return (
    <EditCrossBorderContactScreenComponent
      initialContact={payee.data.payee}
      banksData={facadeCrossBorderBankToMixedBank(banks.data)}
      entryPoint={entryPoint}
    />
  );
}

type Props = { initialContact: SavedPayee; banksData: readonly PaymentBank[]; entryPoint?: RouteName };

function EditCrossBorderContactScreenComponent({ initialContact, banksData, entryPoint }: Props) {
  const t = useTranslation();
  const { updateContact } = useUpdateContact();
  // Handing this to the form also switches it to editing, with the avatar, the delete button and
  // the label for saving changes.
  const deletion = usePayeeDeletion(initialContact.id, entryPoint);
  return (
    <MainlandPayeeForm
      title={t('payment.payee.editContact.title')}
      initial={{ name: initialContact.name, identifier: payeeToIdentifier(initialContact) }}
      banks={banksData}
      deletion={deletion}
      describeSaving={(draft) => ({
        title: t('payment.payee.editContact.confirmUpdate.title'),
        description: getAddressChangeNote(t, initialContact, draft.identifier),
        cancelLabel: t('common.cta.cancel'),
        // The update gets the saved payee along with the draft. The note in the confirmation
        // compares the same two, so it describes the change that is about to be sent.
        send: () => updateContact(initialContact, draft),
        success: { title: t('payment.payee.editContact.edit.success.title'), onClose: NavigationService.goBack },
      })}
    />
  );
}
