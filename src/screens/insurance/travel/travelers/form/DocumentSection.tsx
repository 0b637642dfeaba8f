import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HKIDInput } from '#/components/hkidInput/HKIDInput';
import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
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
      <View style={styles.toggle}>
        <InsuranceTextToggle aria-label={t('insurance.travel.travelerDetailInput.document')}>
          {[TravelIdType.HKID, TravelIdType.PASSPORT].map((type) => (
            <InsuranceTextToggleOption
              key={type}
              label={t(`insurance.travel.travelerDetailInput.${type}`)}
              isSelected={type === idType}
              onPress={() => type !== idType && onChange({ idType: type, idNumber: '' })}
            />
          ))}
        </InsuranceTextToggle>
      </View>
      {idType === TravelIdType.HKID ? (
        <HKIDInput value={idNumber} onChangeText={setNumber} errorMessage={errorMessage} />
      ) : (
        <TextInput
          title={t('insurance.travel.travelerDetailInput.passportNumber')}
          value={idNumber}
          onChangeText={(text) => setNumber(removeNonAplhaNumericCharacters(text))}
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

// Off the line of the field above.
const styles = StyleSheet.create({ toggle: { marginTop: Spacings.S } });
