/*
 * Renders the form for buying a mutual fund, once or as a monthly plan, and leads the customer
 * from an amount to a submitted order. The selected tab steers most of it: which amount is shown,
 * whether cash limits the order, whether order dates are looked up and how the purchase is
 * submitted. The review button runs the preview hook, which checks the amount and reads the
 * schedule, and then opens the confirmation. Confirming passes the order to the purchase hook,
 * whose submission drives the surrounding frame.
 */
import '#/screens/investments/plans/controls/texts';
import '#/screens/investments/common/orderTexts';
import '../texts';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { InvestmentRuleProductType, MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDepositAccounts } from '#/screens/accounts/data/useDepositAccounts';
import { MutualFundOrderInstruction } from '#/screens/activity/orders/MutualFundOrderInstruction';
import { useInvestmentBalances } from '#/screens/investments/account/useInvestmentBalances';
import { mapCurrencyToInvestmentCurrency, mapTradingCurrencyToCountry } from '#/screens/investments/common/markets';
import { FrequencyPickerDrawer } from '#/screens/investments/plans/controls/FrequencyPickerDrawer';
import { InvestmentRecurringKeyboardToolbarFooterWrapper } from '#/screens/investments/plans/controls/InvestmentRecurringKeyboardToolbarFooterWrapper';
import { useInvestmentFrequencyPicker } from '#/screens/investments/plans/controls/useInvestmentFrequencyPicker';
import { useOrderConfirmationDateItems } from '#/screens/mutualFunds/common/schedule';
import { FundTradeScreenTemplate } from '../FundTradeScreenTemplate';
import { FundSubscriptionEvents, fundSubscriptionTaggings } from '../fundSubscriptionTaggings';
import {
  TradeInstructionType,
  TradeInstructionTypeToggle,
  useTradeInstructionTypeToggle,
} from '../TradeInstructionTypeToggle';
import { useFundOrderPreview } from '../useFundOrderPreview';
import { useFundTradeTexts } from '../useFundTradeTexts';
import { useTradeInputField } from '../useTradeInputField';
import { findAmountError } from './amountRules';
import { BuyingPowerRow, CashBalanceDrawer, MutualFundAmountShortfallInsightBox } from './CashBalance';
import { FundRecurringOrderFooterView, InvestmentRuleEditDisclaimer } from './FundRecurringOrderFooterView';
import { PurchaseConfirmation } from './PurchaseConfirmation';
import { useFundPurchase } from './useFundPurchase';
import { useInvestmentRuleEditing } from './useInvestmentRulePreview';

