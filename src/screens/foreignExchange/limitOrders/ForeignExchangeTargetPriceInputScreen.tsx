/*
 * Takes the amounts, target rate and expiry of a new limit order, has the customer check them in a
 * sheet, and submits them. TargetRateField reports a usable rate, which feeds the currency inputs
 * so that both amounts follow the target and not the live rate. Opening the review freezes
 * everything into a draft, and confirming sends that draft through createLimitOrder. Success hides
 * the sheet and moves to the confirmation screen; a refusal opens an alert here.
 */
import '#/domain/fx/foreignExchangeErrorTexts';
import './texts';
import '#/domain/fx/order/texts';
import '#/domain/fx/flow/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { CreateLimitOrderInput } from '#/core/graphql/schema.generated';
import { FxInputType, FxPricingMode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCurrencyInputs } from '#/domain/fx/calculator/useCurrencyInputs';
import { ExchangeReminderCard } from '#/domain/fx/exchange/reminderCards';
import { ForeignExchangeErrorCodes } from '#/domain/fx/ForeignExchangeErrors';
import { ExchangeSides } from '#/domain/fx/pickers/ExchangeSides';
import { useAmountProblem } from '#/domain/fx/pickers/useAmountProblem';
import { completeFlow } from '../exchange/completeFlow';
import type { ExchangeFormProps } from '../exchange/ExchangePage';
import { ExchangePage } from '../exchange/ExchangePage';
import { createLimitOrder } from './createLimitOrder';
import type { Expiry } from './ExpiryField';
import { ExpiryField, lastDayOf } from './ExpiryField';
import type { OrderFacts } from './LimitOrderFacts';
import { LimitOrderFacts } from './LimitOrderFacts';
import { TargetRateField } from './TargetRateField';
import { OPEN_STATUSES, useGetFxLimitOrders } from './useGetFxLimitOrders';

/**
 * Counts orders in either of the OPEN_STATUSES, so one in execution still takes up a place.
 */
const MAX_OPEN_ORDERS = 10;

