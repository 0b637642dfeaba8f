/*
 * Fills the confirmation modal for a purchase with its rows, title and button label. The fee and
 * units are estimated here from the amount, the product's rate and the price; the modal's own
 * props pass through untouched. Single orders and plans use one list of rows, in which the rows
 * that do not apply are hidden rather than removed.
 */
import '../texts';
import '#/domain/investments/orders/orderTexts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatQuantity } from '#/domain/funds/fundFigures';
import { MutualFundOrderInstruction } from '#/domain/funds/MutualFundOrderInstruction';
import {
  type MutualFundOrderConfirmationModalProps,
  MutualFundOrderConfirmationModalV2,
} from '../confirmation/MutualFundOrderConfirmationModalV2';
import { estimatePurchase } from './amountRules';

type Props = Pick<
  MutualFundOrderConfirmationModalProps,
  'isVisible' | 'product' | 'fundName' | 'isConfirming' | 'onConfirm' | 'closeModal'
> & {
  shareClass: string;
  amount: number | undefined;
  nav: number | undefined;
  isRecurring: boolean;
  /** The customer has a plan already, which this order changes. */
  isChange: boolean;
  runDay: string;
  dateItems: KeyValueItemType[];
};

export function PurchaseConfirmation({
  shareClass,
  amount,
  nav,
  isRecurring,
  isChange,
  runDay,
  dateItems,
  ...modal
}: Props) {
  const t = useTranslation();
  // Read from the rest object and not destructured in the signature, because the modal needs both
  // as well.
  const { product, fundName } = modal;
  const feeRate = isRecurring ? product.planFeeRate : product.subscriptionFeeRate;
  // The fee is rounded up and the units down, so the estimate does not flatter the customer. An
  // amount of 333 at a rate of 0.015 and a price of 12.5 gives a fee of 4.995, shown as 5.00, and
  // 328 / 12.5 = 26.24 units. A missing amount counts as 0.
  const estimate = estimatePurchase(amount ?? 0, feeRate, nav);
  const instruction = isRecurring ? MutualFundOrderInstruction.RecurringBuy : MutualFundOrderInstruction.Buy;

  // Units are hidden for a plan, whose later purchases have prices not yet known, and when the
  // estimate is missing or 0.
  const rows: KeyValueItemType[] = [
    { keyTitle: t('mutualFunds.order.confirmation.fund'), value: fundName, multipleLines: true },
    { keyTitle: t('mutualFunds.order.confirmation.shareClass'), value: shareClass },
    { keyTitle: t('mutualFunds.order.confirmation.isin'), value: product.isin },
    { keyTitle: t('mutualFunds.order.confirmation.amount'), value: amountWithCurrency(amount, product.currency) },
    { keyTitle: t('mutualFunds.order.confirmation.fee'), value: amountWithCurrency(estimate.fee, product.currency) },
    {
      keyTitle: t('mutualFunds.order.confirmation.estimatedUnits'),
      value: formatQuantity(estimate.units),
      isFieldHidden: isRecurring || !estimate.units,
    },
    {
      keyTitle: t('investments.order.confirmation.fields.frequency'),
      value: t('investments.order.frequency.monthly.fixedDate', { day: runDay }),
      isFieldHidden: !isRecurring,
    },
    {
      keyTitle: t('mutualFunds.order.confirmation.account'),
      value: t('mutualFunds.order.confirmation.account.cash'),
    },
  ];

  // The filter drops the date section when it has no items, so no empty section reaches the modal.
  return (
    <MutualFundOrderConfirmationModalV2
      {...modal}
      title={t(`mutualFunds.order.confirmation.title.${instruction}`)}
      sections={[{ keyValues: rows }, { keyValues: dateItems }].filter(({ keyValues }) => keyValues.length > 0)}
      confirmLabel={t(isChange ? 'mutualFunds.order.confirm.change' : `mutualFunds.order.confirm.${instruction}`)}
    />
  );
}
