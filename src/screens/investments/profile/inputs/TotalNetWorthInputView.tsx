/*
 * Asks for total net worth in a number field and can show the virtual-asset limit that the answer
 * leads to. The caller holds the value and gets each change straight from the field, including
 * undefined when it is emptied. Two checks run on the value: a missing answer disables the button,
 * while one below the monthly income brings up a message and nothing more.
 */
import { StyleSheet, View } from 'react-native';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useQuestionVersionedTranslation } from '../questions/useQuestionTitle';
import { ExposureLimitValue, type ExposureLimitValueProps } from './exposureLimit';
import { FullScreenWrapper } from './FullScreenWrapper';
import { LabelledLimit } from './LabelledLimit';
import type { NumberViewProps } from './QuestionViewProps';
import './texts';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';

/**
 * The largest amount the field is told to take, in whole dollars as decimalPlace is 0.
 */
const MOST = 9_999_999_999;

/**
 * onValueChange is replaced because the shared type takes numbers alone and could not report an
 * emptied field.
 */
type Props = Omit<NumberViewProps, 'onValueChange'> & {
  /** Nothing for an emptied field: 0 is an answer. */
  onValueChange: (value: number | undefined) => void;
  percentageInCrypto?: number;
  /** In Hong Kong dollars. */
  monthlyIncome?: number | null;
  /** Nobody can go on before the answer has been held against what is known. */
  isLoading?: boolean;
  /** The limit for virtual assets that the answer would lead to, where the customer has one. */
  exposureLimit?: ExposureLimitValueProps;
};

export function TotalNetWorthInputView({
  version,
  isFullScreen = true,
  value,
  shouldUseUpdateTitle,
  ctaButtonProps,
  onValueChange,
  monthlyIncome,
  isLoading,
  exposureLimit,
}: Props) {
  const t = useTranslation();
  const { title } = useQuestionVersionedTranslation(Q.TotalNetWorth, value, version, shouldUseUpdateTitle);
  // Tests the type and not the truth of the value, so 0 counts as answered while null and
  // undefined do not.
  const isAnswered = typeof value === 'number';
  // With an income of 20,000, an answer of 15,000 is too low and 20,000 is not. An income of null,
  // undefined or 0 gives nothing to compare with, so no message appears.
  const isTooLow = isAnswered && Boolean(monthlyIncome && value < monthlyIncome);

  // The button is busy if either the caller's props or isLoading says so. isTooLow is left out of
  // isDisabled on purpose of the message being a question: the customer can still go on with a low
  // amount.
  return (
    <FullScreenWrapper
      isFullScreen={isFullScreen}
      title={title}
      keyboardAwareScrollViewEnabled
      primaryBtn={
        ctaButtonProps && {
          ...ctaButtonProps,
          isDisabled: ctaButtonProps.isDisabled || !isAnswered,
          isLoading: ctaButtonProps.isLoading || isLoading,
        }
      }
    >
      <View style={styles.body}>
        <FieldGroup isInset>
          <KRVNumericInput
            value={value ?? undefined}
            onChangeNumber={onValueChange}
            title={t('investments.profile.input.netWorth.label')}
            helperText={t('investments.profile.input.netWorth.hint')}
            errorMessage={isTooLow ? t('investments.profile.input.netWorth.tooLow') : undefined}
            unit="HKD"
            decimalPlace={0}
            maxValue={MOST}
          />
        </FieldGroup>
        {exposureLimit && (
          <LabelledLimit>
            <ExposureLimitValue {...exposureLimit} />
          </LabelledLimit>
        )}
      </View>
    </FullScreenWrapper>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.L, marginTop: Spacings.M } });
