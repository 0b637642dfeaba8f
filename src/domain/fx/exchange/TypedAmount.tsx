import { Amount } from '#/components/amount/Amount';
import { FxInputType } from '#/core/graphql/schema.generated';
import type { ExchangeAmounts } from '../calculator/ExchangeAmounts';
import type { ExchangeSidesState } from '../pickers/useExchangeSides';

type Props = {
  sides: Pick<ExchangeSidesState, 'sell' | 'buy'>;
  amounts: Pick<ExchangeAmounts, 'inputType' | 'sellAmount' | 'buyAmount'>;
};

/** The side that was typed: the other one follows the rate. */
export function TypedAmount({ sides, amounts: { inputType, sellAmount, buyAmount } }: Props) {
  const isSell = inputType === FxInputType.Sell;
  return (
    <Amount
      fontSize="l"
      amount={isSell ? sellAmount : buyAmount}
      currencyLabel={(isSell ? sides.sell : sides.buy).currency}
    />
  );
}
