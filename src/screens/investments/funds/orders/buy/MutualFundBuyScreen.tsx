/*
 * Puts together the purchase of a fund, from typing the amount to the answer of the bank. Nearly
 * all state lives in useFundBuyForm; the screen turns it into texts and hands its callbacks to the
 * controls. A review opens the confirmation modal, confirming starts the submission, and
 * SubmissionFrame around everything receives that submission to present its progress. Single
 * orders and monthly plans share the screen, with isRecurring choosing the wording and the parts
 * that appear.
 */
import '../../../plans/controls/texts';
import '#/domain/investments/orders/orderTexts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { mapCurrencyToInvestmentCurrency, mapTradingCurrencyToCountry } from '#/domain/investments/instruments/markets';
import { FrequencyPickerDrawer } from '../../../plans/controls/FrequencyPickerDrawer';
import { InvestmentRecurringKeyboardToolbarFooterWrapper } from '../../../plans/controls/InvestmentRecurringKeyboardToolbarFooterWrapper';
import { useOrderConfirmationDateItems } from '../../common/schedule';
import { FundTradeScreenTemplate } from '../FundTradeScreenTemplate';
import { TradeInstructionType, TradeInstructionTypeToggle } from '../TradeInstructionTypeToggle';
import { useFundTradeTexts } from '../useFundTradeTexts';
import { BuyingPowerRow, CashBalanceDrawer, MutualFundAmountShortfallInsightBox } from './CashBalance';
import { FundRecurringOrderFooterView, InvestmentRuleEditDisclaimer } from './FundRecurringOrderFooterView';
import { PurchaseConfirmation } from './PurchaseConfirmation';
import { useFundBuyForm } from './useFundBuyForm';

export function MutualFundBuyScreen({ route }: ScreenProps<'MutualFundBuy'>) {
  const { productDetails, currentNav } = route.params;
  const { currency } = productDetails;
  const t = useTranslation();
  const texts = useFundTradeTexts(route.params);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // The route parameters are spread into the form, so product and price reach it unchanged. A
  // refusal comes back as an error code, which the alert translates; the alert's element must stay
  // in the tree below for it to appear.
  const form = useFundBuyForm({
    ...route.params,
    texts,
    onRefused: (errorCodeToTranslate) => openErrorAlert({ errorCodeToTranslate }),
  });
  const { isRecurring, isChange, rule, picker, amount, field, cash, balance, preview, review, submission } = form;
  // A plan passes null, because the schedule in the preview is that of a single order. The
  // confirmation states the plan's run day in a row of its own instead.
  const dateItems = useOrderConfirmationDateItems(isRecurring ? null : preview.orderSchedule);
  const { customer } = useDepositAccounts();
  // The toolbar's height is measured on layout and handed back to the footer wrapper.
  const toolbar = useComponentLayout();
  const cashDrawer = useIsVisible();

  // The switch in the page and the one in the keyboard toolbar speak in booleans, the tabs in
  // instruction types. This brings them to one handler, so the three controls cannot drift apart.
  const onTogglePlan = (isPlan: boolean) =>
    form.onSelectOrderFrequency(isPlan ? TradeInstructionType.Recurring : TradeInstructionType.OneTime);

  // These returns come after the last hook, since React needs the same hooks on each render.
  // Loading is tested first: data is still missing then, and the error screen would flash up.
  if (cash.isLoading) return <FullscreenLoadingWheel />;
  if (!cash.data) return <FullscreenError withNavbar refetch={cash.refetch} />;

  const money = (value: number | undefined) => amountWithCurrency(value, currency);
  // The keys are the error types that the field can report, so the error picks both its text and
  // the limit to quote. With a minimum of 100, an entry of 50 yields UnderMinAmount and a message
  // that names 100. Adding an error type means adding a key here.
  const limits = {
    UnderMinAmount: money(productDetails.minimumAmount),
    OverMaxAmount: money(productDetails.maximumAmount),
  };
  // A breached limit goes before a lack of cash, as one message fits under the input: an amount
  // over the maximum that also exceeds the cash is reported as over the maximum.
  const errorMessage = field.errorType
    ? t(`mutualFunds.order.buy.amount.${field.errorType}`, { amount: limits[field.errorType] })
    : form.isAboveCash
      ? t('mutualFunds.order.buy.amount.aboveCash', { amount: money(balance?.buyingPower) })
      : undefined;

  // The shortfall box is for single orders only. Its buying power falls back to 0 when the balance
  // is missing, so the box treats that as no cash rather than hiding. The drawer gets the
  // undefined balance as it is and leaves out its rows. The confirmation gives way as soon as the
  // submission has a page to show, and cannot be closed while an order is being sent, so the
  // customer does not return to the form with the outcome still open.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={NavigationService.goBack}
      headline={<Amount fontSize="l" amount={amount} currencyLabel={currency} />}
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
          isDisabled: !form.canReview,
          isLoading: preview.isOrderPreviewLoading,
          onPress: form.onReview,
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
        <TradeInstructionTypeToggle selectedTab={form.selectedTab} onChange={form.onSelectOrderFrequency} />
        {isChange && <InvestmentRuleEditDisclaimer />}
        {isRecurring && rule.hasError && <ErrorBlock imageSize="MODULE" onRetryPress={rule.refetch} />}
        <HeadlineAmountInput
          label={t(isRecurring ? 'mutualFunds.order.buy.amount.monthly' : 'mutualFunds.order.buy.amount')}
          currency={currency}
          value={amount}
          onChange={form.setAmount}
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
        product={form.product}
        fundName={texts.fundName}
        shareClass={texts.shareClass}
        amount={amount}
        nav={currentNav?.nav}
        isRecurring={isRecurring}
        isChange={isChange}
        runDay={picker.recurringOrderRunDayLabel}
        dateItems={dateItems}
        isConfirming={submission.isSubmitting}
        onConfirm={form.onConfirm}
        closeModal={() => !submission.isSubmitting && review.hide()}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

// The box keeps the margins of a page.
const styles = StyleSheet.create({ shortfall: { marginHorizontal: -Spacings.L } });
