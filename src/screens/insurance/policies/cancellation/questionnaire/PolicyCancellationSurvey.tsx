import './texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import {
  type CancellationAnswer,
  formatAndValidateResponse,
  PLAIN,
  type Question,
  WITH_TEXT,
} from './formatAndValidateResponse';
import { PolicyCancellationQuestionList } from './PolicyCancellationQuestionList';

const GENERAL_REASONS = ['TOO_EXPENSIVE', 'BETTER_ALTERNATIVE', 'BAD_PRODUCT', 'NOT_NEEDED', 'OTHER'] as const;
const TRAVEL_REASONS = [
  'ANNUAL_TRAVEL_NOT_NEEDED',
  'ANNUAL_TRAVEL_DUPLICATE_COVERAGE',
  'ANNUAL_TRAVEL_RELOCATION',
  'ANNUAL_TRAVEL_PURCHASED_BY_MISTAKE',
  'ANNUAL_TRAVEL_OTHER',
] as const;

type Props = {
  product: InsuranceProduct;
  onPressConfirm: (answer: CancellationAnswer) => void;
  onNavigateBack: () => void;
};

export function PolicyCancellationSurvey({ product, onPressConfirm, onNavigateBack }: Props) {
  const t = useTranslation();
  const [selected, setSelected] = useState<string>();
  const [freeText, setFreeText] = useState('');
  useBackHandler({ backHandler: onNavigateBack });

  const questions = (product === InsuranceProduct.TRAVEL ? TRAVEL_REASONS : GENERAL_REASONS).map((value): Question => {
    const choice = {
      value,
      description: t(`insurance.cancellationSurvey.${value}`),
      isSelected: value === selected,
      onPress: () => setSelected(value),
    };
    if (!value.endsWith('OTHER')) return { ...choice, discriminator: PLAIN };
    const freeTextPlaceholder = t('insurance.cancellationSurvey.placeholder');
    return { ...choice, discriminator: WITH_TEXT, freeText, onFreeTextChange: setFreeText, freeTextPlaceholder };
  });
  const { isValid, answer } = formatAndValidateResponse(questions);

  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={{ icon: 'close', onPress: onNavigateBack }} />
      <UserInputTemplate
        useDefaultVerticalPadding={false}
        title={t('insurance.cancellationSurvey.title')}
        description={t('insurance.cancellationSurvey.description')}
        primaryBtn={{
          label: t('common.cta.continue'),
          isDisabled: !isValid,
          onPress: () => answer && onPressConfirm(answer),
        }}
        tertiaryBtn={{ label: t('insurance.cancelPolicy.keep'), onPress: onNavigateBack }}
      >
        <View style={styles.reasons}>
          <PolicyCancellationQuestionList aria-label={t('insurance.cancellationSurvey.title')} questions={questions} />
        </View>
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  reasons: { padding: Spacings.L },
});
