import '../texts';
import '#/components/strings/texts';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { PageNote } from '#/components/groundPage/PageNote';
import { hasNonEnglishCharacters } from '#/components/strings/characters';
import { emptyStringAsNull } from '#/components/strings/emptyStringAsNull';
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { setOtherReason, setPredefinedReasons } from '#/domain/offboarding/offboardingSlice';
import { submitOffboardingReasons } from '../serverActions';
import { OffboardingStepContainer } from './OffboardingStepContainer';
import { useCancelOffboardingModal } from './useCancelOffboardingModal';

const MAX_REASON_LENGTH = 255;

export function OffboardingReasons() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { predefinedReasons, otherReason } = useTypedSelector((state) => state.offboarding);
  const { keepButton, cancelModal, isStepLoading } = useCancelOffboardingModal();

  const names = safeGetObjectKeys(predefinedReasons);
  const predefinedReason = emptyStringAsNull(names.filter((name) => predefinedReasons[name]).join());
  const customReason = emptyStringAsNull(otherReason);
  const isForeign = hasNonEnglishCharacters(otherReason ?? '');

  return (
    <OffboardingStepContainer
      subtitle={t('offboarding.reasons.title')}
      description={t('offboarding.reasons.description')}
      keyboardShouldPersistTaps="handled"
      primaryBtn={{
        label: t('common.cta.continue'),
        isDisabled: isForeign || !(predefinedReason || customReason),
        isLoading: isStepLoading,
        onPress: () => dispatch(submitOffboardingReasons({ predefinedReason, customReason })),
      }}
      tertiaryBtn={keepButton}
    >
      <View>
        {names.map((name) => (
          <Fragment key={name}>
            <Checkbox
              text={t(`offboarding.reasons.${name}`)}
              checked={predefinedReasons[name]}
              onChange={(isTicked) => dispatch(setPredefinedReasons({ ...predefinedReasons, [name]: isTicked }))}
              containerStyle={styles.reason}
            />
            <Divider />
          </Fragment>
        ))}
      </View>
      <FieldGroup>
        <TextInput
          multiline
          title={t('offboarding.reasons.other')}
          value={otherReason ?? ''}
          maxLength={MAX_REASON_LENGTH}
          onChangeText={(text) => dispatch(setOtherReason(text))}
          errorMessage={isForeign ? t('common.errors.nonEnglishCharacter') : undefined}
        />
      </FieldGroup>
      <PageNote isVisible description={t('offboarding.reasons.note')} />
      {cancelModal}
    </OffboardingStepContainer>
  );
}

const styles = StyleSheet.create({ reason: { paddingVertical: Spacings.SM, paddingHorizontal: 0 } });
