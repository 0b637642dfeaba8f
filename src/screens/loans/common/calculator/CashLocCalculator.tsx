import './texts';
import '../texts';
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { Slider } from '#/components/slider/Slider';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { BORROW_AMOUNT_OFFSET } from '#/screens/credit/lendingConstants';
import { LoanType } from '#/store/cashLoan/loanTypes';
import { CashLocContext } from '../application/CashLocContext';
import type { LoanSetup } from '../application/useLoanSetup';
import { CreditBoostLink } from '../boost/CreditBoostLink';
import { takesBoost } from '../boost/creditBoostRules';
import { LoanPill } from '../LoanPill';
import { KeyFactsLink } from '../legal/KeyFactsLink';
import { inWholeHkd } from '../loanAmounts';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { LoanPromotionBanner } from '../promotion/LoanPromotionBanner';
import { useCashReward } from '../promotion/useCashReward';
import { useLocMontlyPaymentInfoDrawer } from '../useLocMontlyPaymentInfoDrawer';
import { type IllustrationCell, LoanIllustrationAnimated } from './LoanIllustrationAnimated';
import { ScrollIndicator } from './ScrollIndicator';
import { TenorSelection } from './TenorSelection';
import { useDisplayEnableTenorBoxModal } from './useDisplayEnableTenorBoxModal';
import { useLoanCalculator } from './useLoanCalculator';
import { CTA_OFFSET, useScrollIndicator } from './useScrollIndicator';

export type PricedLoan = { amount: number; pricing: LoanPricingFragment };

type Props = {
  setup: LoanSetup;
  initial?: { amount: number; tenor: number };
  /** More rows of the price, such as the parts of a top-up. */
  getExtraCells?: (amount: number | undefined) => readonly IllustrationCell[];
  onNextPress: (loan: PricedLoan) => void;
};

export function showInstalments(loanType: LoanType, { amount, pricing }: PricedLoan, holidayMonths?: number) {
  const { tenor, apr, interestRate, initialFee } = pricing;
  const params = { loanType, principal: amount, tenor, apr, interestRate, oneTimeFee: initialFee, holidayMonths };
  NavigationService.navigateWithParams(Routes.LoanOnCardFetchInstalmentBreakdownScreen, params);
}

export function CashLocCalculator({ setup, initial, getExtraCells, onNextPress }: Props) {
  const t = useTranslation();
  const { loanType, range, loanAmounts, boost } = setup;
  const calculator = useLoanCalculator(setup, initial);
  const { amount, pricing, setAmount, setTenor } = calculator;
  const reward = useCashReward(pricing, use(CashLocContext).cashLoanPromotionData ?? undefined);
  const monthlyInfo = useLocMontlyPaymentInfoDrawer();
  const content = useComponentLayout();
  const { scrollViewRef, ...indicator } = useScrollIndicator(content.height, CTA_OFFSET);
  const { enableTenorBoxModal, showEnableTenorBoxModal } = useDisplayEnableTenorBoxModal({
    loanType,
    onConfirmChangeAmountWithTenor(entry) {
      setAmount(entry.maxLoanAmountCanBorrow);
      setTenor(entry.tenor);
    },
  });

  function offerSmallerAmount(tenor: number) {
    const entry = loanAmounts.find((limit) => limit.tenor === tenor);
    if (entry && entry.maxLoanAmountCanBorrow >= range.min) showEnableTenorBoxModal(entry);
  }

  const priced = amount && pricing ? { amount, pricing } : undefined;
  const amountLabel = t(`loanOnCard.${loanType === LoanType.TOP_UP ? 'topup' : 'cashloc'}.calculator.amount`);
  const rangeText = t('loanOnCard.cashloc.calculator.range', {
    min: inWholeHkd(range.min),
    max: inWholeHkd(range.max),
  });
  const tooHighText = calculator.isAffordable ? undefined : t('loanOnCard.cashloc.calculator.unaffordable');
  const errorMessage = calculator.isOutOfRange ? rangeText : tooHighText;

  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          onScroll={indicator.hideScrollIndicator}
          scrollEventThrottle={100}
        >
          <View style={styles.content} onLayout={content.onLayout}>
            <View style={styles.block}>
              <HeadlineAmountInput
                label={amountLabel}
                currency={CurrencyCode.HKD}
                value={amount}
                onChange={setAmount}
                errorMessage={errorMessage}
              />
              <Slider
                aria-label={t('loanOnCard.loanAmount')}
                minValue={range.min}
                maxValue={range.max}
                stepSize={BORROW_AMOUNT_OFFSET}
                value={amount ?? range.min}
                getLabel={inWholeHkd}
                onValueChange={setAmount}
              />
              <CreditBoostLink figures={boost} isTaken={takesBoost(boost, pricing?.totalRepaymentAmount ?? 0)} />
            </View>
            <TenorSelection
              {...calculator}
              minTenor={calculator.shortest}
              maxTenor={range.maxTenor}
              onToggleBoxes={calculator.toggleBoxes}
              onChange={setTenor}
              onPressUnavailable={offerSmallerAmount}
            />
            <View style={styles.block}>
              {calculator.hasPricingError && (
                <InsightsBox
                  isVisible
                  type="red"
                  hasPointer={false}
                  description={t('loanOnCard.cashloc.calculator.priceError')}
                  primaryBtn={{ label: t('common.tryAgain'), onPress: calculator.refetch }}
                />
              )}
              {!calculator.hasPricingError && !errorMessage && (
                <LoanIllustrationAnimated
                  principal={amount}
                  pricing={pricing}
                  extraCells={getExtraCells?.(amount)}
                  onPressMonthlyInstalment={monthlyInfo.drawerManager.show}
                />
              )}
              {reward.promotion.hasPromotion && priced && (
                <LoanPromotionBanner title={reward.promotion.bannerTitle} onPress={reward.showDrawer} />
              )}
              <View style={styles.links}>
                {priced && (
                  <LoanPill
                    text={t('loanOnCard.cashloc.calculator.schedule')}
                    onPress={() => showInstalments(loanType, priced)}
                  />
                )}
                <KeyFactsLink loanType={loanType} />
              </View>
            </View>
          </View>
        </ScrollView>
        {content.height > 0 && indicator.scrollIndicatorVisibility && (
          <ScrollIndicator onPress={indicator.onScrollIndicatorPress} />
        )}
      </View>
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{ label: t('common.next'), isDisabled: !priced, onPress: () => priced && onNextPress(priced) }}
      />
      {enableTenorBoxModal}
      {reward.drawer}
      {monthlyInfo.drawerComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Spacings.M, paddingTop: Spacings.M, paddingBottom: Spacings.M },
  block: { gap: Spacings.XS, paddingHorizontal: Spacings.L },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S, marginTop: Spacings.SM },
  footer: { position: 'relative' },
});
