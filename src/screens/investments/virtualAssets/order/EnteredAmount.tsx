import { Amount } from '#/components/amount/Amount';
import { formatDecimal } from '#/components/numbers/decimalText';
import type { EnteredSize } from '../confirmation/SubmitOrderParams';
import { DEFAULT_DENOMINATION, InputMode } from './constants';

/** An order as the customer thinks of it: so many dollars, or so much of the asset. */
export function EnteredAmount({ entered: { inputMode, size }, asset }: { entered: EnteredSize; asset: string }) {
  const isFiat = inputMode === InputMode.FIAT;
  return (
    <Amount
      fontSize="l"
      amount={isFiat ? size : formatDecimal(size)}
      currencyLabel={isFiat ? DEFAULT_DENOMINATION : asset}
    />
  );
}
