import './texts';
import { useEffect } from 'react';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import { resetStep } from '#/domain/payments/transfers/moveToNextStep';
import type { PaymentStepProps } from './PaymentStepProps';

/** Comes before a customer's first transfer, and gives way to the step they asked for once there is a limit. */
export function SetTransferLimit({ limits, syncStep }: PaymentStepProps) {
  const dispatch = useTypedDispatch();
  const hasLimit = limits.dailyLimit > 0;

  useEffect(() => {
    if (hasLimit) dispatch(resetStep(syncStep));
  }, [dispatch, hasLimit, syncStep]);

  return <SetTransferLimitPrompt />;
}

export function SetTransferLimitPrompt() {
  const t = useTranslation();
  return (
    <StepTemplate
      centerVertically
      imageComponent={<Illustration imageType="settingLimits" />}
      title={t('payment.setTransferLimit.title')}
      subtitle={t('payment.setTransferLimit.subtitle')}
      subtitleFontType="BodyLightGrey700"
      primaryBtn={{ label: t('payment.setTransferLimit.cta'), onPress: () => openTransferLimits() }}
    />
  );
}
