/*
 * Turns the money of a previewed order into rows for the confirmation: first the amount without
 * fees, then the fees in the order in which the bank lists them, so two fees make three rows.
 */
import '../../stockOrders/confirmation/texts';
import '#/domain/investments/orders/orderTexts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import type { InvestmentOrderPreviewFragment } from '#/domain/investments/orders/orders.generated';

type Money = { amount: number; currency: string };

const write = ({ amount, currency }: Money) => amountWithCurrency(amount, currency);

/** The money of an order: what it comes to without fees, and each fee. */
export function useFeeItems() {
  const t = useTranslation();
  const dynamicT = useDynamicTranslation();

  // The label of a fee is looked up by the name in the bank's answer, which the compiler can't
  // check. A name without a text is shown as it is, so a new kind of fee still gets its row.
  return ({ estimatedCost, estimatedFees }: InvestmentOrderPreviewFragment) =>
    [
      {
        keyTitle: t('investments.order.confirmation.fields.netAmount'),
        value: write(estimatedCost),
        labelTestID: 'lbl_confirm_order_amount',
      },
      ...estimatedFees.fees.map(({ name, amount }) => ({
        keyTitle: dynamicT(`investments.order.confirmation.fields.${name}`, {
          fallback: name,
          logNamespace: 'ConfirmOrderFeeType',
          squad: Squad.INVESTMENTS,
          journey: Journey.INVESTMENT_CRYPTO,
        }),
        value: write(amount),
        labelTestID: `lbl_confirm_fee_${name}`,
      })),
    ] satisfies KeyValueItemType[];
}
