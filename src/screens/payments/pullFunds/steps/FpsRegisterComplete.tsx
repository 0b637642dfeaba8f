import { StepTemplate } from '#/components/flowController/StepTemplate';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { selectPullFunds } from '../flow/pullFundsSlice';
import '../texts';

export function FpsRegisterComplete() {
  const t = useTranslation();
  const { proxyNumber } = useTypedSelector(selectPullFunds).data;

  return (
    <StepTemplate primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}>
      <NoItemsView
        imageType="success"
        imageSize="FULL_PAGE"
        title={t('payment.pullFunds.fps.complete.title')}
        description={t('payment.pullFunds.fps.complete.description', { proxyNumber })}
      />
    </StepTemplate>
  );
}
