/*
 * Takes the customer through buying a virtual asset, as a single order or as a recurring plan, and
 * also serves to edit an existing plan. The outer screen loads the market data and, when editing,
 * the stored rule. The inner form then chains its hooks: the state from usePurchaseForm feeds both
 * the rule checks and the submission. Review comes first, and the confirmation sheet holds the
 * handler that confirms.
 */
import './texts';
import '../confirmation/texts';
import '#/domain/investments/orders/orderTexts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { getEarlierOrderWording } from '../../common/placedOrder';
import { useInvestmentRuleQuery } from '../../common/rules/investmentRules.generated';
import { ExistingRecurringRuleInsight } from '../../plans/controls/ExistingRecurringRuleInsight';
import { FrequencyPickerDrawer } from '../../plans/controls/FrequencyPickerDrawer';
import { ConfirmationSheet } from '../confirmation/ConfirmationSheet';
import { ExposureLimitHint, ExposureLimitStrip } from '../limit/ExposureLimitStrip';
import { BalanceInsight } from './BalanceInsight';
import { DEFAULT_DENOMINATION } from './constants';
import { EnteredAmount } from './EnteredAmount';
import { NavBar } from './NavBar';
import { OrderFormLoader } from './OrderFormLoader';
import { OrderSizeFields } from './OrderSizeFields';
import { OrderTypeFields } from './OrderTypeFields';
import { RecurringOrderContent } from './RecurringOrderContent';
import { type PurchaseStart, usePurchaseForm } from './usePurchaseForm';
import { usePurchaseRules } from './usePurchaseRules';
import { usePurchaseSubmission } from './usePurchaseSubmission';
import type { OrderFormProps } from './useVirtualAssetOrder';

export function InvestmentsVABuyScreen({ route }: ScreenProps<'InvestmentsVABuyScreen'>) {
  // Whatever the route carries besides the symbol and the edit parameters passes to the form
  // untouched. For a new purchase opened is undefined.
  const { symbol, recurringEditModeParams: opened, ...start } = route.params;
  // Skipped unless a plan was opened, so the fallback id only satisfies the variable's type and is
  // not requested.
  const { data } = useInvestmentRuleQuery({ variables: { id: opened?.ruleId ?? '' }, skip: !opened });
  // Both stay undefined until the rule has loaded. The loaded values replace the route's only as a
  // pair: if either is missing, the plan is used as it was opened. For example, a plan opened at
  // 50 whose rule now says 80 is passed on as 80 once the query answers, and as 50 before that.
  const { amount, daysOfMonth } = data?.investmentRule ?? {};
  // It may be changed elsewhere while its form is open.
  const editedPlan = opened && amount && daysOfMonth ? { ...opened, amount, daysOfMonth } : opened;
  // BuyForm mounts only when the loader has the asset, a quote and the rules, so its hooks can
  // count on all three. The edited plan is not waited for and may still change after mounting.
  return (
    <OrderFormLoader symbol={symbol}>
      {(form) => <BuyForm {...form} {...start} recurringEditModeParams={editedPlan} />}
    </OrderFormLoader>
  );
}

function BuyForm(props: OrderFormProps & PurchaseStart) {
  const { lastTradePrice, rules } = props;
  const { baseAsset } = props.asset;
  const t = useTranslation();
  // Has to come before the next two hooks, because both take its result as their input.
  const form = usePurchaseForm(props);
  const { order, amount, isPlan, picker } = form;
  // The other plan only feeds the insight near the bottom of the form. The rest of the result
  // decides whether review is allowed and supplies the minimum, the buying power and the messages.
  const { otherPlan, ...verdict } = usePurchaseRules(form, rules);
  const { sheet, submission, ...review } = usePurchaseSubmission(form);
  // Edit mode hides the recurring toggle and makes the bar show the edit title instead of the buy
  // title.
  const isEditMode = form.editedPlan !== undefined;

  // A plan is sized in dollars alone and has no order type, so isPlan removes the order type
  // fields and the unit toggle, and the wording for an earlier order is left out too. Review needs
  // both the rule verdict and the submission hook to agree. The sheet stays hidden while
  // submission.page is set, even if its own flag is still on.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<EnteredAmount entered={order.entered} asset={baseAsset} />}
      wording={isPlan ? undefined : getEarlierOrderWording(t)}
    >
      <NavBar baseAsset={baseAsset} direction={OrderDirection.Buy} isEditMode={isEditMode} />
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        topContent={<ExposureLimitStrip amount={amount} />}
        primaryBtn={{
          label: t('investments.va.order.review'),
          isDisabled: !verdict.isAllowed || !review.isReady,
          isLoading: order.isPreviewing,
          onPress: () => void review.review(),
        }}
      >
        <BalanceInsight
          rows={[
            {
              label: t('investments.va.order.price'),
              value: amountWithCurrency(
                lastTradePrice,
                DEFAULT_DENOMINATION,
                getNonStockPriceSupportedDecimalPlaces(lastTradePrice),
              ),
            },
            { label: t('investments.va.order.buyingPower'), value: verdict.buyingPowerFormatted },
          ]}
        />
        <Pill
          type={PillType.FREQUENCY}
          text={t('investments.va.order.minimum', {
            amount: amountWithCurrency(verdict.minimumAmount, DEFAULT_DENOMINATION, 0),
          })}
          containerStyle={{ alignSelf: 'center', marginBottom: 12 }}
        />
        <OrderSizeFields
          mode={order.mode}
          size={order.size}
          rules={rules}
          asset={baseAsset}
          isFiatOnly={isPlan}
          errorMessage={
            verdict.isCashTooLow
              ? t('investments.va.buy.input.error.insufficientCash', { amount: verdict.buyingPowerFormatted })
              : undefined
          }
          rangeMessage={verdict.rangeMessage}
        />
        <ExposureLimitHint amount={amount} />
        {!isPlan && <OrderTypeFields selector={order.selector} price={lastTradePrice} />}
        <RecurringOrderContent
          isRecurring={form.isRecurring}
          isToggleHidden={isEditMode}
          onToggle={form.toggleRecurring}
          isRecurringOrderActive={isPlan}
          recurringOrderRunDayLabel={picker.recurringOrderRunDayLabel}
          onDateSelectionIconPress={picker.onDateSelectionIconPress}
        />
        {otherPlan && (
          <View style={styles.otherPlan}>
            <ExistingRecurringRuleInsight isVisible ruleId={otherPlan.id} />
          </View>
        )}
      </UserInputTemplate>
      <FrequencyPickerDrawer
        {...picker}
        title={t('investments.order.frequency.modal.title')}
        footerDescription={t('investments.order.frequency.modal.footerDescription')}
      />
      <ConfirmationSheet
        isVisible={sheet.isVisible && !submission.page}
        isSubmitting={submission.isSubmitting}
        details={review.details}
        isIncomplete={!review.isComplete}
        isRecurringOrder={isPlan}
        isLimitOrder={order.isLimit}
        onClose={sheet.hide}
        onConfirm={review.confirm}
      />
      {review.errorAlert}
    </SubmissionFrame>
  );
}

/**
 * The same side margin that the size and order type fields set for themselves, so the insight
 * lines up with them.
 */
const styles = StyleSheet.create({ otherPlan: { marginHorizontal: Spacings.L } });
