/*
 * Shows an order for a last look before it is sent: its terms as rows, its costs and notes beneath
 * them, and the total in the footer. It computes what to display from the reviewed order and the
 * stock's info and keeps no order state of its own. Visibility, loading and both buttons belong to
 * the caller, so confirming here only calls back. The same sheet serves new orders and changes,
 * which differ in the title.
 */
import '#/domain/investments/texts';
import '#/domain/investments/orders/orderTexts';
import './texts';
import '../form/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { addCommas } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import {
  type InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { formatStockPriceAmount } from '#/domain/investments/instruments/markets';
import { getOrderDirectionLabel, getTotalCostWithFeesFromUnconfirmedOrder } from '#/domain/investments/orders/orders';
import { getIsCryptoOrDerivatives } from '../../common/labels/etfTypes';
import { useStockName } from '../../product/quotes/useStockName';
import type { OrderFeeTotalFragment } from '../form/estimates.generated';
import type { ReviewPayload } from '../form/ReviewPayload';
import type { OrderStockInfo } from '../quotes/useInvestmentOrderData';
import { CollapsibleKeyValueItems } from './CollapsibleKeyValueItems';
import { QuantityHintTooltip } from './QuantityHintTooltip';

/** An order as the bank has priced it. */
export type ReviewedOrder = {
  /**
   * The terms to be sent, with sharesQuantity already worked out even where the customer entered
   * money.
   */
  payload: ReviewPayload;
  /** The preview, or the open order that changes. */
  orderId: string;
  /**
   * Displayed only when the payload has no limit price. It can be 0 for a change to an order whose
   * stock has no last trade price.
   */
  marketPrice: number;
  estimatedCost: { amount: number; currency: string };
  estimatedFees: OrderFeeTotalFragment;
};

type Props = {
  order: ReviewedOrder;
  info: OrderStockInfo;
  orderDirection: InvestmentOrderDirection;
  isMarketClosed: boolean;
  isVisible: boolean;
  isLoading: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/** The order that will be sent, with all that it costs. */
export function InvestmentsOrderConfirmationModal({ order, info, orderDirection, isMarketClosed, ...sheet }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const name = useStockName(info);
  const { payload, estimatedCost, estimatedFees, marketPrice } = order;
  // Decides the type label, whether the price stands alone or inside the market price wording, and
  // whether the time in force is shown.
  const isLimit = payload.orderType === InvestmentOrderType.Limit;
  // The customer's limit wins over the market price: with a limit of 12.5 and a market price of
  // 12.8, the row shows 12.5. The exchange is passed along because it governs how the price is
  // formatted.
  const price = formatStockPriceAmount({
    exchangeCountryCode: info.exchangeCountryCode,
    amount: payload.priceLimit ?? marketPrice,
  });
  const priceWithCurrency = `${price} ${info.tradingCurrency}`;
  // An end date is shown only if the term is Gtd and a date is there. Every other combination, a
  // Gtd term without a date included, reads as a day order.
  const validity =
    payload.orderTerm === InvestmentOrderTerm.Gtd && payload.expiryDate
      ? t('investments.order.label.timeInForce.until', {
          date: dates.getLocalisedFormat('dayMonth', payload.expiryDate),
        })
      : t('investments.order.label.timeInForce.day');

  // The quantity is the number of shares, never the money entered, so a customer who ordered by
  // amount sees here what it comes to.
  const rows: KeyValueItemType[] = [
    {
      keyTitle: t('investments.order.confirmation.fields.instruction'),
      value: getOrderDirectionLabel(orderDirection, t),
    },
    { keyTitle: t('investments.order.confirmation.fields.stock'), value: name, multipleLines: true },
    {
      keyTitle: t('investments.order.confirmation.fields.orderType'),
      value: t(isLimit ? 'investments.orderType.limitOrder' : 'investments.orderType.marketOrder'),
    },
    {
      keyTitle: t('investments.order.confirmation.fields.price'),
      value: isLimit
        ? priceWithCurrency
        : t('investments.order.confirmation.marketPrice', { price: priceWithCurrency }),
    },
    {
      keyTitle: t('investments.order.confirmation.fields.quantity'),
      value: addCommas(String(payload.sharesQuantity)),
    },
    {
      keyTitle: t('investments.order.confirmation.fields.timeInForce'),
      value: validity,
      isFieldHidden: !isLimit,
      bottomComponent: (
        <>
          <CollapsibleKeyValueItems {...{ estimatedCost, estimatedFees, info }} />
          <NoteCard isVisible={isMarketClosed} description={t('investments.order.confirmation.hint.closed')} />
          <QuantityHintTooltip />
          <NoteCard
            isVisible={getIsCryptoOrDerivatives(info.etfTypeByKiv).isCrypto}
            type="yellow"
            description={t('investments.order.confirmation.hint.crypto')}
          />
        </>
      ),
    },
  ];
  // The direction goes into both the label's text key and the calculation, so each value of
  // InvestmentOrderDirection needs a text of its own. The currency is that of the estimated cost,
  // and the fees are counted into the same sum.
  const total: KeyValueItemType = {
    keyTitle: t(`investments.order.confirmation.fields.total.${orderDirection}`),
    value: amountWithCurrency(
      getTotalCostWithFeesFromUnconfirmedOrder({ orderDirection, estimatedCost, estimatedFees }),
      estimatedCost.currency,
    ),
    valueFontType: 'Label1BoldBlack',
  };

  // The title looks at payload.orderId, not order.orderId. The latter is set for a new order too,
  // where it holds the preview's id, and would give every order the title for a change.
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={sheet.isVisible}
      isLoading={sheet.isLoading}
      onClose={sheet.onClose}
      menuTitle={t(
        payload.orderId ? 'investments.order.confirmation.title.edit' : 'investments.order.confirmation.title',
      )}
      keyValues={rows}
      // Above the button, where no long list of fees can push it out of sight.
      footerComponent={<KeyValueItems keyValues={[total]} hasMargin={false} />}
      primaryButton={{ label: t('common.cta.confirm'), onPress: sheet.onConfirm }}
    />
  );
}
