/*
 * Starts a test bank for each run and reads posts through the query interface as one customer, to
 * show how slug, id and location narrow the answer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../../testing/startTestBank.ts';

const slugs = (asked: string) => `{ contentfulDiscoverFeaturedPostCollection(${asked}) { items { slug } } }`;

test('a post is found only by what is asked for', async (t) => {
  const { as } = await startTestBank(t);
  const find = async (asked: string) =>
    (await as('ada').read(slugs(asked))).contentfulDiscoverFeaturedPostCollection.items.map(
      ({ slug }: { slug: string }) => slug,
    );

  assert.deepEqual(await find('slug: "payroll", id: ""'), ['payroll']);
  // Conditions add up: the right slug with another id finds nothing.
  assert.deepEqual(await find('slug: "payroll", id: "another"'), []);
  // deepEqual also pins the order of the posts.
  assert.deepEqual(await find('locations: ["insurance hub"]'), [
    'insurance-before-you-fly',
    'insurance-typhoon-ready',
    'insurance-no-claim-bonus',
  ]);
});
