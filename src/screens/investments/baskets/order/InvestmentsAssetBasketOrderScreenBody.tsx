/*
 * Runs the form for a basket order, new or changed. Amount, stocks and percentages live here as
 * state; frequency, checks, preview and placement come from hooks that are fed from it. Edits pass
 * through changeAmount and changeAssets, and the derived values follow on the next render. The
 * review button leads through the preview to the confirmation drawer, whose confirm places the
 * order. The outcome then closes the drawer and opens either the success screen or an alert.
 */
import '#/domain/investments/baskets/texts';
import '#/domain/investments/orders/orderTexts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { amountWithCurrency } from '#/components/numbers/money';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { US_RECURRING_PURCHASE_INTERVAL } from '#/domain/investments/orders/tradingConstants';
import { FrequencyPickerDrawer } from '../../plans/controls/FrequencyPickerDrawer';
import '../../stockOrders/plan/texts';
import type { BasketTemplateIdentifier } from '#/domain/investments/baskets/BasketTemplateIdentifier';
import {
  MIN_ORDER_AMOUNT_PER_ASSET,
  ORDER_AMOUNT_DECIMALS,
  ORDER_CURRENCY,
} from '#/domain/investments/baskets/constants';
import { useBasketName } from '#/domain/investments/baskets/useBasketDisplayName';
import { setStartsPlans } from '../../state/investmentsSlice';
import type { useInvestmentSettlementAccount } from '../../stockOrders/settlement/useInvestmentSettlementAccount';
import { AssetBasketAllocationInputList } from './AssetBasketAllocationInputList';
import { AssetBasketOrderFooterWrapper } from './AssetBasketOrderFooterWrapper';
import { AssetBasketRecurringOrderToggle } from './AssetBasketRecurringOrderToggle';
import {
  type AssetBasketAllocatedAsset,
  atLatestPrices,
  getAllocatedPercentage,
  splitAsInBasket,
  splitEqually,
  type TemplateHolding,
  useAllocatedAssetAmountCheck,
} from './allocations';
import { OrderConfirmationDrawer } from './OrderConfirmationDrawer';
import { useOrderFrequency } from './useOrderFrequency';
import { useOrderPlacement } from './useOrderPlacement';
import { useOrderPreview } from './useOrderPreview';

type Props = {
  template: BasketTemplateIdentifier;
  settlement: ReturnType<typeof useInvestmentSettlementAccount>;
  /**
   * Used for splitting as in the basket.
   */
  templateHoldings: readonly TemplateHolding[];
  /**
   * Has three uses: the starting list of a new order, the latest prices for the rows, and the list
   * that a reset brings back.
   */
  offeredAssets: readonly AssetBasketAllocatedAsset[];
  /** Reads cash and prices again. */
  refetch: () => Promise<unknown>;
  /** The plan that is being changed. */
  plan?: {
    id: string;
    amount: number;
    daysOfMonth: readonly number[];
    /**
     * Added to the balance when the available cash is worked out; null or missing counts as 0.
     */
    heldAmount?: number | null;
    /**
     * As the plan has them, without prices. They are what the new allocations are compared
     * against.
     */
    allocations: readonly { ric: string; percentage: number }[];
    /**
     * The plan's stocks in the form that the fields work with. They fill the list until the user
     * changes it.
     */
    assets: readonly AssetBasketAllocatedAsset[];
  };
};

