/*
 * Takes a stock order from entry through review to the bank's answer, for new orders and for
 * changes to open ones. The outer screen loads the stock, quotes, cash or holdings and price
 * steps, and mounts the flow once they are there. The flow picks a form by direction and exchange,
 * has a new order priced by the bank, and shows the result in a confirmation sheet. Confirming
 * submits that same order, and the outcome decides between the success page, an alert over the
 * form and the failure page. The reviewed order is the state that the sheet, the headline and the
 * success page share.
 */
import './confirmation/texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import {
  CurrencyCode,
  InvestmentExchangeCountryCode,
  InvestmentMarketStatus,
  InvestmentOrderDirection,
  type InvestmentOrderTerm,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import {
  type InvestmentOrderPreviewFragment,
  useCreateUnconfirmedInvestmentOrderMutation,
  useGetInvestmentStockSellingPowerQuery,
} from '#/domain/investments/orders/orders.generated';
import { getEarlierOrderWording, openEndedOrder } from '../common/placedOrder';
import { ShareCount } from '../common/ShareCount';
import { InvestmentGqlErrorCodes, InvestmentGqlErrors } from '../InvestmentErrors';
import {
  InvestmentsOrderConfirmationModal,
  type ReviewedOrder,
} from './confirmation/InvestmentsOrderConfirmationModal';
import { Success } from './confirmation/Success';
import { BuyHK } from './form/BuyHK';
import { BuyUS } from './form/BuyUS';
import type { OrderFormProps } from './form/OrderFormProps';
import { useOrderTypeOptions } from './form/orderTypeOptions';
import type { ReviewPayload } from './form/ReviewPayload';
import { SellHK } from './form/SellHK';
import { SellUS } from './form/SellUS';
import { type OrderStockInfo, type OrderStockQuotes, useInvestmentOrderData } from './quotes/useInvestmentOrderData';
import { useBuyingPower } from './settlement/useBuyingPower';
import { getAvailableOrderTypes, getOrderChangeItemsInput } from './steps/orderSteps';
import { useSpreadTablesQuery } from './steps/spreadTables.generated';
import { type EnteredSize, submitStockOrder } from './submit/submitStockOrder';

/**
 * INPUT and FAIL both keep the form mounted, and FAIL merely hides it. COMPLETED replaces the
 * whole tree, so what the form held is gone by then.
 */
export const InvestmentsTradeStages = { INPUT: 'INPUT', COMPLETED: 'COMPLETED', FAIL: 'FAIL' } as const;
export type InvestmentsTradeStages = (typeof InvestmentsTradeStages)[keyof typeof InvestmentsTradeStages];

/**
 * Looked up by direction first, then by exchange. A further exchange needs an entry under both
 * directions.
 */
const FORMS = {
  [InvestmentOrderDirection.Buy]: {
    [InvestmentExchangeCountryCode.Hk]: BuyHK,
    [InvestmentExchangeCountryCode.Us]: BuyUS,
  },
  [InvestmentOrderDirection.Sell]: {
    [InvestmentExchangeCountryCode.Hk]: SellHK,
    [InvestmentExchangeCountryCode.Us]: SellUS,
  },
};

