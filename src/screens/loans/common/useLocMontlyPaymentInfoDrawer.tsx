import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import './texts';
import { LoanIllustrationTooltipDrawerUi } from './calculator/LoanIllustrationTooltipDrawerUi';

export function useLocMontlyPaymentInfoDrawer() {
  const t = useTranslation();
  const drawerManager = useIsVisible();
  const drawerComponent = (
    <LoanIllustrationTooltipDrawerUi
      isVisible={drawerManager.isVisible}
      onDismiss={drawerManager.hide}
      title={t('loanOnCard.montlyPayment')}
      description={t('loanOnCard.instalment.note')}
    />
  );
  return { drawerManager, drawerComponent };
}
