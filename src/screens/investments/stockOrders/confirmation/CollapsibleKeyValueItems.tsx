/*
 * Lists the net amount of an order, followed by one row for each fee in the order the bank gives
 * them. It adds nothing up; the total with fees is worked out by the confirmation sheet that shows
 * these rows.
 */
import '#/domain/investments/orders/orderTexts';
import './texts';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { getTradingFeeTranslation } from '#/domain/investments/orders/orders';

/**
 * Each fee brings its own currency, while the cost is labelled with the stock's trading currency.
 */
type Props = {
  estimatedCost: { amount: number };
  estimatedFees: { fees: readonly { name: string; amount: { amount: number; currency: string } }[] };
  info: { tradingCurrency: string };
};

/** What an order comes to, and what the bank and the market charge for it. */
export function CollapsibleKeyValueItems({ estimatedCost, estimatedFees, info }: Props) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  // Without fees only the net amount remains. A fee's test ID comes from its untranslated name, so
  // it is the same in every language: a fee named LEVY gets lbl_fee_levy. Two fees of one name
  // would share an ID.
  const keyValues: KeyValueItemType[] = [
    {
      keyTitle: t('investments.order.confirmation.fields.netAmount'),
      value: amountWithCurrency(estimatedCost.amount, info.tradingCurrency),
      labelTestID: 'lbl_order_amount',
    },
    ...estimatedFees.fees.map(({ name, amount }) => ({
      keyTitle: getTradingFeeTranslation(translate, name),
      value: amountWithCurrency(amount.amount, amount.currency),
      labelTestID: `lbl_fee_${name.toLowerCase()}`,
    })),
  ];
  return <KeyValueItems keyValues={keyValues} hasMargin={false} />;
}