export function InvestmentsAssetBasketOrderScreenBody({ template, settlement, refetch, plan, ...offer }: Props) {
  const { offeredAssets, templateHoldings } = offer;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // The presence of a plan is the only switch between the modes.
  const isEditMode = plan !== undefined;
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const refresh = usePullToRefresh([refetch]);
  const { basketDisplayName, isBasketNameValid } = useBasketName({
    templateName: template.name,
    source: template.source,
  });
  // What is left alone follows the plan.
  const [orderAmount = plan?.amount ?? 0, setOrderAmount] = useState<number>();
  // The state stays undefined until the first edit, and the default applies just as long, so a
  // refresh still shows through in an untouched list. After an edit the list is a copy with the
  // prices of that moment, which is why the rows below get it through atLatestPrices.
  const [assets = plan?.assets ?? offeredAssets, setAssets] = useState<readonly AssetBasketAllocatedAsset[]>();
  // Goes into the minimum check and is never set back to false while the form is mounted.
  const [hasUserInteracted, setHasUserInteracted] = useState(false);
  const order = useOrderFrequency(plan?.daysOfMonth);

  const allocatedPercentage = getAllocatedPercentage(assets);
  // Runs on the current list and amount. Its result marks single rows through assetsBelowMinimum
  // and blocks the review through hasAnyAssetBelowMinimum.
  const check = useAllocatedAssetAmountCheck({
    allocatedAssets: assets,
    totalOrderAmount: orderAmount,
    hasUserInteracted,
  });

  // May be missing; the review button is then disabled and confirm does nothing.
  const paidFromId = settlement.settlementAccountTmId;
  const isFromMainAccount = settlement.settlementAccountType === 'CASA';
  const mainAccount = settlement.depositAccountsData.customer?.mainAccount;
  // The main account can hold several currencies; only the balance in the order's currency counts.
  const mainBalance = mainAccount?.currencyBalances.find(
    ({ currencyCode }) => currencyCode === ORDER_CURRENCY,
  )?.balance;
  // A missing balance counts as 0. With a balance of 80 and 30 held by the plan, 110 is available:
  // a one-time order of 100 passes and one of 120 doesn't, while a recurring order of 120 isn't
  // limited. The sum uses Decimal, so 0.1 and 0.2 make exactly 0.3 before the comparison.
  const balance = (isFromMainAccount ? mainBalance : settlement.investmentBuyingPowerData.buyingPower) ?? 0;
  // An order that is changed gives back what it has set aside.
  const available = Decimal.add(balance, plan?.heldAmount ?? 0).toNumber();
  // A plan is paid on its days, so today's cash does not limit it.
  const isCashTooLow = !order.isRecurring && orderAmount > available;
  // Depends on the number of stocks, so four stocks need four times the minimum for one, and
  // removing a stock lowers it. Reaching this total isn't enough by itself: with an uneven split a
  // small share can still fall below its own minimum, which the check above covers.
  const minimumAmount = assets.length * MIN_ORDER_AMOUNT_PER_ASSET;

  // The total has to be exactly 100, so 99.99 keeps the order from being valid just as 101 does.
  const preview = useOrderPreview({
    isBasketNameValid,
    isOrderAmountValid: orderAmount >= minimumAmount && !isCashTooLow,
    isAllocationValid: allocatedPercentage === 100 && !check.hasAnyAssetBelowMinimum,
    isFrequencyValid: order.isFrequencyValid,
  });

  // Shared by the confirmation drawer and the success screen, so both show the same figures.
  const summary = {
    basketName: basketDisplayName,
    frequencyLabel: order.frequencyLabel,
    orderAmount,
    orderCurrencyLabel: ORDER_CURRENCY,
    isRecurring: order.isRecurring,
  };

  // For a new order oldBasketData is undefined. For a plan it holds the stored amount, days and
  // allocations.
  const { submission, isPlacingOrder, placeOrder } = useOrderPlacement({
    oldBasketData: plan && { orderAmount: plan.amount, recurringDays: plan.daysOfMonth, allocations: plan.allocations },
    // The drawer is hidden before the screen is replaced. Replacing, not pushing, keeps the
    // completed form out of the way back. The summary is the one from the render in which the
    // order was placed.
    onOrderCompleted() {
      preview.confirmOrderDrawerVisibility.hide();
      if (order.isRecurring) dispatch(setStartsPlans(false));
      NavigationService.replace(Routes.InvestmentsAssetBasketOrderSuccessScreen, { ...summary, isEditMode });
    },
    // Nothing was changed in the plan. The user stays on the form with the entries intact.
    onNoOrderChanges() {
      preview.confirmOrderDrawerVisibility.hide();
      openErrorAlert({
        title: t('investments.assetBasket.order.noChanges.title'),
        description: t('investments.assetBasket.order.noChanges.description'),
      });
    },
    // The form stays open here too, and the alert translates the code that came with the refusal.
    onRefused({ errorCode }) {
      preview.confirmOrderDrawerVisibility.hide();
      openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  // Renames the percentage and leaves out the price, giving the same shape as the plan's stored
  // allocations.
  const allocations = assets.map(({ ric, allocationPercentage }) => ({ ric, percentage: allocationPercentage }));

  function confirm() {
    // Also narrows the type, as placeOrder gets this id as tmAccountId.
    if (!paidFromId) return;
    // The plan's id is what tells a change from a new order here; it is undefined for a new one.
    placeOrder({
      basketInput: { templateSource: template.source, templateName: template.name, allocations },
      orderAmount,
      frequency: order.frequency,
      recurringDays: order.recurringDays,
      tmAccountId: paidFromId,
      investmentRuleId: plan?.id,
    });
  }

  // Field edits, removals, both splits and the reset all come through here, so each of them counts
  // as an interaction. It expects the complete list, since it replaces the old one.
  function changeAssets(changed: readonly AssetBasketAllocatedAsset[]) {
    setHasUserInteracted(true);
    setAssets(changed);
  }

  // While nothing is shared out yet, typing an amount doesn't count as an interaction. With 0 %
  // everywhere, each stock's amount would be 0 whatever the user enters.
  function changeAmount(amount: number) {
    setOrderAmount(amount);
    if (allocatedPercentage > 0) setHasUserInteracted(true);
  }

  const each = amountWithCurrency(MIN_ORDER_AMOUNT_PER_ASSET, ORDER_CURRENCY, 0);
  // Appears both in the description under the title and in the message for too little cash, so the
  // two agree.
  const cash = amountWithCurrency(available, ORDER_CURRENCY);

  // The reset is offered while the list is shorter than the offered one. It puts back the whole
  // offered list, so percentages typed for the remaining stocks are lost as well. A plan can't be
  // switched between one-time and recurring here, nor moved to another account, as both toggles
  // are left out in edit mode. The drawer gets no available cash for a recurring order, and is
  // hidden as soon as the submission has a page to show.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<Amount fontSize="l" amount={orderAmount} currencyLabel={ORDER_CURRENCY} />}
    >
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t(
          isEditMode ? 'investments.assetBasket.order.title.edit' : 'investments.assetBasket.order.title',
        )}
      />
      <PullToRefresh {...refresh}>
        <UserInputTemplate
          title={basketDisplayName}
          description={t('investments.assetBasket.order.availableCash', { amount: cash })}
          keyboardAwareScrollViewEnabled
          keyboardShouldPersistTaps="handled"
          primaryBtn={{
            label: t('investments.assetBasket.order.review'),
            isDisabled: preview.isOrderInputInvalid || !paidFromId,
            // The preview is asynchronous and the press handler doesn't wait for it. The catch
            // turns a rejection into a general alert instead of leaving it unhandled.
            onPress: () => void preview.handlePreviewOrder().catch(() => openErrorAlert()),
          }}
          isFooterBlurred={false}
          footerStyle={styles.buttons}
          renderFooterWrapper={({ renderDefaultFooter, onLayout }) => (
            <AssetBasketOrderFooterWrapper
              onLayout={onLayout}
              allocatedPercentage={allocatedPercentage}
              onEqualSplitPress={() => changeAssets(splitEqually(assets))}
            >
              {renderDefaultFooter()}
            </AssetBasketOrderFooterWrapper>
          )}
        >
          <View style={styles.amount}>
            <Pill
              type={PillType.FREQUENCY}
              text={t('investments.assetBasket.order.amount.minimum', {
                amount: amountWithCurrency(minimumAmount, ORDER_CURRENCY, 0),
                each,
              })}
              containerStyle={styles.pill}
            />
            <PlusMinusNumericInput
              placeholder={t('investments.assetBasket.order.amount.placeholder', { currency: ORDER_CURRENCY })}
              value={orderAmount}
              onChangeValue={changeAmount}
              interval={US_RECURRING_PURCHASE_INTERVAL}
              decimalPlace={ORDER_AMOUNT_DECIMALS}
              errorMessage={
                isCashTooLow ? t('investments.assetBasket.order.amount.tooLittleCash', { amount: cash }) : undefined
              }
            />
          </View>
          <AssetBasketAllocationInputList
            assets={atLatestPrices(assets, offeredAssets)}
            orderAmount={orderAmount}
            assetsBelowMinimum={check.assetsBelowMinimum}
            onChange={changeAssets}
            onSplitAsInBasket={() => changeAssets(splitAsInBasket(assets, templateHoldings))}
            onReset={assets.length < offeredAssets.length ? () => changeAssets(offeredAssets) : undefined}
          />
          <View style={styles.recurring}>
            {!isEditMode && (
              <AssetBasketRecurringOrderToggle isRecurring={order.isRecurring} onToggle={order.setIsRecurring} />
            )}
            {!isEditMode && (
              <View style={styles.when}>
                <ToggleItem
                  title={t('investments.stockRecurringOrder.fromMainAccount.title')}
                  subtitle={t('investments.stockRecurringOrder.fromMainAccount.subtitle')}
                  value={isFromMainAccount}
                  disabled={!mainAccount && !isFromMainAccount}
                  onToggle={() => settlement.setSettlementAccountType(isFromMainAccount ? 'ICA' : 'CASA')}
                />
              </View>
            )}
            <View style={styles.when}>
              <InfoRow
                label={t('investments.assetBasket.order.frequency.label')}
                value={order.frequencyLabel}
                onPressValue={order.isRecurring ? order.picker.onDateSelectionIconPress : undefined}
              />
            </View>
          </View>
        </UserInputTemplate>
      </PullToRefresh>
      <FrequencyPickerDrawer
        {...order.picker}
        title={t('investments.order.frequency.modal.title')}
        footerDescription={t('investments.order.frequency.modal.footerDescription')}
      />
      <OrderConfirmationDrawer
        visibility={preview.confirmOrderDrawerVisibility}
        order={summary}
        allocations={allocations}
        paidFrom={settlement.settlementAccountLabel}
        available={order.isRecurring ? undefined : available}
        isHidden={submission.page !== undefined}
        isPlacingOrder={isPlacingOrder}
        onConfirm={confirm}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

/**
 * The buttons' style overrides the template's default footer, which here sits inside a wrapper
 * that is already pinned to the bottom.
 */
const styles = StyleSheet.create({
  // Below the summary of what is shared out, not over it.
  buttons: { position: 'relative' },
  amount: { gap: Spacings.M, marginHorizontal: Spacings.L },
  pill: { alignSelf: 'center' },
  recurring: { marginTop: Spacings.L, marginBottom: Spacings.M },
  when: { marginHorizontal: Spacings.L, marginTop: Spacings.S },
});