export function ForeignExchangeTargetPriceInputScreen({ sides, header, completion }: ExchangeFormProps) {
  const t = useTranslation();
  const today = useHongKongToday();
  // Turned on by openReview, off by closing the sheet or by a placed order. The sheet also stays
  // away while submission.page is set, even if this is still on.
  const review = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { fxLimitOrders = [] } = useGetFxLimitOrders({ statuses: OPEN_STATUSES });
  // With 9 open orders there is room for one more, with 10 there is none. Until the list has
  // loaded it counts as empty, so this is false.
  const hasNoRoom = fxLimitOrders.length >= MAX_OPEN_ORDERS;
  // Holds the choice, not a day: it is turned into a day only when the review opens.
  const [expiry, setExpiry] = useState<Expiry>({ choice: 'week' });
  // In units sold for one bought, whichever way round the customer typed it. Undefined while
  // nothing is typed or the typed price is no better than the live rate.
  const [targetRate, setTargetRate] = useState<number>();
  const inputs = useCurrencyInputs({ pricingMode: FxPricingMode.Markup, sides, rate: targetRate });
  const problem = useAmountProblem(sides.sell, inputs.inputData);
  // The sheet keeps its figures, whatever the live rate does behind it.
  const [draft, setDraft] = useState<OrderFacts & CreateLimitOrderInput>();

  // The submission reports back in one of two ways: onDone gets the order as the server returned
  // it, onRefused an error code that the alert translates.
  const submission = useSubmission(createLimitOrder, {
    onDone(order) {
      review.hide();
      // The onClose that completeFlow hands over goes into the route params, and the confirmation
      // screen calls it when the customer is done.
      completeFlow(completion, (onClose) =>
        NavigationService.replace(Routes.ForeignExchangeTargetPriceConfirmation, { ...order, onClose }),
      );
    },
    onRefused: ({ errorCode }) => openErrorAlert({ errorCodeToTranslate: errorCode }),
  });

  // Also keys TargetRateField. Swapping HKD and USD turns the key from HKDUSD into USDHKD, which
  // remounts the field: the typed price is dropped, as it meant something else for the old pair,
  // and the fresh field reports undefined.
  const pair = { sellCurrency: sides.sell.currency, buyCurrency: sides.buy.currency };
  const { sellAmount, buyAmount, inputType } = inputs.inputData;

  function openReview() {
    // Zero stops here as well as undefined, so a draft has a rate and two amounts that are not
    // zero.
    if (!targetRate || !sellAmount || !buyAmount) return;
    // The one amount that is sent belongs to the side named by inputType. For 770 HKD against 100
    // USD it is 770 when inputType is Sell and 100 otherwise.
    const amount = inputType === FxInputType.Sell ? sellAmount : buyAmount;
    const accounts = { fromAccountId: sides.sell.id, toAccountId: sides.buy.id };
    // Carries more than the order needs: sellAmount and buyAmount are there for LimitOrderFacts to
    // show. The expiry is worked out against today's date in Hong Kong and stays fixed for as long
    // as the sheet is open.
    setDraft({
      ...pair,
      ...accounts,
      inputType,
      amount,
      sellAmount,
      buyAmount,
      targetRate,
      expiry: lastDayOf(expiry, today),
    });
    // Comes after setDraft, so that the sheet opens with the new figures and not those of an
    // earlier review.
    review.show();
  }

  function onConfirmOrder() {
    if (!draft) return;
    // Tested on confirming and not on opening the review, so the customer can still look through
    // the figures when the list is full.
    if (hasNoRoom) return openErrorAlert({ errorCodeToTranslate: ForeignExchangeErrorCodes.tooManyLimitOrders });
    // Drops the two display amounts, since the input describes the size of the order by amount and
    // inputType alone.
    const { sellAmount: _sold, buyAmount: _bought, ...order } = draft;
    submission.submit(order);
  }

  // Asks the same of the figures as openReview does, and also that useAmountProblem finds nothing
  // wrong with the sell side.
  const isComplete = Boolean(targetRate && sellAmount && buyAmount) && !problem;

  return (
    <ExchangePage
      sides={sides}
      header={header}
      submission={submission}
      amounts={inputs.inputData}
      primaryBtn={{ label: t('accounts.fx.exchange.review'), isDisabled: !isComplete, onPress: openReview }}
      offer={
        <InsightsBox
          isVisible={hasNoRoom && !submission.isSubmitting}
          type="red"
          hasPointer={false}
          title={t('payment.fx.errors.ERR_FXTRD_101.title')}
          description={t('payment.fx.errors.ERR_FXTRD_101.description')}
        />
      }
    >
      <ExchangeSides sides={sides} inputs={inputs} errorMessage={problem} typedRate={targetRate} />
      <TargetRateField key={pair.sellCurrency + pair.buyCurrency} {...pair} onChange={setTargetRate} />
      <ExpiryField expiry={expiry} onChange={setExpiry} />
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        title={t('accounts.fx.targetPrice.review.title')}
        isVisible={review.isVisible && !submission.page}
        isLoading={submission.isSubmitting}
        onClose={review.hide}
        primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirmOrder }}
      >
        <View style={styles.review}>
          {draft && <LimitOrderFacts order={draft} />}
          <Pill type={PillType.POSITIVE} text={t('payment.fx.info.noFee')} containerStyle={styles.pill} />
          <Text type="Label2LightGrey700" mb="M">
            {t('accounts.fx.targetPrice.hint')}
          </Text>
          <ExchangeReminderCard buyCurrency={pair.buyCurrency} />
        </View>
      </CustomMenuModal>
      {errorAlert}
    </ExchangePage>
  );
}

const styles = StyleSheet.create({
  review: { paddingHorizontal: Spacings.L },
  pill: { alignSelf: 'flex-start', marginVertical: Spacings.S },
});
