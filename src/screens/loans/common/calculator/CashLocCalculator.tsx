/*
 * Lets the customer choose an amount and a tenor for a cash loan or top-up and shows what the loan
 * would cost. The calculator hook holds the choice and fetches the price; the input, slider and
 * tenor selection all write back through its setters. Amount and price together form the priced
 * loan that the page button, reward banner and links depend on. A press on an unavailable tenor
 * can lead to a smaller amount that suits it.
 */
import './texts';
import '../texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { Slider } from '#/components/slider/Slider';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { BORROW_AMOUNT_OFFSET } from '#/domain/credit/lendingConstants';
import { takesBoost } from '#/domain/loans/boost/creditBoostRules';
import { LoanType } from '#/domain/loans/loanTypes';
import { CashLocContext } from '../application/CashLocContext';
import type { LoanSetup } from '../application/useLoanSetup';
import { CreditBoostLink } from '../boost/CreditBoostLink';
import { LoanPill } from '../LoanPill';
import { inWholeHkd } from '../loanAmounts';
import { LoanPromotionBanner } from '../promotion/LoanPromotionBanner';
import { useCashReward } from '../promotion/useCashReward';
import { CalculatorPage } from './CalculatorPage';
import { type IllustrationCell, LoanIllustrationAnimated } from './LoanIllustrationAnimated';
import type { PricedLoan } from './PricedLoan';
import { PriceFailure, PriceLinks } from './priceParts';
import { TenorSelection } from './TenorSelection';
import { useDisplayEnableTenorBoxModal } from './useDisplayEnableTenorBoxModal';
import { useLoanCalculator } from './useLoanCalculator';

type Props = {
  setup: LoanSetup;
  initial?: { amount: number; tenor: number };
  /** More rows of the price, such as the parts of a top-up. */
  getExtraCells?: (amount: number | undefined) => readonly IllustrationCell[];
  /**
   * The pill for changing debts appears only when this is given.
   */
  onChangeDebts?: () => void;
  onNextPress: (loan: PricedLoan) => void;
};

export function CashLocCalculator({ setup, initial, getExtraCells, onChangeDebts, onNextPress }: Props) {
  const t = useTranslation();
  const { loanType, range, loanAmounts, boost } = setup;
  const calculator = useLoanCalculator(setup, initial);
  const { amount, pricing, setAmount, setTenor } = calculator;
  // The promotion in the context may be null, which is turned into undefined for the hook. The
  // reward is worked out from the current price, so it follows the amount and tenor.
  const reward = useCashReward(pricing, use(CashLocContext).cashLoanPromotionData ?? undefined);
  const { enableTenorBoxModal, showEnableTenorBoxModal } = useDisplayEnableTenorBoxModal({
    loanType,
    // Both values are set from the same entry, because the tenor is offered only together with the
    // amount that fits it.
    onConfirmChangeAmountWithTenor(entry) {
      setAmount(entry.maxLoanAmountCanBorrow);
      setTenor(entry.tenor);
    },
  });

  // Looks up the largest amount for the pressed tenor and offers it only if it is a loan that can
  // be taken. With a minimum of 5,000, a limit of 8,000 opens the modal, while a limit of 3,000 or
  // a tenor without an entry does nothing.
  function offerSmallerAmount(tenor: number) {
    const entry = loanAmounts.find((limit) => limit.tenor === tenor);
    if (entry && entry.maxLoanAmountCanBorrow >= range.min) showEnableTenorBoxModal(entry);
  }

  // Empty and zero amounts both give undefined, as does a missing price, which keeps the button
  // disabled.
  const priced = amount && pricing ? { amount, pricing } : undefined;
  // The texts spell this key part topup, unlike the topUp used by the boost banner.
  const amountLabel = t(`loanOnCard.${loanType === LoanType.TOP_UP ? 'topup' : 'cashloc'}.calculator.amount`);
  const rangeText = t('loanOnCard.cashloc.calculator.range', {
    min: inWholeHkd(range.min),
    max: inWholeHkd(range.max),
  });
  const tooHighText = calculator.isAffordable ? undefined : t('loanOnCard.cashloc.calculator.unaffordable');
  // The range message wins when both apply, since an amount outside the range must be corrected
  // first. Either message also hides the cost illustration, but a failed price shows its retry
  // whether or not there is a message.
  const errorMessage = calculator.isOutOfRange ? rangeText : tooHighText;

  return (
    <CalculatorPage priced={priced} onNextPress={onNextPress}>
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
        {calculator.hasPricingError && <PriceFailure onRetry={calculator.refetch} />}
        {!calculator.hasPricingError && !errorMessage && (
          <LoanIllustrationAnimated
            loanType={loanType}
            principal={amount}
            pricing={pricing}
            extraCells={getExtraCells?.(amount)}
          />
        )}
        {reward.promotion.hasPromotion && priced && (
          <LoanPromotionBanner title={reward.promotion.bannerTitle} onPress={reward.showDrawer} />
        )}
        <PriceLinks loanType={loanType} priced={priced} />
        {onChangeDebts && <LoanPill text={t('loanOnCard.cashloc.calculator.changeDebts')} onPress={onChangeDebts} />}
      </View>
      {enableTenorBoxModal}
      {reward.drawer}
    </CalculatorPage>
  );
}

/**
 * The side padding belongs to each block and not to the page, so TenorSelection, which stands
 * outside the blocks, sets its own width.
 */
const styles = StyleSheet.create({
  block: { gap: Spacings.XS, paddingHorizontal: Spacings.L },
});