/** The form opens once it has all that its first figures rest on. */
export function InvestmentsTradeScreen({ route }: ScreenProps<'InvestmentsTradeScreen'>) {
  const { ric, tradeDirection, editModeParams } = route.params;
  const stock = useInvestmentOrderData({ ric });
  const { info, quotes } = stock;
  // Gives USD for every currency but HKD, and also while info is still loading. That is why the
  // next line passes the currency on only once info is there; otherwise the buying power of a Hong
  // Kong stock would first be asked for in USD.
  const currency = info?.tradingCurrency === 'HKD' ? CurrencyCode.HKD : CurrencyCode.USD;
  const cash = useBuyingPower(info && currency);
  // Skipped for a purchase, which rests on cash instead. A sale asks the network each time it
  // mounts, as shares may have been sold since the cache was filled.
  const selling = useGetInvestmentStockSellingPowerQuery({
    variables: { input: { ric } },
    fetchPolicy: 'network-only',
    skip: tradeDirection === InvestmentOrderDirection.Buy,
  });
  const spreads = useSpreadTablesQuery();
  const { customer: accounts } = useDepositAccounts();

  const isPurchase = tradeDirection === InvestmentOrderDirection.Buy;
  // Refreshes just the side that this direction uses.
  const refetchMeans = () => (isPurchase ? cash.refetchInvestmentBalance() : selling.refetch());
  const hasMeans = isPurchase ? cash.buyingPower !== undefined : selling.data;
  // US prices have no spread tables.
  const hasSteps = spreads.data || info?.exchangeCountryCode === InvestmentExchangeCountryCode.Us;
  // Missing data is checked before errors, so a failed refresh does not take the form away as long
  // as the earlier data is still held. Buying power is compared with undefined because 0 is a
  // valid balance that must still open the form.
  if (!info || !quotes || !hasMeans || !hasSteps) {
    const meansError = isPurchase ? cash.hasInvestmentBalanceError : selling.error;
    return stock.hasError || meansError || spreads.error ? (
      <FullscreenError
        withNavbar
        refetch={() => Promise.all([stock.infoRefetch(), stock.quotesRefetch(), refetchMeans(), spreads.refetch()])}
      />
    ) : (
      <FullscreenLoadingWheel withNavbar />
    );
  }

  return (
    <OrderFlow
      info={info}
      quotes={quotes}
      orderDirection={tradeDirection}
      editModeParams={editModeParams}
      spreadTables={spreads.data?.spreadTables}
      tmAccountId={cash.tmAccountId}
      accounts={accounts}
      buyingPower={cash.buyingPower}
      stockSellingPower={selling.data?.investmentStockSellingPowerV2.sellingPower}
      onRefresh={() => void stock.quotesRefetch()}
      onPullToRefresh={[stock.quotesRefetch, refetchMeans]}
    />
  );
}

/**
 * What the forms take, less the three props that OrderFlow works out itself, with info and quotes
 * known to be loaded.
 */
type FlowProps = Omit<OrderFormProps, 'orderTypeOptions' | 'isPreviewing' | 'onPressReview'> & {
  info: OrderStockInfo;
  quotes: OrderStockQuotes;
};

/** The form has no way to the order as it is now; the page behind it shows that. */
const OUTDATED: readonly string[] = [InvestmentGqlErrorCodes.changedSince, InvestmentGqlErrorCodes.orderNotOpen];

/** A date in the payload is an instant; the bank keeps the day. */
const dayOf = (expiryDate: string | undefined) => expiryDate && toHongKongDay(expiryDate);

/**
 * Renames the preview's id and share price to the names that ReviewedOrder uses.
 */
const priced = (order: InvestmentOrderPreviewFragment) => ({
  ...order,
  orderId: order.id,
  marketPrice: order.exchangeSharePrice,
});

/**
 * Takes quantity and limit price from the booked order but keeps the rest of the payload, such as
 * the size as entered. If 1,000 of money was reviewed as 100 shares and booked as 98, the success
 * page gets 98 shares while entered still says 1,000.
 */
const asBooked = ({ payload }: ReviewedOrder, order: InvestmentOrderPreviewFragment): ReviewedOrder => ({
  payload: { ...payload, sharesQuantity: order.sharesQuantity, priceLimit: order.priceLimit?.amount },
  ...priced(order),
});

