import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { OffboardingStep } from '#/domain/offboarding/OffboardingStep';
import { setNextOffboardingStep } from '#/domain/offboarding/stepActions';
import { OffboardingStepContainer } from './OffboardingStepContainer';

export function OffboardingCashbackConfirmation() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function forfeit() {
    dispatch(setNextOffboardingStep(OffboardingStep.SUBMIT_OFFBOARDING));
    NavigationService.goBack();
  }

  return (
    <>
      <TopNavBar rightComponent={CloseButtonProps} />
      <OffboardingStepContainer
        image="OffboardingCashback"
        subtitle={t('offboarding.cashback.confirm.title')}
        description={t('offboarding.cashback.confirm.description')}
        primaryBtn={{ label: t('offboarding.cashback.confirm.cta'), onPress: forfeit }}
        tertiaryBtn={{ label: t('common.notNow'), onPress: NavigationService.goBack }}
      />
    </>
  );
}
