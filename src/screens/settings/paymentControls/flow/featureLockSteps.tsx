import { useState } from 'react';
import { DynamicCheckboxList } from '#/components/checkbox/DynamicCheckboxList';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { NavigationService } from '#/core/navigation/NavigationService';
import { rememberOwner } from '#/core/state/flow/flowOwners';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SuccessMenuModal } from '#/designKit/successMenu/SuccessMenuModal';
import { Text } from '#/designKit/text/Text';
import type { FeatureLockType } from '../feature';
import { switchFeatureLock } from '../switchFeatureLock';
import { PaymentFeatureLockSteps, selectPaymentFeatureLock, setIsLoading, setStep } from './paymentFeatureLockSlice';
import '../texts';

export const FEATURE_LOCK_STEPS = {
  payeeRegistrationLock: [
    PaymentFeatureLockSteps.PAYEE_REGISTRATION_LOCK_ONE,
    PaymentFeatureLockSteps.PAYEE_REGISTRATION_LOCK_TWO,
  ],
  transferLimitAdjust: [
    PaymentFeatureLockSteps.TRANSFER_LIMIT_ADJUST_LOCK_ONE,
    PaymentFeatureLockSteps.TRANSFER_LIMIT_ADJUST_LOCK_TWO,
  ],
} as const;

export function AcknowledgeLockStep({ type }: { type: FeatureLockType }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [isAllChecked, setIsAllChecked] = useState(false);
  const [step, finalStep] = FEATURE_LOCK_STEPS[type];

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !isAllChecked,
        onPress: () => dispatch(setStep(finalStep, step)),
      }}
      tertiaryBtn={{ label: t('common.cta.cancel'), onPress: () => NavigationService.goBack() }}
    >
      <Text type="H3LightGrey700" role="heading" textAlign="center" my="M">
        {t(`settings.paymentFeature.${type}.pageTitle`)}
      </Text>
      <DynamicCheckboxList
        checkboxKey={`settings.paymentFeature.${type}.checkboxes`}
        setIsAllChecked={setIsAllChecked}
      />
    </StepTemplate>
  );
}

export function ApplyLockStep({ type }: { type: FeatureLockType }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { isLoading } = useTypedSelector(selectPaymentFeatureLock);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const success = useIsVisible();

  async function lock() {
    const isStillOwn = dispatch(rememberOwner('paymentFeatureLock'));
    dispatch(setIsLoading(true));
    await switchFeatureLock(type, true).then(
      (isDone) => (isDone ? success.show() : openErrorAlert()),
      (error: unknown) => openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode }),
    );
    if (isStillOwn()) dispatch(setIsLoading(false));
  }

  function leave() {
    if (!success.isVisible) return;
    success.hide();
    NavigationService.goBack();
  }

  return (
    <>
      <StepTemplate primaryBtn={{ label: t('settings.paymentFeature.lockNow'), isLoading, onPress: lock }}>
        <NoItemsView
          imageType="security"
          title={t(`settings.paymentFeature.${type}.confirm`)}
          description={t('settings.paymentFeature.lockNow.description')}
        />
      </StepTemplate>
      <SuccessMenuModal
        isVisible={success.isVisible}
        onClose={leave}
        icon="lockOn"
        menuTitle={t(`settings.paymentFeature.${type}.locked`)}
        primaryButton={{ label: t('common.cta.done'), onPress: leave }}
      />
      {errorAlert}
    </>
  );
}
