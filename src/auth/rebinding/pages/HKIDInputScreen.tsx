import '../texts';
import { useState } from 'react';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { setCurrentStep } from '#/auth/rebinding/rebindingSlice';
import { HKIDInput } from '#/components/hkidInput/HKIDInput';
import { isValidHKID } from '#/components/hkidInput/hkid';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { submitIdNumber } from '../actions/firstFactor';

export function HKIDInputScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [idNumber, setIdNumber] = useState('');
  const isValid = isValidHKID(idNumber);

  function submit() {
    if (isValid) void dispatch(submitIdNumber(idNumber));
  }

  return (
    <UserInputTemplate
      title={t('iam.deviceRebinding.hkid.title')}
      description={t('iam.deviceRebinding.hkid.description')}
      primaryBtn={{ label: t('common.cta.next'), isDisabled: !isValid, onPress: submit }}
      tertiaryBtn={{
        label: t('iam.deviceRebinding.cta.otherId'),
        onPress: () => dispatch(setCurrentStep(RebindingStep.STEP_1_ID_INPUT)),
      }}
    >
      <HKIDInput autoFocus value={idNumber} onChangeText={setIdNumber} onSubmit={submit} />
    </UserInputTemplate>
  );
}
