/*
 * Builds the menu that asks whether a payee is added by phone or by bank account, and returns the
 * modal together with the function that shows it. The caller has to render the modal, or the
 * function has nothing to show.
 */
import '#/screens/payments/payees/edit/texts';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

const ENTRIES = [
  { label: 'payment.adhoc.drawer.phone', identifierType: 'PHONE' },
  { label: 'payment.adhoc.drawer.bankAccount', identifierType: 'BANK' },
] as const;

/**
 * `open` defaults to plain navigation; a caller that passes its own gets the same route and
 * `identifierType`.
 */
export function useAddPayeeMenu(open = NavigationService.navigateWithParams) {
  const t = useTranslation();
  const menu = useIsVisible();
  const menuItems = ENTRIES.map(({ label, identifierType }) => ({
    name: t(label),
    onPress: () => open(Routes.AddCrossBorderContact, { identifierType }),
  }));
  return {
    addPayeeMenu: (
      <MoreMenuModal
        isVisible={menu.isVisible}
        onClose={menu.hide}
        title={t('payment.adhoc.drawer.title')}
        menuItems={menuItems}
      />
    ),
    onPressAddPayee: menu.show,
  };
}
