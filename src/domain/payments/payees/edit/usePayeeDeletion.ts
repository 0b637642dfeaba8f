import './texts';
import type { ConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routes';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDeleteContact } from '../usePayeeMutations';

/** The deletion of a payee, as a change to confirm. It ends on `entryPoint`, or else one screen back. */
export function usePayeeDeletion(payeeId: string, entryPoint: RouteName | undefined): ConfirmedChange {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { deleteContact } = useDeleteContact();

  function onClose() {
    if (!entryPoint) return NavigationService.goBack();
    NavigationService.popTo(entryPoint, {});
    dispatch(showSnackbar({ message: t('payment.deletePayee.successNotification') }));
  }

  return {
    title: t('payment.payee.editContact.confirmDelete.title'),
    cancelLabel: t('common.cta.keep'),
    description: t('payment.payee.editContact.confirmDelete.menuDescription'),
    send: () => deleteContact(payeeId),
    success: { title: t('payment.payee.editContact.delete.success.title'), onClose },
  };
}
