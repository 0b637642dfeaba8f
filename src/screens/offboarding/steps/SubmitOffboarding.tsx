import '../texts';
import { useState } from 'react';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { OffboardingStep } from '#/domain/offboarding/OffboardingStep';
import { setNextOffboardingStep } from '#/domain/offboarding/stepActions';
import { OffboardingErrorCodes } from '../OffboardingAppErrors';
import { submitOffboarding } from '../serverActions';
import { OffboardingChecklist } from './OffboardingChecklist';
import { OffboardingStepContainer } from './OffboardingStepContainer';
import { useCancelOffboardingModal } from './useCancelOffboardingModal';
import { WithChecklist } from './WithChecklist';

export function SubmitOffboarding() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { keepButton, cancelModal, isStepLoading } = useCancelOffboardingModal();
  const [isUnderstood, setIsUnderstood] = useState(false);

  const submit = () =>
    dispatch(submitOffboarding()).catch((error: unknown) => {
      const code = ErrorService.getErrorCode(error);
      if (code === OffboardingErrorCodes.requirementOpen) {
        dispatch(setNextOffboardingStep(OffboardingStep.REQUIREMENTS));
      } else if (code === OffboardingErrorCodes.moreCashback) {
        dispatch(setNextOffboardingStep(OffboardingStep.INELIGIBLE_CASHBACK));
      }
      throw error;
    });

  return (
    <WithChecklist>
      {({ items }, isClear) => (
        <OffboardingStepContainer
          isFinal
          image="generalGoodbye"
          backgroundColor={Colors.Supporting.background}
          subtitle={t('offboarding.submit.title')}
          description={t('offboarding.submit.description')}
          footerChildren={
            <Checkbox text={t('offboarding.submit.checkbox')} checked={isUnderstood} onChange={setIsUnderstood} />
          }
          primaryBtn={{
            label: t('offboarding.submit.cta'),
            isDisabled: !isClear || !isUnderstood,
            isLoading: isStepLoading,
            onPress: submit,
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
