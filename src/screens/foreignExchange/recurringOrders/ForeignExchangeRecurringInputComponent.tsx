import '#/domain/fx/order/texts';
import '#/domain/fx/pickers/texts';
import './texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency, getNumberOfDecimalPlaces } from '#/components/numbers/money';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { type CurrencyCode, FxInputType, RecurringFxFrequency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useExchangeLimit } from '#/domain/fx/exchange/useForeignExchangeSupportedCurrencies';
import { fxTaggings } from '#/domain/fx/fxTaggings';
import { CurrencyFlagSelector } from '#/domain/fx/pickers/CurrencyFlagSelector';
import { SideCard } from '#/domain/fx/pickers/ExchangeSides';
import { SidePicker } from '#/domain/fx/pickers/SidePicker';
import { useSideAccount } from '#/domain/fx/pickers/useSideAccount';
import { FrequencyDrawer } from '#/domain/payments/rules/FrequencyDrawer';
import { completeFlow } from '../exchange/completeFlow';
import type { ExchangeFormProps } from '../exchange/ExchangePage';
import { ExchangePage } from '../exchange/ExchangePage';
import { LiveRateInfo } from '../liveRate/LiveRateInfo';
import { createRecurringOrder } from './createRecurringOrder';
import type { ChosenExpiry } from './Expiry';
import { Expiry, toExpiration } from './Expiry';
import { RecurringExpiryField } from './RecurringExpiryField';
import { RecurringOrderFacts } from './RecurringOrderFacts';
import { TradeType } from './TradeType';
import { useOrderTexts } from './useOrderTexts';

export function ForeignExchangeRecurringInputComponent({ sides: chosenSides, header, completion }: ExchangeFormProps) {
  const t = useTranslation();
  const review = useIsVisible();
  const counterPicker = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [tradeType, setTradeType] = useState<TradeType>(TradeType.BUY);
  const [amount, setAmount] = useState<number>();
  const [frequency, setFrequency] = useState<RecurringFxFrequency>(RecurringFxFrequency.Monthly);
  const [expiry, setExpiry] = useState<ChosenExpiry>({ expiry: Expiry.NEVER });

  const isBuy = tradeType === TradeType.BUY;
  // "Sell" turns them for this order alone: the other forms go on with what was chosen there.
  const {
    buy: buySellSelection,
    sell: toFromSelection,
    setBuy: setBuySellSelection,
    setSell: setToFromSelection,
  } = chosenSides;
  const sides = isBuy ? chosenSides : { ...chosenSides, buy: toFromSelection, sell: buySellSelection };
  const counterAccount = useSideAccount(toFromSelection);
  // Cents that were typed for another currency mean nothing in yen.
  const tradeAmount =
    amount &&
    new Decimal(amount)
      .toDecimalPlaces(getNumberOfDecimalPlaces(buySellSelection.currency), Decimal.ROUND_DOWN)
      .toNumber();
  const problem = useLimitProblem(buySellSelection.currency, tradeAmount);
  const expiration = toExpiration(expiry);
  const order = {
    buyCurrency: sides.buy.currency,
    sellCurrency: sides.sell.currency,
    fromAccountId: sides.sell.id,
    toAccountId: sides.buy.id,
    tradeType: isBuy ? FxInputType.Buy : FxInputType.Sell,
    tradeAmount: tradeAmount ?? 0,
    executionFrequency: frequency,
    expiration: expiration ?? {},
  };
  const orderTexts = useOrderTexts(order);

  const submission = useSubmission(createRecurringOrder, {
    onDone(created) {
      review.hide();
      Tagger.track(fxTaggings.recurring_order_completion);
      completeFlow(completion, (onClose) =>
        NavigationService.replace(Routes.ForeignExchangeRecurringConfirmation, { ...created, onClose }),
      );
    },
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });
  const onConfirmOrder = () => submission.submit(order);

  return (
    <ExchangePage
      {...{ sides, header, submission }}
      amounts={{ inputType: order.tradeType, sellAmount: tradeAmount, buyAmount: tradeAmount }}
      primaryBtn={{
        label: t('accounts.fx.exchange.review'),
        isDisabled: !tradeAmount || !expiration || problem !== undefined,
        onPress: review.show,
      }}
    >
      <TapToggle
        options={Object.values(TradeType).map((key) => ({
          ...commonTabOptionConfig,
          key,
          label: t(`accounts.fx.recurringOrder.tradeType.${key}`),
        }))}
        selectedKey={tradeType}
        onPressTap={setTradeType}
      />
      <SideCard
        side={isBuy ? 'buy' : 'sell'}
        selection={buySellSelection}
        pairedSelection={toFromSelection}
        setSelection={setBuySellSelection}
        value={tradeAmount}
        onChange={setAmount}
        errorMessage={problem}
      />
      <FieldGroup>
        <CurrencyFlagSelector
          placeholder={orderTexts.toFromLabel}
          currency={toFromSelection.currency}
          helperText={counterAccount.name}
          isDisabled={toFromSelection.isStaticAccount}
          onPressDropdown={counterPicker.show}
        />
        <FrequencyDrawer frequencies={FREQUENCIES} selectedFrequency={frequency} onChangeFrequency={setFrequency} />
        <RecurringExpiryField value={expiry} onChange={setExpiry} />
        <LiveRateInfo buyCurrency={order.buyCurrency} sellCurrency={order.sellCurrency} />
      </FieldGroup>
      <SidePicker
        title={orderTexts.toFromLabel}
        drawer={counterPicker}
        selection={toFromSelection}
        pairedSelection={buySellSelection}
        setSelection={setToFromSelection}
      />
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        title={t('accounts.fx.recurringOrder.review.title')}
        isVisible={review.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={review.hide}
        primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirmOrder }}
      >
        <View style={styles.review}>
          <RecurringOrderFacts {...orderTexts} />
          <Text type="Label2LightGrey700" mt="S">
            {t('accounts.fx.recurringOrder.hint')}
          </Text>
        </View>
      </CustomMenuModal>
      {errorAlert}
    </ExchangePage>
  );
}

const FREQUENCIES = [
  RecurringFxFrequency.Daily,
  RecurringFxFrequency.Weekly,
  RecurringFxFrequency.Fortnightly,
  RecurringFxFrequency.Monthly,
];

/** The balance is no limit here: the money has to be there on the day of each exchange. */
function useLimitProblem(currency: CurrencyCode, amount: number | undefined): string | undefined {
  const t = useTranslation();
  const { minExchangeLimit: min, maxExchangeLimit: max } = useExchangeLimit(currency);
  if (!amount || min === undefined || max === undefined) return undefined;
  if (amount > max) return t('accounts.fx.exchange.error.aboveMaximum', { amount: amountWithCurrency(max, currency) });
  return amount < min
    ? t('accounts.fx.exchange.error.belowMinimum', { amount: amountWithCurrency(min, currency) })
    : undefined;
}

const styles = StyleSheet.create({ review: { paddingHorizontal: Spacings.L } });