export function MutualFundBuyScreen({ route }: ScreenProps<'MutualFundBuy'>) {
  const { productDetails, currentNav, isRecurring: startsRecurring } = route.params;
  const { isin, currency } = productDetails;
  const t = useTranslation();
  const texts = useFundTradeTexts(route.params);
  const { errorAlert, openErrorAlert } = useErrorAlert();

  // The route only picks the starting tab. From then on the tab state decides, which is why the
  // route's flag goes by another name and isRecurring is derived from the tab.
  const { selectedTab, onChange } = useTradeInstructionTypeToggle(
    startsRecurring ? TradeInstructionType.Recurring : TradeInstructionType.OneTime,
  );
  const isRecurring = selectedTab === TradeInstructionType.Recurring;
  const instruction = isRecurring ? MutualFundOrderInstruction.RecurringBuy : MutualFundOrderInstruction.Buy;

  // An existing plan feeds several places below: the default days of the picker, the prefilled
  // amount, the id passed to the purchase and the wording for a change.
  const rule = useInvestmentRuleEditing(isRecurring, InvestmentRuleProductType.FundExclusive, isin);
  const picker = useInvestmentFrequencyPicker({ defaultDays: rule.defaultFrequencyPickerDays });
  // Holds one entry per tab, so 100 typed for a one-time order is still there after a visit to the
  // recurring tab.
  const [typed, setTyped] = useState<{ [Type in TradeInstructionType]?: number }>({});
  // Tests for the key and not for the value. Clearing the field stores undefined under the tab,
  // and the field stays empty; with a fallback on undefined, a prefilled 200 would come back as
  // soon as the customer deleted it.
  const amount = selectedTab in typed ? typed[selectedTab] : rule.preFilledAmount;

  // Cached balances can serve at once while the server is asked again, so the buying power may
  // change while the form is open.
  const cash = useQueryState(
    useInvestmentBalances({ fetchPolicy: 'cache-and-network' }),
    (data) => data.investmentBalance,
  );
  // Undefined when no entry has the fund's currency; the rows below then show 0.
  const balance = cash.data?.balances.find(({ balanceCurrency }) => balanceCurrency === currency);
  const { customer } = useDepositAccounts();
  const toolbar = useComponentLayout();
  const cashDrawer = useIsVisible();
  const review = useIsVisible();

  // Shared by the input field and the review step, so both judge an amount by the same limits of
  // the product.
  const validate = (value: number | undefined) => findAmountError(value, productDetails);
  const field = useTradeInputField(amount, validate);
  // Cash limits one-time orders only. The comparison is strict: with a buying power of 500, an
  // amount of 500 passes and 501 does not. Being computed in each render, it follows a balance
  // that changes after the amount was typed.
  const isAboveCash = !isRecurring && amount !== undefined && balance !== undefined && amount > balance.buyingPower;
  // Without knowing whether there is a plan, a second one could be made.
  const isPlanUnknown = isRecurring && (rule.isLoading || rule.hasError);
  // Looks at the amount and the days together, since either can change a plan. While it is true
  // the review button stays disabled.
  const isUnchangedPlan = rule.checkIsRuleEditingDisabled(amount, picker.days);

  const preview = useFundOrderPreview({
    isin,
    orderSide: MutualFundOrderSide.Buy,
    skipOrderSchedule: isRecurring,
    // Runs at the start of a review, before the schedule is requested, so a refused amount costs
    // no request. Storing the error type also brings up the message at the field.
    validateBeforeSubmit() {
      const errorType = validate(amount);
      field.setErrorType(errorType);
      // An empty field is refused here whatever the amount check says about it. Cash is tested
      // separately because the amount check knows only the product.
      return amount !== undefined && !errorType && !isAboveCash;
    },
  });
  // The preview hook may still hold the schedule of an earlier one-time review after a switch to
  // the recurring tab. Passing null keeps those dates out of the confirmation of a plan.
  const dateItems = useOrderConfirmationDateItems(isRecurring ? null : preview.orderSchedule);

  const { submission, submit } = useFundPurchase({
    fund: { isin, currency, fundName: texts.fundName, shareClass: texts.shareClass },
    isRecurring,
    existingPlanId: rule.existingRule?.id,
    scheduleOf: preview.scheduleOf,
    // Closes the confirmation before the alert opens, so the customer returns to the form. The
    // typed amount lives in this component and is kept for another attempt.
    onRefused(errorCodeToTranslate) {
      review.hide();
      openErrorAlert({ errorCodeToTranslate });
    },
  });

  // Both the tab control and the switch in the keyboard toolbar end up here, so a change is
  // tracked alike from either one.
  function onSelectOrderFrequency(type: TradeInstructionType) {
    const chosen =
      type === TradeInstructionType.Recurring
        ? MutualFundOrderInstruction.RecurringBuy
        : MutualFundOrderInstruction.Buy;
    // Choosing the tab that is already selected is no change and sends no event, though it is
    // still passed on to onChange.
    if (chosen !== instruction) {
      Tagger.track(fundSubscriptionTaggings[FundSubscriptionEvents.SELECT_ORDER_FREQUENCY], {
        [EventTaggingAttributeName.Isin]: isin,
        [EventTaggingAttributeName.OrderType]: chosen,
      });
    }
    onChange(type);
  }

  const onTogglePlan = (isPlan: boolean) =>
    onSelectOrderFrequency(isPlan ? TradeInstructionType.Recurring : TradeInstructionType.OneTime);

  // The confirmation opens only if the preview answers true; otherwise the form stays. A schedule
  // that could not be read still counts as true, so an order can be reviewed without its dates.
  async function onReview() {
    Keyboard.dismiss();
    if (await preview.onPreviewOrder()) review.show();
  }

  // The account id comes with the balances. Without it, or without an amount, nothing is
  // submitted. The days are handed over for one-time orders too, as the purchase hook learns the
  // kind of order from isRecurring.
  function onConfirm() {
    const tmAccountId = cash.data?.tmAccountId;
    if (amount !== undefined && tmAccountId) submit({ amount, tmAccountId, daysOfMonth: picker.days });
  }

  // Hooks have to stay above these returns: a hook placed below would be skipped while loading,
  // and React needs the same hooks in every render.
  if (cash.isLoading) return <FullscreenLoadingWheel />;
  if (!cash.data) return <FullscreenError withNavbar refetch={cash.refetch} />;

  const money = (value: number | undefined) => amountWithCurrency(value, currency);
  // The keys have to match the error types, because one error type selects both the limit here and
  // the ending of the text key below. With a minimum of 100, UnderMinAmount picks its own text and
  // fills in 100 with the currency.
  const limits = {
    UnderMinAmount: money(productDetails.minimumAmount),
    OverMaxAmount: money(productDetails.maximumAmount),
  };
  // A product limit takes precedence over cash: an amount above both the maximum and the buying
  // power shows the message about the maximum.
  const errorMessage = field.errorType
    ? t(`mutualFunds.order.buy.amount.${field.errorType}`, { amount: limits[field.errorType] })
    : isAboveCash
      ? t('mutualFunds.order.buy.amount.aboveCash', { amount: money(balance?.buyingPower) })
      : undefined;
  // An existing plan matters on the recurring tab only; a one-time order for the same fund keeps
  // the normal wording.
  const isChange = isRecurring && rule.hasExistingRule;

  // Using the tab as the key mounts a new amount input for each tab, so nothing held inside the
  // input carries over. An amount of 0 disables the review button just as an empty field does. The
  // confirmation gives way as soon as the submission has a page of its own, and it cannot be
  // closed while an order is being submitted.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      wording={{
        processing: { title: t('mutualFunds.order.processing.title') },
        unanswered: { description: t('mutualFunds.order.unanswered.description') },
      }}
    >
      <FundTradeScreenTemplate
        title={t('mutualFunds.order.buy.title')}
        fundName={texts.fundName}
        subtitle={texts.subtitle}
        primaryBtn={{
          label: t(isChange ? 'mutualFunds.order.review.change' : 'mutualFunds.order.review'),
          isDisabled: !amount || isUnchangedPlan || isAboveCash || isPlanUnknown,
          isLoading: preview.isOrderPreviewLoading,
          onPress: onReview,
        }}
        renderFooterWrapper={({ renderDefaultFooter, footerHeight, onLayout }) => (
          <InvestmentRecurringKeyboardToolbarFooterWrapper
            hasToolbar
            toolbarHeight={toolbar.height}
            onToolbarLayout={toolbar.onLayout}
            childrenHeight={footerHeight}
            isRecurring={isRecurring}
            onToggle={onTogglePlan}
            title={t('investments.order.recurringOrderBanner.title')}
            description={t('investments.order.recurringOrderBanner.description')}
          >
            {renderDefaultFooter(onLayout)}
          </InvestmentRecurringKeyboardToolbarFooterWrapper>
        )}
      >
        <TradeInstructionTypeToggle selectedTab={selectedTab} onChange={onSelectOrderFrequency} />
        {isChange && <InvestmentRuleEditDisclaimer />}
        {isRecurring && rule.hasError && <ErrorBlock imageSize="MODULE" onRetryPress={rule.refetch} />}
        <HeadlineAmountInput
          key={selectedTab}
          label={t(isRecurring ? 'mutualFunds.order.buy.amount.monthly' : 'mutualFunds.order.buy.amount')}
          currency={currency}
          value={amount}
          onChange={(value) => setTyped({ ...typed, [selectedTab]: value })}
          onFocus={field.onFocus}
          onBlur={field.onBlur}
          helperText={t('mutualFunds.order.buy.amount.minimum', { amount: limits.UnderMinAmount })}
          errorMessage={errorMessage}
        />
        <BuyingPowerRow amount={money(balance?.buyingPower ?? 0)} onPressInfo={cashDrawer.show} />
        {!isRecurring && (
          <View style={styles.shortfall}>
            <MutualFundAmountShortfallInsightBox
              exchangeCountryCode={mapTradingCurrencyToCountry(mapCurrencyToInvestmentCurrency(currency))}
              tmAccountId={cash.data.tmAccountId}
              accounts={customer}
              buyingPower={balance?.buyingPower ?? 0}
              buyingPowerDisplayed={money(balance?.buyingPower ?? 0)}
              amount={amount}
              hasInputError={Boolean(errorMessage)}
            />
          </View>
        )}
        <FundRecurringOrderFooterView
          isRecurring={isRecurring}
          onToggle={onTogglePlan}
          isRecurringOrderActive={isRecurring}
          frequencyPickerProps={picker}
        />
      </FundTradeScreenTemplate>
      <FrequencyPickerDrawer
        {...picker}
        title={t('mutualFunds.order.plan.day.drawer')}
        footerDescription={t('mutualFunds.order.plan.day.footer')}
      />
      <CashBalanceDrawer
        isVisible={cashDrawer.isVisible}
        onDismiss={cashDrawer.hide}
        balance={balance}
        currency={currency}
      />
      <PurchaseConfirmation
        isVisible={review.isVisible && !submission.page}
        product={productDetails}
        fundName={texts.fundName}
        shareClass={texts.shareClass}
        amount={amount}
        nav={currentNav?.nav}
        isRecurring={isRecurring}
        isChange={isChange}
        runDay={picker.recurringOrderRunDayLabel}
        dateItems={dateItems}
        isConfirming={submission.isSubmitting}
        onConfirm={onConfirm}
        closeModal={() => !submission.isSubmitting && review.hide()}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

// The box keeps the margins of a page.
const styles = StyleSheet.create({ shortfall: { marginHorizontal: -Spacings.L } });
