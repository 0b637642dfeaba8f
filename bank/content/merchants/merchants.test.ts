import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestBank } from '../../testing/startTestBank.ts';

const OFFERS = `{ contentfulSelectedMerchantCollection { items {
  offersCollection { items { title startDate endDate qrCode { url } referralCode } }
} } }`;

test('an offer runs to the end of its last day, rests with its code, and comes round', async (t) => {
  const { as, practice } = await startTestBank(t);
  type Offer = Record<'title' | 'startDate' | 'endDate', string> & { qrCode: { url: string } | null };
  const offers = async (): Promise<Offer[]> =>
    (await as('ada').read(OFFERS)).contentfulSelectedMerchantCollection.items.flatMap(
      (merchant: { offersCollection: { items: Offer[] } }) => merchant.offersCollection.items,
    );

  const before = await offers();
  const first = before.filter(({ qrCode }) => qrCode).sort((a, b) => a.endDate.localeCompare(b.endDate))[0];
  assert.match(first?.endDate ?? '', /T15:59:59\.999Z$/);
  const code = first?.qrCode?.url ?? '';
  const find = async () => (await offers()).find(({ title }) => title === first?.title);
  const daysLeft = Math.floor((Date.parse(first?.endDate ?? '') - Date.now()) / 86_400_000);

  await practice.advanceClock({ days: daysLeft });
  assert.equal((await find())?.endDate, first?.endDate);
  assert.equal((await fetch(code)).status, 200);

  await practice.advanceClock({ days: 1 });
  assert.equal(await find(), undefined);
  assert.equal((await fetch(code)).status, 404);

  await practice.advanceClock({ days: 8 });
  assert.ok(((await find())?.startDate ?? '') > (first?.endDate ?? ''));
  assert.equal((await fetch(code)).status, 200);
});

test('a merchant is listed while it has an offer', async (t) => {
  const { as, practice } = await startTestBank(t);
  const list = async (): Promise<string[]> => {
    const { contentfulSelectedMerchantCollection: merchants } = await as('ada').read(
      '{ contentfulSelectedMerchantCollection { items { slug } } }',
    );
    return merchants.items.map(({ slug }: { slug: string }) => slug);
  };
  assert.ok((await list()).includes('zephyr-air'));
  await practice.advanceClock({ days: 61 });
  const resting = await list();
  assert.ok(!resting.includes('zephyr-air') && resting.includes('harbour-fresh'));
});
