/*
 * Lists an account's locked balances, one row per currency with a lock icon, each opening the
 * account screen for that currency. Zero balances are filtered out first, and what remains decides
 * between a card and nothing at all. Loading, failure and emptiness are tested in that order.
 */
import { DividedRows } from '#/components/listingCard/DividedRows';
import '../texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CurrencyBalanceFragment } from '#/domain/accounts/accounts.generated';
import { CurrencyItem } from './CurrencyItem';
import { LoadingCard } from './LoadingCard';
import type { ModuleQuery } from './ModuleQuery';

type Props = ModuleQuery & { zuzuvOvuvAccount?: { currencyBalances: readonly CurrencyBalanceFragment[] } };

/** Locked money counts towards the total, so the cards would not add up without it. */
export function ZuzuvOvuvModule({ zuzuvOvuvAccount, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.zuzuvOvuv.card.title');
  // Balances of 0, 50 and 0 leave one row. A missing account gives an empty list, so the tests
  // below need no null check.
  const held = zuzuvOvuvAccount?.currencyBalances.filter(({ balance }) => balance !== 0) ?? [];

  // Few customers have any, and a skeleton would only vanish again.
  if (isLoading) return held.length > 0 ? <LoadingCard title={title} /> : null;
  // Must precede the empty test: after a failure without data the list is empty too, and the
  // section would vanish instead of offering a retry.
  if (hasError) return <ErrorCard title={title} refetch={refetch} />;
  if (held.length === 0) return null;
  return (
    <ListingCard title={title}>
      <DividedRows>
        {held.map(({ id, currencyCode, balance, balanceHkdEquivalent }) => (
          <CurrencyItem
            key={id}
            currency={currencyCode}
            balance={balance}
            hkdEquivalent={balanceHkdEquivalent}
            bottomRightIcon="lockOn"
            onPress={() =>
              NavigationService.navigateWithParams(Routes.ZuzuvOvuvAccount, { denomination: currencyCode })
            }
          />
        ))}
      </DividedRows>
    </ListingCard>
  );
}
