import './texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { useLastShown } from '#/designKit/modal/useLastShown';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { Spacings } from '#/designKit/theme/Spacings';

type Choice = { value: boolean | undefined; onSelect: (answer: boolean) => void };

function AdditionalQuestionOptions({ value, onSelect }: Choice) {
  const t = useTranslation();

  return (
    <View style={styles.options}>
      <Checkbox circular text={t('common.cta.yes')} checked={value === true} onChange={() => onSelect(true)} />
      <Checkbox circular text={t('common.cta.no')} checked={value === false} onChange={() => onSelect(false)} />
    </View>
  );
}

type QuestionProps = Choice & {
  isVisible: boolean;
  additionalQuestion: { key: string } | undefined;
  onConfirm: () => void;
  onCancel: () => void;
};

export function AdditionalQuestionPopupAlert({
  isVisible,
  additionalQuestion,
  onConfirm,
  onCancel,
  ...choice
}: QuestionProps) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const key = useLastShown(isVisible, additionalQuestion?.key) ?? '';

  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('onboarding.additionalQuestions.title')}
      description={translate(`onboarding.additionalQuestions.${key}`, { fallback: key })}
      centerComponent={<AdditionalQuestionOptions {...choice} />}
      primaryButton={{
        label: t('common.cta.confirm'),
        testID: 'AdditionalQuestionPopupAlert_CtaBtn',
        isDisabled: choice.value === undefined,
        onPress: onConfirm,
      }}
      onCancel={onCancel}
    />
  );
}

export function OnlyHKLocationPopupAlert({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const t = useTranslation();

  return (
    <PopupAlert
      isVisible={isVisible}
      title={t('onboarding.onlyHK.alert.title')}
      description={t('onboarding.onlyHK.alert.description')}
      primaryButton={{ label: t('common.cta.close'), onPress: onClose }}
      onCancel={onClose}
    />
  );
}

const styles = StyleSheet.create({ options: { alignSelf: 'stretch', gap: Spacings.M, paddingVertical: Spacings.M } });
