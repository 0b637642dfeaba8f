/*
 * Renders the result of an order that was placed or changed: a tick, wording picked by edit and
 * order type, a summary with the total, and the ways onward. On mount it looks up the order's
 * activity id, which the button that opens the order depends on. Going back, opening the order and
 * starting a plan share one exit function, so the completion event is tracked before the
 * navigation runs.
 */
import '#/domain/investments/orders/orderTexts';
import './texts';
import '../form/texts';
import { StyleSheet, View } from 'react-native';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import {
  InvestmentExchangeCountryCode,
  InvestmentOrderDirection,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useInvestmentOrderActivityQuery } from '#/domain/investments/orders/orderChange.generated';
import { getOrderDirectionLabel, getTotalCostWithFeesFromUnconfirmedOrder } from '#/domain/investments/orders/orders';
import { goOnToOrder } from '../../common/placedOrder';
import { RecurringOrderBanner } from '../../plans/controls/RecurringOrderBanner';
import { useStockName } from '../../product/quotes/useStockName';
import type { OrderStockInfo } from '../quotes/useInvestmentOrderData';
import { stockTradingTaggings } from '../stockTradingTaggings';
import type { ReviewedOrder } from './InvestmentsOrderConfirmationModal';
import { ZephyrFooter } from './ZephyrFooter';

type Props = { order: ReviewedOrder; info: OrderStockInfo; orderDirection: InvestmentOrderDirection };

/** The market has the order; whether it has traded shows under the activities. */
export function Success({ order, info, orderDirection }: Props) {
  const t = useTranslation();
  const name = useStockName(info);
  // Two ids meet here. orderId names the order for the activity query, while payload.orderId is
  // present just for a change of an open order and picks the edit title.
  const { payload, orderId, marketPrice } = order;
  // With 'no-cache' the answer comes from the network and isn't kept, so an earlier answer that
  // still lacked an activity id can't be reused here.
  const { data, loading } = useInvestmentOrderActivityQuery({ variables: { id: orderId }, fetchPolicy: 'no-cache' });
  // Undefined while the query runs, when it fails and when the order has no activity yet. Once
  // loading ends without an id, the secondary button goes away and "Got it" is left.
  const activityId = data?.investmentOrder?.activityId;
  const isLimit = payload.orderType === InvestmentOrderType.Limit;
  const arePlansOn = useIsCustomerFeatureFlagEnabled('invest_sip_us_stock');
  // The plan banner needs all four: the flag, a stock that trades in fractions, a purchase and a
  // US listing. A sale of the same stock shows no banner.
  const canBePlan =
    arePlansOn &&
    info.supportFractionalTrading &&
    orderDirection === InvestmentOrderDirection.Buy &&
    info.exchangeCountryCode === InvestmentExchangeCountryCode.Us;

  // Takes the navigation as a callback, so that every button here reports the same attributes and
  // the event goes out before the screen can be left.
  function leave(goOn: () => void) {
    // The price is the limit where the payload has one, otherwise marketPrice. A limit of 95 with
    // the market at 97 is tracked as 95, and a market order at that moment as 97.
    Tagger.track(stockTradingTaggings.invest_stock_trading_order_completed, {
      [EventTaggingAttributeName.Direction]: orderDirection,
      [EventTaggingAttributeName.Market]: info.exchangeCountryCode,
      [EventTaggingAttributeName.OrderType]: payload.orderType,
      [EventTaggingAttributeName.Price]: payload.priceLimit ?? marketPrice,
      [EventTaggingAttributeName.Ric]: info.ric,
      [EventTaggingAttributeName.Shares]: payload.sharesQuantity,
    });
    goOn();
  }

  // The label key of the total is built from orderDirection, so a new direction would need a text
  // of its own. The total itself includes fees and is worked out from the reviewed order together
  // with the direction.
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t(payload.orderId ? 'investments.order.success.title.edit' : 'investments.order.success.title'),
        description: t(
          isLimit ? 'investments.order.success.description.limit' : 'investments.order.success.description.market',
        ),
      }}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: () => leave(() => NavigationService.goBack()) }}
      secondaryBtn={
        // It has its place while its activity is looked up, or "Got it" would move.
        activityId || loading
          ? {
              label: t('investments.order.success.viewOrder'),
              isLoading: !activityId,
              // The check narrows the id for goOnToOrder, and a press during the lookup neither
              // navigates nor tracks a completion.
              onPress: () => activityId && leave(() => goOnToOrder(activityId)),
            }
          : undefined
      }
      belowCard={
        <>
          {canBePlan && (
            <RecurringOrderBanner
              onPress={() =>
                leave(() => NavigationService.replace(Routes.InvestmentsStockRecurringOrderScreen, { ric: info.ric }))
              }
            />
          )}
          {orderDirection === InvestmentOrderDirection.Buy && <ZephyrFooter />}
        </>
      }
    >
      <View style={styles.logo}>
        <StockCompanyLogo ticker={info.ticker} size="MD" />
      </View>
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.Category
          categories={[
            { keyTitle: getOrderDirectionLabel(orderDirection, t), value: name },
            { keyTitle: t('investments.order.confirmation.fields.stock'), value: formatStockTitle(info.ric) },
            {
              keyTitle: t('investments.order.confirmation.fields.quantity'),
              value: addCommas(String(payload.sharesQuantity)),
            },
            {
              keyTitle: t(`investments.order.confirmation.fields.total.${orderDirection}`),
              value: amountWithCurrency(
                getTotalCostWithFeesFromUnconfirmedOrder({ ...order, orderDirection }),
                info.tradingCurrency,
              ),
            },
          ]}
        />
      </ConfirmationFieldGroup>
    </ConfirmationTemplate>
  );
}

const styles = StyleSheet.create({ logo: { alignItems: 'center', paddingBottom: 12 } });
