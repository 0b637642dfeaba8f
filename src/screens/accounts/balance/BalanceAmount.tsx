/*
 * Shows a balance in Hong Kong dollars, or the hidden placeholder. The options are spread first,
 * so they cannot override the amount or the currency.
 */
import { Amount, type AmountProps } from '#/components/amount/Amount';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { HIDDEN_AMOUNT } from '#/screens/accounts/data/HIDDEN_AMOUNT';

export type AmountOptions = Omit<AmountProps, 'amount' | 'currencyLabel'>;

type Props = { balance: number; isHidden?: boolean; amountOptions?: AmountOptions };

export function BalanceAmount({ balance, isHidden, amountOptions }: Props) {
  return <Amount {...amountOptions} amount={isHidden ? HIDDEN_AMOUNT : balance} currencyLabel={CurrencyCode.HKD} />;
}
