import type { Numeric } from '#/components/numbers/decimalText';
import { formatDecimal } from '#/components/numbers/decimalText';
import { toPlainText } from '#/platform/keyboard/plainText';

/** A leading number, whatever follows it. Commas are for the eye. */
export function readBound(text: string): number | undefined {
  const [digits] = /^\s*(\d+\.?\d*|\.\d+)/.exec(toPlainText(text).replaceAll(',', '')) ?? [];
  return digits === undefined ? undefined : Number(digits);
}

/** With the decimals that the bound has: rounding it would change the filter. */
export const showBound = (bound: Numeric | null | undefined): string => (bound ? formatDecimal(bound) : '');