function OrderFlow(props: FlowProps) {
  const { info, quotes, orderDirection, editModeParams } = props;
  const t = useTranslation();
  const [stage, setStage] = useState<InvestmentsTradeStages>(InvestmentsTradeStages.INPUT);
  // Stays set after the sheet closes, since the headline and the success page still read it. The
  // next review overwrites it.
  const [reviewed, setReviewed] = useState<ReviewedOrder>();
  const confirmation = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [preview, { loading: isPreviewing }] = useCreateUnconfirmedInvestmentOrderMutation();
  // The choice of order types depends on whether an open order is being changed, not just on what
  // the stock offers.
  const orderTypeOptions = useOrderTypeOptions(
    getAvailableOrderTypes({ isEditMode: Boolean(editModeParams), availableOrderTypes: info.availableOrderTypes }),
  );

  // The sheet is hidden on either outcome, before any page or alert takes its place. A refusal
  // with a known code leaves the stage at INPUT, so the customer is back at the filled-in form; an
  // unknown code leads to FAIL.
  const submission = useSubmission(submitStockOrder, {
    onDone(order) {
      confirmation.hide();
      if (openEndedOrder(order)) return;
      // The price may have moved since the review, and after a lost answer the bank may have an earlier order.
      if (order) setReviewed((latest) => latest && asBooked(latest, order));
      // Also reached when the answer carries no order; the success page then shows the figures as
      // reviewed.
      setStage(InvestmentsTradeStages.COMPLETED);
    },
    onRefused({ errorCode }) {
      confirmation.hide();
      // The price may be why, and the next review turns the entered money into shares at the one on the screen.
      props.onRefresh();
      // What the customer can put right is said over the form.
      if (Object.hasOwn(InvestmentGqlErrors, errorCode)) {
        // For an outdated order, the only useful way on is back to the page behind. The other
        // codes pass undefined, which leaves the button to the alert.
        const primaryButton = OUTDATED.includes(errorCode)
          ? { label: t('common.cta.ok'), onPress: () => NavigationService.goBack() }
          : undefined;
        openErrorAlert({ errorCodeToTranslate: errorCode, primaryButton });
      } else setStage(InvestmentsTradeStages.FAIL);
    },
  });

  function show(payload: ReviewPayload, order: Omit<ReviewedOrder, 'payload'>) {
    setReviewed({ payload, ...order });
    confirmation.show();
  }

  /** The sheet opens only with the bank's answer to this very order. */
  async function onPressReview(payload: ReviewPayload) {
    const { orderId, estimatedCost, estimatedFees } = payload;
    // A payload that brings its own order id, cost and fees is a change to an open order, so no
    // preview is created. The last trade price falls back to 0 when there is none, which shows
    // only if the payload has no limit price.
    if (orderId && estimatedCost && estimatedFees) {
      show(payload, { orderId, estimatedCost, estimatedFees, marketPrice: quotes.lastTradePrice ?? 0 });
      return;
    }
    // Three ways out: a priced order opens the sheet, an answer without an order gives the general
    // alert, and a thrown error gives the alert for its code. In the last two the form stays as it
    // was and an earlier review is left untouched.
    try {
      const { data } = await preview({
        variables: {
          input: {
            orderDirection,
            orderType: payload.orderType,
            exchangeCountryCode: info.exchangeCountryCode,
            ticker: info.ticker,
            ric: info.ric,
            priceLimit: payload.priceLimit
              ? {
                  amount: payload.priceLimit,
                  currency: info.tradingCurrency === 'HKD' ? CurrencyCode.HKD : CurrencyCode.USD,
                }
              : undefined,
            sharesQuantity: payload.sharesQuantity,
            isOddLotOrder: payload.isOddLotOrder,
            orderTerm: payload.orderTerm,
            expiryDate: dayOf(payload.expiryDate),
          },
        },
      });
      const order = data?.createInvestmentOrderV2;
      if (order) show(payload, priced(order));
      else openErrorAlert();
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  // Builds the submission from the reviewed order, not from the form, so what is sent is what the
  // sheet showed. orderId is the preview's id for a new order and the open order's id for a
  // change.
  function confirm({ payload, orderId, estimatedFees }: ReviewedOrder) {
    const { sharesQuantity, priceLimit, entered, orderType } = payload;
    const terms: { orderTerm?: InvestmentOrderTerm; expiryDate?: string } = {
      orderTerm: payload.orderTerm,
      expiryDate: dayOf(payload.expiryDate),
    };
    const order = { orderId, ric: info.ric, orderDirection, orderType, sharesQuantity, priceLimit, entered, ...terms };
    // A change also sends the fees and trading day that were reviewed, and the differences from
    // the open order. The quantity is a signed difference from the unexecuted part: with 300
    // shares open, entering 500 gives 200 and entering 100 gives -200. Decimal keeps fractions
    // exact, where plain numbers would make 0.3 - 0.1 come out as 0.19999999999999998. An
    // unchanged price is passed as undefined.
    submission.submit(
      editModeParams
        ? {
            ...order,
            reviewedFees: estimatedFees.totalAmount.amount,
            reviewedDay: payload.tradingDay,
            changeItems: getOrderChangeItemsInput({
              price: priceLimit === editModeParams.priceLimit ? undefined : priceLimit,
              sharesQuantity: new Decimal(sharesQuantity).minus(editModeParams.unexecutedQuantity).toNumber(),
              currency: info.tradingCurrency,
            }),
          }
        : order,
    );
  }

  // The check on reviewed also narrows its type, as Success needs an order.
  if (stage === InvestmentsTradeStages.COMPLETED && reviewed) {
    return <Success order={reviewed} info={info} orderDirection={orderDirection} />;
  }
  const Form = FORMS[orderDirection][info.exchangeCountryCode];
  const hasFailed = stage === InvestmentsTradeStages.FAIL;
  // The sheet is kept closed whenever the submission has a page of its own to show, so the two do
  // not overlap. The wording about an earlier order is passed for new orders only.
  return (
    <SubmissionFrame
      submission={submission}
      onLeave={() => NavigationService.goBack()}
      headline={reviewed && <OrderSize entered={reviewed.payload.entered} currency={info.tradingCurrency} />}
      wording={editModeParams ? undefined : getEarlierOrderWording(t)}
    >
      {/* It stays as it was filled in, for when the customer comes back to it. */}
      <View style={hasFailed ? styles.hidden : styles.form} aria-hidden={hasFailed}>
        <Form
          {...props}
          orderTypeOptions={orderTypeOptions}
          isPreviewing={isPreviewing}
          onPressReview={onPressReview}
        />
      </View>
      {hasFailed && (
        <FailedOrder isChange={Boolean(editModeParams)} onReturn={() => setStage(InvestmentsTradeStages.INPUT)} />
      )}
      {reviewed && (
        <InvestmentsOrderConfirmationModal
          order={reviewed}
          info={info}
          orderDirection={orderDirection}
          isMarketClosed={quotes.marketStatus === InvestmentMarketStatus.Closed}
          isVisible={confirmation.isVisible && !submission.page}
          isLoading={submission.isSubmitting}
          onClose={confirmation.hide}
          onConfirm={() => confirm(reviewed)}
        />
      )}
      {errorAlert}
    </SubmissionFrame>
  );
}

/**
 * Retry only sets the stage back to INPUT, which uncovers the form that stayed mounted; nothing is
 * sent again until the customer reviews and confirms once more. Close leaves the screen.
 */
function FailedOrder({ isChange, onReturn }: { isChange: boolean; onReturn: () => void }) {
  const t = useTranslation();
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'alert',
        title: t(isChange ? 'investments.order.fail.title.edit' : 'investments.order.fail.title'),
        description: t(isChange ? 'investments.order.fail.description.edit' : 'investments.order.fail.description'),
      }}
      primaryBtn={{ label: t('investments.order.fail.retry'), onPress: onReturn }}
      secondaryBtn={{ label: t('common.cta.close'), onPress: () => NavigationService.goBack() }}
    />
  );
}

/** So much money, or so many shares. */
const OrderSize = ({ entered, currency }: { entered: EnteredSize; currency: string }) =>
  'money' in entered ? (
    <Amount fontSize="l" amount={entered.money} currencyLabel={currency} />
  ) : (
    <ShareCount shares={entered.shares} />
  );

/**
 * With display none the form takes no space but stays mounted, so its own state survives the
 * failure page.
 */
const styles = StyleSheet.create({ form: { flex: 1 }, hidden: { display: 'none' } });
