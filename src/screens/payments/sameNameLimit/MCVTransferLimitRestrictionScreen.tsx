import '#/domain/payments/sameNameLimit/texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { amountWithCurrency } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';
import { TransferLimitUnlock } from './TransferLimitUnlock';
import './texts';

export function MCVTransferLimitRestrictionScreen() {
  const t = useTranslation();
  const { data, isLoading, refetch } = useMcvTransferRestrictionDetails();
  if (!data)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  const { limits } = data;

  function renderLimit(tier: 'basic' | 'additional') {
    if (!limits) return null;
    const isBasicNext = tier === 'basic' || !limits.basic.isUnlocked;
    return (
      <TransferLimitUnlock
        title={t(`payment.sameNameTransfer.${tier}.title`)}
        description={t(`payment.sameNameTransfer.${tier}.description`, {
          amount: amountWithCurrency(limits[tier].amount, 'HKD'),
        })}
        unlocked={limits[tier].isUnlocked}
        onUnlockPress={() =>
          NavigationService.navigateWithParams(
            isBasicNext ? Routes.MCVBasicTransferLimitScreen : Routes.MCVAdditionalInwardOutwardLimitScreen,
          )
        }
      />
    );
  }

  return (
    <GroundPage>
      <StepTemplate>
        <NoItemsView
          imageType="settingLimits"
          imageSize="MODULE"
          title={t('payment.sameNameTransfer.title')}
          description={t(limits ? 'payment.sameNameTransfer.description' : 'payment.sameNameTransfer.unrestricted')}
        />
        {renderLimit('basic')}
        {renderLimit('additional')}
      </StepTemplate>
    </GroundPage>
  );
}
