import assert from 'node:assert/strict';
import { test } from 'node:test';
import { domains } from '../domains.ts';
import { type Bank, createBank } from '../frame/bank.ts';
import { copy } from '../frame/changes.ts';
import { DAY, HOUR } from '../frame/time.ts';
import { beginAt } from '../testing/beginAt.ts';

test('ten weeks that pass at once leave the same money and messages as if they pass hour by hour', (t) => {
  beginAt(t);
  const atOnce = createBank(domains);
  const hourly = createBank(domains);
  Object.assign(hourly.state, copy(atOnce.state));
  const [known, posted] = [atOnce.state.notifications.length, atOnce.state.ledger.postings.length];

  atOnce.clock.advance(70 * DAY);
  for (let passed = 0; passed < 70 * DAY; passed += HOUR) hourly.clock.advance(HOUR);

  const tellWhatHappened = ({ state }: Bank) => ({
    // A new card gets any number.
    messages: state.notifications
      .slice(known)
      .map(({ createdAt, customerId, body }) => `${createdAt} ${customerId} ${body.en.replace(/ending \d{4}/, '')}`)
      .sort(),
    money: state.ledger.postings
      .slice(posted)
      .map(
        ({ at, entries }) =>
          `${at} ${entries.map(({ accountId, unit, amount }) => `${accountId} ${unit} ${amount}`).join()}`,
      )
      .sort(),
  });
  const { messages, money } = tellWhatHappened(atOnce);
  assert.ok(messages.length > 20 && money.length > 100);
  assert.deepEqual(tellWhatHappened(hourly), { messages, money });
});
