/*
 * Lays out the question about monthly income, with a numeric field and a hint below it. It keeps
 * no state: the caller owns the figure and the button, and hears of changes through
 * `onValueChange`.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { NumericInput } from '#/designKit/numericInput/NumericInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { FullScreenWrapper } from '../../profile/inputs/FullScreenWrapper';

type Props = {
  primaryBtnProps: ButtonRecord;
  monthlyIncome?: number;
  /**
   * Only fills the placeholder. The amount is neither converted nor formatted by it.
   */
  currency: string;
  /**
   * Undefined stands for no figure and must not be taken for 0. The income update screen stores it
   * as null, to tell an emptied field from an untouched one.
   */
  onValueChange: (income: number | undefined) => void;
};

export function MonthlyIncomeQuestionView({ primaryBtnProps, monthlyIncome, currency, onValueChange }: Props) {
  const t = useTranslation();
  return (
    <FullScreenWrapper
      isFullScreen
      useDefaultVerticalPadding
      subtitle={t('investments.va.onboard.monthlyIncome.subtitle')}
      subtitleFontType="H3LightGrey700"
      primaryBtn={primaryBtnProps}
    >
      <View style={styles.body}>
        <NumericInput
          placeholder={t('investments.va.onboard.monthlyIncome.input.label', { currency })}
          value={monthlyIncome}
          onChangeValue={onValueChange}
          decimalPlace={0}
        />
        <InsightsBox isVisible type="blue" description={t('investments.va.onboard.monthlyIncome.insight')} />
      </View>
    </FullScreenWrapper>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.S, marginHorizontal: Spacings.L } });
