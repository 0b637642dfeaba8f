import '../texts';
import { useState } from 'react';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { setCurrentStep } from '#/auth/rebinding/rebindingSlice';
import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { submitIdNumber } from '../actions/firstFactor';
import { isAcceptableCnid, isAcceptableDriverLicence } from '../idNumbers';

const CNID_LENGTH = 18;

function IDInput({
  isValid,
  ...input
}: {
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  isValid: boolean;
}) {
  const t = useTranslation();
  const [hasLeft, setHasLeft] = useState(false);
  // A number that is still being typed is not wrong yet.
  const typed = input.value.length;
  const isFinished = typed >= CNID_LENGTH || (hasLeft && typed > 0);

  return (
    <TextInput
      {...input}
      autoFocus
      autoCapitalize="characters"
      autoComplete="off"
      autoCorrect={false}
      title={t('iam.deviceRebinding.nonHkid.idNumber.inputPlaceholder')}
      errorMessage={isFinished && !isValid ? t('iam.deviceRebinding.nonHkid.idNumber.error') : undefined}
      onFocus={() => setHasLeft(false)}
      onBlur={() => setHasLeft(true)}
    />
  );
}

export function NonHKIDInputScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [idNumber, setIdNumber] = useState('');
  const isValid = isAcceptableDriverLicence(idNumber) || isAcceptableCnid(idNumber);

  function submit() {
    if (isValid) void dispatch(submitIdNumber(idNumber));
  }

  return (
    <UserInputTemplate
      description={t('iam.deviceRebinding.nonHkid.title')}
      descriptionFontType="H3LightGrey500"
      primaryBtn={{
        label: t('common.cta.next'),
        testID: 'NonHKIDInputNextButton',
        isDisabled: !isValid,
        onPress: submit,
      }}
      tertiaryBtn={{
        label: t('iam.deviceRebinding.cta.hkid'),
        onPress: () => dispatch(setCurrentStep(RebindingStep.STEP_1_HKID_INPUT)),
      }}
    >
      <FieldGroup isInset>
        <IDInput
          value={idNumber}
          onChangeText={(text) => setIdNumber(removeNonAplhaNumericCharacters(text))}
          onSubmit={submit}
          isValid={isValid}
        />
      </FieldGroup>
    </UserInputTemplate>
  );
}
