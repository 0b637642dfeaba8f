/*
 * Makes sure that one pair’s rate is not shown for another. A stub link answers the first pair and
 * leaves the second one hanging, while the test notes the quote the hook gives on each render
 * after the change.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useLiveQuote } from './useLiveQuote';

jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));

const quoteFor = (pair: object) => ({
  ...{ __typename: 'FxQuote', quoteId: 'first', rate: 7.8, fee: 0, originalFee: 0, baseRate: null, markup: null },
  ...{ baseMarkup: null, volumeBasedMarkupDiscount: null, kivPlusMarkupDiscount: null },
  ...{ promotionalMarkupDiscount: null, promotionalOverriddenMarkup: null, validFrom: '', secondsToShow: 30 },
  ...pair,
});

test('after a change of currency the old pair’s rate never shows, not even while the new quote is slow', async () => {
  apolloClient.setLink(
    new ApolloLink(
      ({ variables: { input } }) =>
        new Observable((observer) => {
          // Without an answer the GBP request stays in flight, which holds the hook in the state
          // to be tested.
          if (input.buyCurrency === CurrencyCode.GBP) return;
          const { buyCurrency, sellCurrency } = input;
          observer.next({ data: { requestFX: quoteFor({ buyCurrency, sellCurrency }) } });
          observer.complete();
        }),
    ),
  );
  // Collects each GBP render, because a stale quote that shows for a single render would be gone
  // from the final result.
  const shown: (string | undefined)[] = [];
  const initialProps: { buyCurrency: CurrencyCode } = { buyCurrency: CurrencyCode.USD };
  const { result, rerender } = await renderHookWithApp(
    ({ buyCurrency }) => {
      const live = useLiveQuote({ buyCurrency, sellCurrency: CurrencyCode.HKD, isHeld: false });
      if (buyCurrency === CurrencyCode.GBP) shown.push(live.quote?.buyCurrency);
      return live;
    },
    { initialProps },
  );
  // The first quote has to arrive before the change, or there would be no old rate to show.
  await waitFor(() => expect(result.current.quote?.buyCurrency).toBe(CurrencyCode.USD));

  await rerender({ buyCurrency: CurrencyCode.GBP });
  // An empty set would fail here too, so at least one GBP render must have been noted.
  expect(new Set(shown)).toEqual(new Set([undefined]));
});
