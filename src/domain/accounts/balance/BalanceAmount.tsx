/*
 * Shows a balance in HKD, or a fixed placeholder in its place while it is hidden.
 */
import { Amount, type AmountProps } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { CurrencyCode } from '#/core/graphql/schema.generated';

export type AmountOptions = Omit<AmountProps, 'amount' | 'currencyLabel'>;

type Props = { balance: number; isHidden?: boolean; amountOptions?: AmountOptions };

export function BalanceAmount({ balance, isHidden, amountOptions }: Props) {
  // The options are spread first, so they cannot replace the amount or the currency.
  return <Amount {...amountOptions} amount={isHidden ? HIDDEN_AMOUNT : balance} currencyLabel={CurrencyCode.HKD} />;
}
