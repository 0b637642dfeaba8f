import '#/domain/payments/texts';
import '#/domain/payments/rules/texts';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName, ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { getAddressChangeNote } from '#/domain/payments/payees/edit/getAddressChangeNote';
import { usePayeeDeletion } from '#/domain/payments/payees/edit/usePayeeDeletion';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { useGetPayeeQuery } from '#/domain/payments/payees/payees.generated';
import { useUpdateContact } from '#/domain/payments/payees/usePayeeMutations';
import { PayeeFormFields } from './PayeeFormFields';
import { useDraftKeyValues } from './useDraftKeyValues';
import { usePayeeForm } from './usePayeeForm';

export function EditContactScreen({ route }: ScreenProps<'EditContactScreen'>) {
  const { contactId, entryPoint, register } = route.params;
  // Saved from an old picture, the form would put back what another window has corrected.
  const payee = useGetPayeeQuery({
    variables: { id: contactId },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const banks = useGetPaymentBanks();

  const retry = () => Promise.all([banks.error && banks.refetch(), (payee.error || !payee.data) && payee.refetch()]);

  if (payee.loading || banks.loading) return <FullscreenLoadingWheel withNavbar />;
  if (payee.error || banks.error || !payee.data) return <FullscreenError withNavbar refetch={retry} />;
  return (
    <EditContactScreenComponent
      initialContact={payee.data.payee}
      banksData={banks.data}
      entryPoint={entryPoint}
      register={register}
    />
  );
}

type Props = {
  initialContact: SavedPayee;
  banksData: readonly PaymentBank[];
  entryPoint?: RouteName;
  register?: boolean;
};

export function EditContactScreenComponent({ initialContact, banksData, entryPoint, register: registers }: Props) {
  const t = useTranslation();
  const form = usePayeeForm({
    initial: { name: initialContact.name, identifier: payeeToIdentifier(initialContact) },
    banks: banksData,
    edited: initialContact,
    registers,
  });
  const getKeyValues = useDraftKeyValues(banksData);
  const { updateContact } = useUpdateContact();
  const deletion = usePayeeDeletion(initialContact.id, entryPoint);
  const { askToConfirm, changeModals } = useConfirmedChange();

  async function save() {
    const draft = await form.review();
    if (!draft) return;
    askToConfirm({
      title: t('payment.payee.editContact.confirmUpdate.title'),
      cancelLabel: t('common.cta.cancel'),
      description: getAddressChangeNote(t, initialContact, draft.identifier),
      keyValues: getKeyValues(draft),
      send: () => updateContact(initialContact, draft),
      success: { title: t('payment.payee.editContact.edit.success.title'), onClose: NavigationService.goBack },
    });
  }

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('payment.payee.editContact.title')}
        primaryBtn={{ label: t('payment.payee.editContact.save'), isDisabled: !form.isComplete, onPress: save }}
        tertiaryBtn={{ label: t('payment.payee.editContact.delete'), onPress: () => askToConfirm(deletion) }}
      >
        <PayeeFormFields form={form} />
      </UserInputTemplate>
      {changeModals}
    </>
  );
}
