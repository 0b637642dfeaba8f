import { useState } from 'react';
import { DynamicCheckboxList } from '#/components/checkbox/DynamicCheckboxList';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PageHeading } from '#/components/groundPage/PageHeading';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useMcvTransferRestrictionDetails } from '#/domain/payments/sameNameLimit/useMcvTransferRestrictionDetails';
import { useUnlockSameNameLimit } from './useUnlockSameNameLimit';
import './texts';

export function MCVBasicTransferLimitScreen() {
  const t = useTranslation();
  const { data, isLoading, refetch } = useMcvTransferRestrictionDetails();
  const { unlock, changeModals } = useUnlockSameNameLimit();
  const [isDeclared, setIsDeclared] = useState(false);
  const basic = data?.limits?.basic;
  if (!basic)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  return (
    <GroundPage>
      <StepTemplate
        primaryBtn={{
          label: t('payment.sameNameTransfer.unlockBtn.label'),
          isDisabled: !isDeclared,
          onPress: () => unlock(basic.amount),
        }}
      >
        <PageHeading
          title={t('payment.sameNameTransfer.basic.title')}
          description={t('payment.sameNameTransfer.basic.description', {
            amount: amountWithCurrency(basic.amount, 'HKD'),
          })}
        />
        <DynamicCheckboxList checkboxKey="payment.sameNameTransfer.basic.checkboxes" setIsAllChecked={setIsDeclared} />
      </StepTemplate>
      {changeModals}
    </GroundPage>
  );
}
