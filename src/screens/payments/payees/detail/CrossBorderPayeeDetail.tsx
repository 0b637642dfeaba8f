import '#/domain/payments/texts';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { useEnterRemitFlowValidation } from '#/domain/remit/gate/useEnterRemitFlowValidation';
import './texts';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCrossBorderBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { usePayeeDeletion } from '#/domain/payments/payees/edit/usePayeeDeletion';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { PayeePage } from './PayeePage';

export function CrossBorderPayeeDetail({ contact, entryPoint }: { contact: SavedPayee; entryPoint: RouteName }) {
  const t = useTranslation();
  const { data: banks } = useGetCrossBorderBanks(!contact.account);
  const gate = useEnterRemitFlowValidation();
  const deletion = usePayeeDeletion(contact.id, entryPoint);
  const { askToConfirm, changeModals } = useConfirmedChange();

  return (
    <PayeePage
      contact={contact}
      banks={banks}
      actions={[
        {
          label: t('payment.payee.detail.pay'),
          icon: 'bankTransfer',
          isLoading: gate.isLoading,
          onPress: () => gate.payMainlandPayee(contact),
        },
        {
          label: t('common.cta.edit'),
          icon: 'edit',
          onPress: () =>
            NavigationService.navigateWithParams(Routes.EditCrossBorderContact, { contactId: contact.id, entryPoint }),
        },
        { label: t('payment.payee.detail.delete'), icon: 'trash', onPress: () => askToConfirm(deletion) },
      ]}
    >
      <NoteCard isVisible description={t('payment.payee.detail.crossBorder')} />
      {changeModals}
      {gate.modals}
    </PayeePage>
  );
}
