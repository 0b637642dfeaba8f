import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { hasOnlyNameCharacters, MAX_NAME_LENGTH } from '../travelerRules';
import '../texts';

type Props = { fullName: string; setFullName: (fullName: string) => void; onFocus?: () => void; isDisabled?: boolean };

export function NameSection({ fullName, setFullName, onFocus, isDisabled }: Props) {
  const t = useTranslation();
  return (
    <TextInput
      testID="fullNameInput"
      title={t('insurance.travel.travelerDetailInput.fullName')}
      value={fullName}
      onChangeText={setFullName}
      onFocus={onFocus}
      errorMessage={
        hasOnlyNameCharacters(fullName) ? undefined : t('insurance.travel.travelerDetailInput.fullName.invalid')
      }
      isDisabled={isDisabled}
      maxLength={MAX_NAME_LENGTH}
      autoCorrect={false}
      autoCapitalize="words"
      returnKeyType="next"
      submitBehavior="blurAndSubmit"
    />
  );
}
