import { Amount } from '#/components/amount/Amount';
import { formatCurrency } from '#/components/numbers/money';
import { useTypedSelector } from '#/core/state/hooks';
import { selectBillPayment } from '../flow/billPaymentSlice';

export function BillAmount() {
  const { amount = 0, currency } = useTypedSelector(selectBillPayment).data;
  return (
    <Amount
      fontSize="l"
      amount={amount}
      currencyLabel={currency}
      amountFormatter={(value) => formatCurrency(value, currency)}
    />
  );
}
