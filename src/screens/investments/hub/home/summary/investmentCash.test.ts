/*
 * Visits the hub's cash hook three times against a local bank, with a transfer of 100 between the
 * second visit and the third. The visits share one store, and each returns the cash figure of
 * every render, so the checks can look at the first, the last or all of them.
 */
import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import {
  OwnTransferAccountsDocument,
  TransferBetweenOwnAccountsDocument,
} from '#/domain/payments/ownAccounts/ownAccounts.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePortfolioAndCashValueData } from './usePortfolioAndCashValueData';

const bank = withLocalBank();

test('the investing hub shows its cash at once on a second visit, but never the cash from before a transfer', async () => {
  const store = await bindAs(bank, 'ada');
  async function visit() {
    // The figures are gathered during render, since `result.current` holds just the latest one and
    // would miss a stale balance that shows briefly.
    const shown: unknown[] = [];
    const { result, unmount } = await renderHookWithApp(
      () => {
        const { cashValueDataProps, ...rest } = usePortfolioAndCashValueData();
        shown.push(cashValueDataProps?.totalCashValueHkd);
        return rest;
      },
      { store },
    );
    await waitFor(() => expect(result.current.isCashValueDataLoading).toBe(false));
    await unmount();
    return shown;
  }

  const first = await visit();
  const before = first.at(-1);
  expect(first[0]).toBeUndefined();
  expect((await visit())[0]).toBe(before);

  const { data } = await apolloClient.query({ query: OwnTransferAccountsDocument });
  await apolloClient.mutate({
    mutation: TransferBetweenOwnAccountsDocument,
    variables: {
      input: {
        requestId: 'to-investments',
        fromAccountId: data?.customer.mainAccount?.id ?? '',
        toAccountId: data?.investmentBalanceV2?.tmAccountId ?? '',
        amount: 100,
        currency: CurrencyCode.HKD,
      },
    },
  });

  const after = await visit();
  // This covers the whole visit: with 1,000 before, the list may hold undefined and 1,100, but no
  // 1,000.
  expect(after).not.toContain(before);
  expect(after.at(-1)).toBe(Number(before) + 100);
});
