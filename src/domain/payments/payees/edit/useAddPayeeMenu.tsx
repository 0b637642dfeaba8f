import './texts';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

const LABELS = {
  PHONE: 'payment.adhoc.drawer.phone',
  EMAIL: 'payment.adhoc.drawer.email',
  BANK: 'payment.adhoc.drawer.bankAccount',
  FPSID: 'payment.adhoc.drawer.fps',
} as const;

/** Asks by what a new payee is found, and opens the form for it. */
export function useAddPayeeMenu<Identifier extends keyof typeof LABELS>(
  identifiers: readonly Identifier[],
  openForm: (identifierType: Identifier) => void,
) {
  const t = useTranslation();
  const menu = useIsVisible();

  return {
    addPayeeMenu: (
      <MoreMenuModal
        isVisible={menu.isVisible}
        onClose={menu.hide}
        title={t('payment.adhoc.drawer.title')}
        menuItems={identifiers.map((identifier) => ({
          name: t(LABELS[identifier]),
          onPress: () => openForm(identifier),
        }))}
      />
    ),
    onPressAddPayee: menu.show,
  };
}
