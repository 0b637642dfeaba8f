import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Activity } from '../bank/activities/activities.ts';
import { titleWordsOf } from '../bank/activities/titles.ts';
import { readAllTexts } from './lib/textTables.ts';

/** A title's key, and the record that bears it. */
const TITLES: readonly (readonly [key: RegExp, record: (name: string) => object])[] = [
  [/^common\.icons\.transactionCategory\.(\w+)\.label$/, (category) => ({ category })],
  [
    /^transactions\.activityList\.fee\.(\w+)(?:\.\w+)?\.title$/,
    (activityFeeType) => ({ category: 'FeesCharges', activityFeeType }),
  ],
  [
    /^transactions\.activityList\.manualtransfer\.(\w+)\.title$/,
    (manualTransferReason) => ({ category: 'PeerTransfer', manualTransferReason }),
  ],
];

test('the bank finds an activity by the title that the app gives it', () => {
  const titles = Object.entries(readAllTexts()).flatMap(([key, { en = '', zh = '' }]) =>
    TITLES.flatMap(([pattern, recordOf]) => {
      const name = key.match(pattern)?.[1];
      return name ? [{ record: recordOf(name) as Activity, words: `${en} ${zh}`.toLowerCase().split(/\s+/) }] : [];
    }),
  );
  assert.ok(titles.length > 50);
  for (const { record, words } of titles) {
    const found = titleWordsOf(record, false).join('\n').toLowerCase();
    assert.deepEqual(
      words.filter((word) => !found.includes(word)),
      [],
      JSON.stringify(record),
    );
  }
});
