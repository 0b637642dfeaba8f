/*
 * Shows the amount, tenor and price of the loan applied for, with a link to change the terms. The
 * amount and tenor come in as props and are priced afresh by the calculator's own pricing hook.
 * Following the link copies them into the shared context and leads to the calculator, whether or
 * not that screen is still in the navigation history.
 */
import '../../common/review/texts';
import '../texts';
import { useNavigationState } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { PriceFailure } from '../../../common/calculator/priceParts';
import { FigureRow } from '../../common/FigureRow';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PricingRows } from '../../common/PricingRows';
import { useBalconLoanPricingUseCase } from '../calculator/calculatorUseCases';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { stepStyles } from '../frame/stepStyles';
import { useReplaceSteps } from '../frame/useReplaceSteps';

/**
 * The same route is looked for, popped to and put in as a replacement, so all three must agree.
 */
const CALCULATOR = Routes.BalconApplicationLoanCalculatorScreen;

export function AppliedLoanCard({ amount, tenor }: { amount: number; tenor: number }) {
  const t = useTranslation();
  const { setAmount, setTenor } = use(BalconApplicationDataContext);
  // No skip is needed here, unlike in the calculator, since both values are required props.
  const { data: pricing, isLoading, refetch } = useBalconLoanPricingUseCase({ amount, tenor });
  // The selector returns a plain boolean, so the card renders again only when the answer changes,
  // not on every navigation.
  const hasCalculator = useNavigationState(({ routes }) => routes.some(({ name }) => name === CALCULATOR));
  const replaceSteps = useReplaceSteps();

  // Popping keeps the calculator that is already in the stack and removes what lies above it.
  function change() {
    // The calculator reads its fields from the context, which may be empty or hold other values
    // than those on this card. Setting both first makes it open with the terms shown here.
    setAmount(amount);
    setTenor(tenor);
    // A resumed application has no calculator behind it. Its later steps must go too: new terms are checked anew.
    if (hasCalculator) NavigationService.popTo(CALCULATOR);
    else replaceSteps(CALCULATOR);
  }

  // The rows are drawn without figures while the price loads. The failure with its retry appears
  // only when there is neither a price nor a request under way, so a price already present stays
  // visible.
  return (
    <PersonalLoanCard containerStyle={stepStyles.rows}>
      <View style={styles.header}>
        <Text type="Label1LightGrey700">{t('personalLoan.figures.amount')}</Text>
        <TextLink type="Label1MediumBrand" text={t('personalLoan.balcon.application.edit')} onPress={change} />
      </View>
      <Text type="H2BoldBlack" hasTabularFigures>
        {inHkd(amount)}
      </Text>
      <Divider />
      <FigureRow label={t('personalLoan.figures.tenor')} value={t('personalLoan.figures.months', { tenor })} />
      {pricing || isLoading ? <PricingRows pricing={pricing} /> : <PriceFailure onRetry={refetch} />}
    </PersonalLoanCard>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', justifyContent: 'space-between' } });
