import { StatementCard } from '#/components/checkbox/StatementCard';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import {
  type PaymentFeatureLockSteps,
  selectPaymentFeatureLock,
  setStep,
  setZuzuvOvuvConfirmCheckboxes,
} from './paymentFeatureLockSlice';
import type { ZuzuvOvuvStep } from './useZuzuvOvuvProgress';

type Props = ZuzuvOvuvStep & { nextStep: PaymentFeatureLockSteps | undefined };

export function ZuzuvOvuvCheckboxStep({ step, titleKey, checkboxKey, nextStep }: Props) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const dispatch = useTypedDispatch();
  const ticks = useTypedSelector(selectPaymentFeatureLock).zuzuvOvuvConfirmCheckboxes;
  const isTicked = ticks?.[step] ?? false;

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !isTicked,
        onPress: () => dispatch(setStep(nextStep, step)),
      }}
      tertiaryBtn={{ label: t('common.cta.cancel'), onPress: () => NavigationService.goBack() }}
    >
      <NoItemsView imageType="security" title={translate(titleKey, { fallback: '' })} />
      <StatementCard
        text={translate(checkboxKey, { fallback: '' })}
        checked={isTicked}
        onChange={(checked) => dispatch(setZuzuvOvuvConfirmCheckboxes({ ...ticks, [step]: checked }))}
      />
    </StepTemplate>
  );
}
