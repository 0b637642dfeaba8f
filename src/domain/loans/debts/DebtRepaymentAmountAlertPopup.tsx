/*
 * Asks the customer to confirm or correct the declared debts, showing both amounts in the message.
 * It does not hide itself: the parent owns `isVisible` and must change it in both callbacks.
 */
import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';

type Props = {
  isVisible: boolean;
  securedDebtAmount: number;
  unsecuredDebtAmount: number;
  onConfirm: () => void;
  onCancel: () => void;
};

/**
 * The secondary button and the popup's own cancel share one callback, so dismissing the popup
 * counts as going back to correct, not as consent.
 */
export function DebtRepaymentAmountAlertPopup({ isVisible, onConfirm, onCancel, ...debts }: Props) {
  const t = useTranslation();
  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('lending.debtDeclaration.incomeAlert.title')}
      titleFontType="H3LightBlack"
      description={t('lending.debtDeclaration.incomeAlert.message', {
        securedDebtAmount: inHkd(debts.securedDebtAmount),
        unsecuredDebtAmount: inHkd(debts.unsecuredDebtAmount),
      })}
      descriptionFontType="H4LightGrey700"
      primaryButton={{ label: t('lending.debtDeclaration.incomeAlert.action.positive'), onPress: onConfirm }}
      secondaryButton={{ label: t('lending.debtDeclaration.incomeAlert.action.negative'), onPress: onCancel }}
      onCancel={onCancel}
    />
  );
}
