import './texts';
import '../confirmation/texts';
import '../../common/orderTexts';
import { useState } from 'react';
import { View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useInvestmentBalances } from '../../account/useInvestmentBalances';
import { OrderDirection } from '../../common/orders';
import { getNonStockPriceSupportedDecimalPlaces } from '../../common/priceDecimalPlaces';
import { ExistingRecurringRuleInsight } from '../../plans/controls/ExistingRecurringRuleInsight';
import { Frequency } from '../../plans/controls/Frequency';
import { FrequencyPickerDrawer } from '../../plans/controls/FrequencyPickerDrawer';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';
import { ConfirmationSheet } from '../confirmation/ConfirmationSheet';
import type { RecurringEditModeParams } from '../confirmation/SubmitOrderParams';
import { submitOrder } from '../confirmation/submitOrder';
import { useSubmitOrderErrorHandler } from '../confirmation/useSubmitOrderErrorHandler';
import { ExposureLimitHint, ExposureLimitStrip } from '../limit/ExposureLimitStrip';
import { BalanceInsight } from './BalanceInsight';
import { useBuyingPower } from './balances';
import { DEFAULT_DENOMINATION, InputMode } from './constants';
import { NavBar } from './NavBar';
import { OrderFormLoader } from './OrderFormLoader';
import { OrderSizeFields } from './OrderSizeFields';
import { OrderTypeFields } from './OrderTypeFields';
import { RecurringOrderContent } from './RecurringOrderContent';
import { useOutOfRangeInsightMessage } from './useOutOfRangeInsightMessage';
import { useSipRecurringRuleData } from './useSipRecurringRuleData';
import { type OrderFormProps, useVirtualAssetOrder } from './useVirtualAssetOrder';

export function InvestmentsVABuyScreen({ route }: ScreenProps<'InvestmentsVABuyScreen'>) {
  const { symbol, ...start } = route.params;
  return <OrderFormLoader symbol={symbol}>{(form) => <BuyForm {...form} {...start} />}</OrderFormLoader>;
}

type Props = OrderFormProps & { defaultIsRecurring?: boolean; recurringEditModeParams?: RecurringEditModeParams };

