import '../texts';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { OffboardingStep } from '#/domain/offboarding/OffboardingStep';
import { setNextOffboardingStep } from '#/domain/offboarding/stepActions';
import { OffboardingChecklist } from './OffboardingChecklist';
import { OffboardingStepContainer } from './OffboardingStepContainer';
import { useCancelOffboardingModal } from './useCancelOffboardingModal';
import { WithChecklist } from './WithChecklist';

export function OffboardingRequirements() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { keepButton, cancelModal } = useCancelOffboardingModal();

  const goOn = (cashback: number) =>
    dispatch(
      setNextOffboardingStep(cashback > 0 ? OffboardingStep.INELIGIBLE_CASHBACK : OffboardingStep.SUBMIT_OFFBOARDING),
    );

  return (
    <WithChecklist>
      {({ items, isClear, ineligibleCashback }) => (
        <OffboardingStepContainer
          backgroundColor={Colors.Supporting.background}
          subtitle={t(`offboarding.requirements.${isClear ? 'clear' : 'blocked'}.title`)}
          description={t(`offboarding.requirements.${isClear ? 'clear' : 'blocked'}.description`)}
          primaryBtn={{
            label: t('common.cta.continue'),
            isDisabled: !isClear,
            onPress: () => goOn(ineligibleCashback),
          }}
          tertiaryBtn={keepButton}
        >
          <OffboardingChecklist items={items} />
          {cancelModal}
        </OffboardingStepContainer>
      )}
    </WithChecklist>
  );
}
