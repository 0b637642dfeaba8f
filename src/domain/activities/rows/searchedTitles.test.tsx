/*
 * Checks that a customer who types a row's title into the search finds that row's record. It reads
 * the activities of three practice customers from a local bank, keeps one record of each kind,
 * renders each in each supported language and searches for the title it shows. The practice data
 * is prepared once, before any customer is bound.
 */
import { screen, within } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { setAppLocale } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import type { ActivityRecord } from '../records/ActivityRecord';
import { ActivitiesDocument } from '../records/activities.generated';
import { ActivityListItem } from './ActivityListItem';

const PAGE = 100;
const bank = withLocalBank();

/**
 * Follows the cursor until no page is left, so 250 records arrive as 100, 100 and 50. A reply
 * without activities gives an empty list.
 */
async function read(text?: string, after: string | null = null): Promise<ActivityRecord[]> {
  const variables = { includePending: true, first: PAGE, after, filter: text ? { text } : undefined };
  // Bypasses the cache so that each search is answered by the bank and not from an earlier read.
  const { data } = await apolloClient.query({ query: ActivitiesDocument, variables, fetchPolicy: 'no-cache' });
  const { items = [], pageInfo } = data?.customer.activities ?? {};
  return pageInfo?.hasNextPage ? [...items, ...(await read(text, pageInfo.endCursor))] : [...items];
}

/** One record of each kind. */
function sample(records: readonly ActivityRecord[]): ActivityRecord[] {
  const kinds = new Set<string>();
  return records.filter(({ __typename, category, movement, ...record }) => {
    // Only some record types have these fields. Reflect.get gives undefined for the others, which
    // join turns into an empty part of the key.
    const details = ['kind', 'cashbackType', 'bonus', 'transactionType'].map((name) => Reflect.get(record, name));
    const kind = [__typename, category, movement, ...details].join();
    const isFirst = !kinds.has(kind);
    // The first record of a kind is kept and later ones with the same key are dropped, which
    // limits the number of renders and searches.
    kinds.add(kind);
    return isFirst;
  });
}

// A month brings what runs by itself, and some loans end before their time.
beforeAll(async () => {
  const practice = createPracticeClient(bank.url);
  // The scenarios run one after the other, and before the clock moves, so the 35 days pass with
  // both in place.
  for (const scenario of ['loan-called-in', 'loan-written-off']) await practice.scenario('daniel', scenario);
  await practice.advanceClock({ days: 35 });
});

test.each(['ada', 'carmen', 'daniel'] as const)(
  'the rows of %s are found by what they say',
  async (name) => {
    const store = await bindAs(bank, name);
    const records = sample(await read());
    // Collected instead of failing at once, so one run names each title that can't be found.
    const missing: string[] = [];
    for (const locale of Object.values(SupportedLanguages)) {
      store.dispatch(setAppLocale(locale));
      for (const record of records) {
        const { unmount } = await renderWithApp(<ActivityListItem activity={record} />, { store });
        // Takes the first non-empty text in the row as its title, so the title must come before
        // the row's other texts.
        const title = String(within(screen.getByTestId('ActivityRow')).getAllByText(/./)[0]?.props.children);
        await unmount();
        // Compares ids across all pages of the result, since other records may share the title and
        // come first.
        if (!(await read(title)).some(({ id }) => id === record.id)) missing.push(`${record.__typename}: ${title}`);
      }
    }
    expect(missing).toEqual([]);
  },
  120_000,
);