function BuyForm({ defaultIsRecurring = false, recurringEditModeParams, ...form }: Props) {
  const { asset, lastTradePrice, rules } = form;
  const { ric: symbol, baseAsset } = asset;
  const t = useTranslation();
  const sheet = useIsVisible();
  const { errorAlert, openErrorAlert, dismissErrorAlert } = useErrorAlert();
  const { handleSubmitOrderError } = useSubmitOrderErrorHandler({
    openErrorAlert,
    dismissErrorAlert,
    closeConfirmModal: sheet.hide,
  });

  const isEditMode = recurringEditModeParams !== undefined;
  const [isRecurring, setIsRecurring] = useState(defaultIsRecurring);
  const isRecurringOrderActive = isRecurring || isEditMode;
  const picker = useInvestmentFrequencyPicker({
    defaultDays: recurringEditModeParams?.daysOfMonth,
    frequency: Frequency.MONTHLY_MULTIPLE,
  });
  const { existingRule, sipMinAmount, sipMaxAmount, isLoading } = useSipRecurringRuleData({
    symbol,
    isSipEnabled: isRecurringOrderActive,
  });
  const hasOtherPlan = isRecurring && existingRule !== undefined && !isEditMode;

  const order = useVirtualAssetOrder({
    ...form,
    direction: OrderDirection.Buy,
    plan: {
      isActive: isRecurringOrderActive,
      frequencyLabel: t('investments.va.buy.recurringOrder.frequency.value', {
        days: picker.recurringOrderRunDayLabel,
      }),
      initialAmount: recurringEditModeParams?.amount,
    },
  });
  const { mode, size } = order;
  const amount = size.fiatAmount ?? 0;

  const { buyingPower, buyingPowerFormatted } = useBuyingPower();
  const tmAccountId = useInvestmentBalances().data?.investmentBalance?.tmAccountId;
  const isPlanOutOfRange = isRecurringOrderActive && amount > 0 && (amount < sipMinAmount || amount > sipMaxAmount);
  const planRange = { minOrderAmount: sipMinAmount, maxOrderAmount: sipMaxAmount };
  const fiatRangeError = isRecurringOrderActive ? isPlanOutOfRange && planRange : size.fiatRangeError;
  const vaRangeError = isRecurringOrderActive ? undefined : size.vaRangeError;
  const rangeMessage = useOutOfRangeInsightMessage({
    isFiatOutOfRange: Boolean(fiatRangeError),
    fiatDenomination: DEFAULT_DENOMINATION,
    isVaOutOfRange: vaRangeError !== undefined,
    asset: baseAsset,
    inputMode: mode.inputMode,
    fiatRangeError: fiatRangeError || undefined,
    vaRangeError,
  });
  // A plan is paid on its days, so today's cash does not limit it.
  const isCashTooLow = !isRecurringOrderActive && amount > buyingPower;
  const isUnchanged =
    isEditMode &&
    amount === recurringEditModeParams.amount &&
    picker.days.join() === recurringEditModeParams.daysOfMonth.join();
  const isComplete = isRecurringOrderActive
    ? amount > 0 && !isLoading && !hasOtherPlan && !isUnchanged && tmAccountId !== undefined
    : Boolean(order.price && size.vaAmount) && !(order.isLimit && order.selector.hasExceedRange);

  const submission = useSubmission(submitOrder, {
    onDone({ keyValueItems }) {
      sheet.hide();
      NavigationService.replace(Routes.InvestmentsVAOrderSuccessScreen, {
        kind: isEditMode ? 'planChanged' : isRecurring ? 'plan' : 'buy',
        isLimitOrder: order.isLimit,
        keyValueItems,
      });
    },
    onRefused(error) {
      try {
        handleSubmitOrderError(error);
      } catch {
        sheet.hide();
        openErrorAlert({ errorCodeToTranslate: error.errorCode });
      }
    },
  });

  async function onPreviewOrderPress() {
    if (isRecurringOrderActive) return sheet.show();
    try {
      if (await order.preview()) sheet.show();
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  function submitOrderWithParams() {
    const preview = isRecurringOrderActive ? undefined : order.previewed;
    submission.submit({
      isRecurringEdit: isEditMode,
      isRecurringOrderActive,
      symbol,
      asset: baseAsset,
      fiatAmount: amount,
      currency: DEFAULT_DENOMINATION,
      days: isRecurringOrderActive ? picker.days : undefined,
      keyValueItems: order.details.keyValueItems,
      recurringEditModeParams,
      tmAccountId,
      unconfirmedOrderData: preview,
      orderDirection: OrderDirection.Buy,
      orderId: preview?.id,
    });
  }

  function toggleRecurring(isOn: boolean) {
    if (isOn && mode.inputMode === InputMode.ASSET) {
      size.convert();
      mode.setInputMode(InputMode.FIAT);
    }
    setIsRecurring(isOn);
  }

  return (
    <SubmissionFrame submission={submission} onLeave={() => NavigationService.goBack()}>
      <NavBar baseAsset={baseAsset} direction={OrderDirection.Buy} isEditMode={isEditMode} />
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        topContent={<ExposureLimitStrip amount={amount} />}
        primaryBtn={{
          label: t('investments.va.order.review'),
          isDisabled: !isComplete || isCashTooLow || Boolean(fiatRangeError || vaRangeError),
          isLoading: order.isPreviewing,
          onPress: () => void onPreviewOrderPress(),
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
            { label: t('investments.va.order.buyingPower'), value: buyingPowerFormatted },
          ]}
        />
        <Pill
          type={PillType.FREQUENCY}
          text={t('investments.va.order.minimum', {
            amount: amountWithCurrency(
              isRecurringOrderActive ? sipMinAmount : rules.minOrderValue,
              DEFAULT_DENOMINATION,
              0,
            ),
          })}
          containerStyle={{ alignSelf: 'center', marginBottom: 12 }}
        />
        <OrderSizeFields
          mode={mode}
          size={size}
          rules={rules}
          asset={baseAsset}
          isFiatOnly={isRecurringOrderActive}
          errorMessage={
            isCashTooLow
              ? t('investments.va.buy.input.error.insufficientCash', { amount: buyingPowerFormatted })
              : undefined
          }
          rangeMessage={rangeMessage}
        />
        <ExposureLimitHint amount={amount} />
        {!isRecurringOrderActive && <OrderTypeFields selector={order.selector} price={lastTradePrice} />}
        <RecurringOrderContent
          isRecurring={isRecurring}
          isToggleHidden={isEditMode}
          onToggle={toggleRecurring}
          isRecurringOrderActive={isRecurringOrderActive}
          recurringOrderRunDayLabel={picker.recurringOrderRunDayLabel}
          onDateSelectionIconPress={picker.onDateSelectionIconPress}
        />
        {hasOtherPlan && (
          <View>
            <ExistingRecurringRuleInsight isVisible ruleId={existingRule.id} />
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
        details={order.details}
        isRecurringOrder={isRecurringOrderActive}
        isLimitOrder={order.isLimit}
        onClose={sheet.hide}
        onConfirm={submitOrderWithParams}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
