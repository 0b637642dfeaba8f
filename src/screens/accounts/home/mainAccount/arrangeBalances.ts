import { CurrencyCode } from '#/core/graphql/schema.generated';

type Balance = { currencyCode: string; balanceHkdEquivalent: number | null };

const ALWAYS_SHOWN = 3;

const isHkd = ({ currencyCode }: Balance) => Number(currencyCode === CurrencyCode.HKD);
const worth = ({ balanceHkdEquivalent }: Balance) => balanceHkdEquivalent ?? 0;

/** Hong Kong dollars first, then the most valuable. The rest is folded into one row, unless that saves none. */
export function arrangeBalances<Entry extends Balance>(balances: readonly Entry[]) {
  const sorted = [...balances].sort((a, b) => isHkd(b) - isHkd(a) || worth(b) - worth(a));
  const shownCount = sorted.length > ALWAYS_SHOWN + 1 ? ALWAYS_SHOWN : sorted.length;
  return { shown: sorted.slice(0, shownCount), folded: sorted.slice(shownCount) };
}
