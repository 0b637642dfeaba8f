import './texts';
import { StepNote } from '#/components/flowController/StepNote';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';

/** Sends a customer who is about to pay themself to the own-account transfer. */
export function useOnlyOneAccountInsightBox({ isMyself }: { isMyself?: boolean }) {
  const t = useTranslation();

  return {
    insightBox: (
      <StepNote
        isVisible={isMyself}
        title={t('payment.transferMoney.onlyOneAccountInsight.title')}
        description={t('payment.transferMoney.onlyOneAccountInsight.description')}
        primaryBtn={{
          label: t('payment.transferMoney.onlyOneAccountInsight.cta'),
          onPress: () => NavigationService.navigateWithParams(Routes.OwnAccountTransferStack, undefined),
        }}
      />
    ),
  };
}
