import { useState } from 'react';
import { HKIDInput } from '#/components/hkidInput/HKIDInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { InsuranceTextToggle, InsuranceTextToggleOption } from '../../InsuranceTextToggleOption';
import type { PersonalId } from '../Traveler';
import { TravelIdType } from '../TravelerAgeGroup';
import { isValidDocument, MAX_PASSPORT_LENGTH } from '../travelerRules';
import '../texts';

type Props = {
  personalId: PersonalId;
  onChange: (personalId: PersonalId) => void;
  errorMessage?: string;
};

export function DocumentSection({ personalId, onChange, errorMessage }: Props) {
  const t = useTranslation();
  const [isTyping, setIsTyping] = useState(false);
  const { idType, idNumber } = personalId;
  const setNumber = (typed: string) => onChange({ idType, idNumber: typed });
  const isWrongPassport = !isTyping && idNumber !== '' && !isValidDocument(personalId);

  return (
    <>
      <InsuranceTextToggle>
        {[TravelIdType.HKID, TravelIdType.PASSPORT].map((type) => (
          <InsuranceTextToggleOption
            key={type}
            label={t(`insurance.travel.travelerDetailInput.${type}`)}
            isSelected={type === idType}
            onPress={() => type !== idType && onChange({ idType: type, idNumber: '' })}
          />
        ))}
      </InsuranceTextToggle>
      {idType === TravelIdType.HKID ? (
        <HKIDInput value={idNumber} onChangeText={setNumber} errorMessage={errorMessage} />
      ) : (
        <TextInput
          title={t('insurance.travel.travelerDetailInput.passportNumber')}
          value={idNumber}
          onChangeText={setNumber}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          errorMessage={
            isWrongPassport ? t('insurance.travel.travelerDetailInput.passportNumber.invalid') : errorMessage
          }
          maxLength={MAX_PASSPORT_LENGTH}
          autoCorrect={false}
          autoCapitalize="characters"
        />
      )}
    </>
  );
}
