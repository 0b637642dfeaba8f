import './texts';
import '../confirmation/texts';
import '#/domain/investments/orders/orderTexts';
import { View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/orders/priceDecimalPlaces';
import { getEarlierOrderWording } from '../../common/placedOrder';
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
import type { OrderFormProps } from './useVirtualAssetOrder';
import { type PurchaseStart, useVirtualAssetPurchase } from './useVirtualAssetPurchase';

export function InvestmentsVABuyScreen({ route }: ScreenProps<'InvestmentsVABuyScreen'>) {
  const { symbol, ...start } = route.params;
  return <OrderFormLoader symbol={symbol}>{(form) => <BuyForm {...form} {...start} />}</OrderFormLoader>;
}

function BuyForm(props: OrderFormProps & PurchaseStart) {
  const { lastTradePrice, rules } = props;
  const { baseAsset } = props.asset;
  const t = useTranslation();
  const alerts = useErrorAlert();
  const purchase = useVirtualAssetPurchase({ ...props, alerts });
  const { order, amount, isEditMode, isRecurringOrderActive, picker, otherPlan, sheet, submission } = purchase;

  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={<EnteredAmount entered={order.entered} asset={baseAsset} />}
      wording={isRecurringOrderActive ? undefined : getEarlierOrderWording(t)}
    >
      <NavBar baseAsset={baseAsset} direction={OrderDirection.Buy} isEditMode={isEditMode} />
      <UserInputTemplate
        keyboardAwareScrollViewEnabled
        keyboardShouldPersistTaps="handled"
        topContent={<ExposureLimitStrip amount={amount} />}
        primaryBtn={{
          label: t('investments.va.order.review'),
          isDisabled: !purchase.canReview,
          isLoading: order.isPreviewing,
          onPress: () => void purchase.onPreviewOrderPress(),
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
            { label: t('investments.va.order.buyingPower'), value: purchase.buyingPowerFormatted },
          ]}
        />
        <Pill
          type={PillType.FREQUENCY}
          text={t('investments.va.order.minimum', {
            amount: amountWithCurrency(purchase.minimumAmount, DEFAULT_DENOMINATION, 0),
          })}
          containerStyle={{ alignSelf: 'center', marginBottom: 12 }}
        />
        <OrderSizeFields
          mode={order.mode}
          size={order.size}
          rules={rules}
          asset={baseAsset}
          isFiatOnly={isRecurringOrderActive}
          errorMessage={
            purchase.isCashTooLow
              ? t('investments.va.buy.input.error.insufficientCash', { amount: purchase.buyingPowerFormatted })
              : undefined
          }
          rangeMessage={purchase.rangeMessage}
        />
        <ExposureLimitHint amount={amount} />
        {!isRecurringOrderActive && <OrderTypeFields selector={order.selector} price={lastTradePrice} />}
        <RecurringOrderContent
          isRecurring={purchase.isRecurring}
          isToggleHidden={isEditMode}
          onToggle={purchase.toggleRecurring}
          isRecurringOrderActive={isRecurringOrderActive}
          recurringOrderRunDayLabel={picker.recurringOrderRunDayLabel}
          onDateSelectionIconPress={picker.onDateSelectionIconPress}
        />
        {otherPlan && (
          <View>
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
        details={purchase.review}
        isIncomplete={!purchase.isReviewComplete}
        isRecurringOrder={isRecurringOrderActive}
        isLimitOrder={order.isLimit}
        onClose={sheet.hide}
        onConfirm={purchase.submitOrderWithParams}
      />
      {alerts.errorAlert}
    </SubmissionFrame>
  );
}
