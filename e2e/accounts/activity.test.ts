/*
 * Drives the list of activities, its search and filters, the pages of single records and the
 * insights in a browser, with a simulated bank behind them. The journeys act through the page and,
 * where the screen alone proves too little, call the bank's functions directly, count the requests
 * that the page sends or inject faults through practice. The list loads more as it is scrolled, so
 * an old row is reached by scrolling again and again until it turns up. Later steps of a journey
 * build on what earlier ones left on the screen, such as filters that must be cleared before the
 * next search.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import sharp from 'sharp';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { activitiesOf, authorise } from '../../bank/activities/activities.ts';
import { BankAccounts } from '../../bank/activities/ledger.ts';
import { mainCardOf } from '../../bank/cards/cards.ts';
import { spend } from '../../bank/cards/spend.ts';
import { CAST } from '../../bank/customer/cast.ts';
import type { Bank } from '../../bank/frame/bank.ts';
import { DAY, later } from '../../bank/frame/time.ts';
import { button, press, see } from '../support/controls.ts';
import { PATIENCE_MS } from '../support/patience.ts';
import { journey } from '../support/phone.ts';

/**
 * Hidden rows are left out, so a list that stays in the page behind another screen can add neither
 * a match nor to a count.
 */
const rows = (page: Page) => page.getByTestId('ActivityRow').filter({ visible: true });
const row = (page: Page, text: string | RegExp) => rows(page).filter({ hasText: text }).first();
const back = (page: Page) => button(page, 'Back').click();
/**
 * Reads the first amount with two decimals as whole cents: 'Groceries12 transactions 1,234.50 HKD'
 * gives 123450, as the 12 has no decimals. Rounding removes the error of binary fractions, so sums
 * compare exactly. A minus sign is dropped, and text without an amount gives NaN.
 */
const figure = (text: string | null) =>
  Math.round(100 * Number(/[\d,]+\.\d\d/.exec(text ?? '')?.[0].replaceAll(',', '')));

async function openList(page: Page) {
  await button(page.getByRole('region', { name: 'Recent activity' }), /^See all/).click();
  await page.getByRole('heading', { name: 'Pending' }).waitFor();
}

journey(
  'a customer scrolls through her history, searches and filters it',
  { customer: 'ada' },
  async ({ page, practice }) => {
    const searches: string[] = [];
    let readings = 0;
    // Attached before the list is opened, so that its first reading is counted too. A request with
    // a search text goes into searches; one with neither a text nor a cursor reads the list from
    // its top and counts as a reading. Further pages of the plain list are ignored.
    page.on('request', (request) => {
      if (!request.postData()?.includes('"Activities"')) return;
      const { filter, after } = request.postDataJSON().variables;
      if (filter?.text) searches.push(filter.text);
      else if (!after) readings++;
    });
    await openList(page);

    // A page that fails waits for the customer, and what is shown stays.
    await practice.addFault({ kind: 'drop', operation: 'Activities' });
    // Each pass scrolls to what is the bottom at that moment, then gives the text just 50 ms
    // before it scrolls again, because a newly loaded page moves the bottom further down.
    const scrollTo = (text: string) =>
      expect(async () => {
        await page.getByTestId('ActivityList').evaluate((list) => list.scrollBy(0, list.scrollHeight));
        await expect(page.getByText(text)).toBeVisible({ timeout: 50 });
      }).toPass({ intervals: [0], timeout: 2 * PATIENCE_MS });
    await scrollTo('Try again');
    await press(page, 'Try again');
    await scrollTo('That’s everything');

    // Whatever the bank tells meanwhile, she finds her place again after a look at a record.
    const readingsBefore = readings;
    await rows(page).last().click();
    // The wait starts before the scenario runs, or the request could be over before it is listened
    // for. It is the sign that the page has reacted to the bank's news.
    const told = page.waitForRequest((request) => Boolean(request.postData()?.includes('GetLoanOffers')));
    await practice.scenario('ada', 'loan-offered');
    await told;
    await back(page);

    // The slow answer to the first search comes last, and must not show.
    await practice.addFault({ kind: 'slow', operation: 'Activities', ms: 1500 });
    const search = page.getByRole('searchbox');
    const slowSearch = page.waitForRequest((request) => Boolean(request.postData()?.includes('coffee')));
    await search.fill('coffee');
    // Unless this search has left before the field is changed, there may be no late answer for the
    // next one to outlive.
    await slowSearch;
    assert.equal(readings, readingsBefore);
    await search.fill('');
    await search.pressSequentially('ramen');
    // count() looks once and does not wait, so the row must be there before it is called.
    await row(page, /Kamo River Ramen.*-198\.74/).waitFor();
    assert.equal(await rows(page).count(), 1);
    assert.equal(searches.at(-1), 'ramen');
    await search.fill('no such shop');
    await see(page, 'Nothing matches');
    await search.fill('');

    await press(page, 'Filters');
    await button(page, 'Amount').click();
    await page.getByRole('textbox', { name: 'From' }).fill('627.60');
    await page.getByRole('textbox', { name: 'Up to' }).fill('600');
    await see(page, 'can’t be more than');
    // Equal bounds are accepted and both are inclusive: from 627.60 to 627.6 finds the amount
    // itself.
    await page.getByRole('textbox', { name: 'Up to' }).fill('627.6');
    await page.getByRole('radio', { name: 'Money in' }).click();
    await button(page, 'Apply').click();
    await row(page, /Indigo Studio.*\+627\.60.*Refunded/).click();
    await see(page, '1% overseas fee returned');
    // This row stands on the refund's own page and leads to the payment that was refunded, which
    // the filter for money in keeps out of the list. Two records are now open, hence the two steps
    // back.
    await row(page, /Indigo Studio.*-627\.60/).click();
    await see(page, '1% overseas fee included');
    await back(page);
    await back(page);

    await press(page, 'Clear all');
    await button(page, 'Status').click();
    await page.getByRole('checkbox', { name: 'Unsuccessful' }).click();
    await button(page, 'Apply').click();
    await button(page, 'Unsuccessful').waitFor();
    await row(page, 'From Rainy day').click();
    await button(page, 'More information').click();
    await see(page, 'Error code: ERR_DEP_TRANS_001');
  },
);

/**
 * Pays in the bank itself, past the page, so an open page can learn of the purchase only from the
 * bank.
 */
const buyFrom = (bank: Bank, merchant: string) => {
  const card = mainCardOf(bank, CAST.ada.id);
  assert.ok(card);
  spend(bank, card, { kind: 'purchase', amount: '38', merchant });
};

journey(
  'a customer far down her history keeps her place when she returns, and finds its top again',
  {
    customer: 'ada',
    prepare({ bank }) {
      // Makes one purchase a day, the oldest first. The clock moves on after each, so 'Stall 70.'
      // ends up 70 days back and 'Stall 1.' one day back.
      for (let day = 70; day > 0; day--) {
        // The dot closes the number, because hasText also matches parts of a text: 'Stall 1' would
        // be found in 'Stall 10' as well.
        buyFrom(bank, `Stall ${day}.`);
        bank.clock.advance(DAY);
      }
    },
  },
  async ({ page, bank }) => {
    await button(page.getByRole('region', { name: 'Recent activity' }), /^See all/).click();
    const list = page.getByTestId('ActivityList');
    const stall = row(page, 'Stall 65.');
    await expect(async () => {
      await list.evaluate((element) => element.scrollBy(0, element.scrollHeight));
      await expect(stall).toBeAttached({ timeout: 50 });
    }).toPass({ intervals: [0], timeout: 2 * PATIENCE_MS });
    await stall.scrollIntoViewIfNeeded();
    // The box is measured from the top of the viewport, so the same y later means the same height
    // on the screen, even with a new row above.
    const place = (await stall.boundingBox())?.y;

    await stall.click();
    await page.getByTestId('ActivityDetail').waitFor();
    buyFrom(bank, 'New stall');
    await back(page);
    // Until the new row is in the list, an unchanged place would prove nothing.
    await expect(row(page, 'New stall')).toBeAttached();
    await expect.poll(async () => (await stall.boundingBox())?.y).toBe(place);

    await list.evaluate((element) => element.scrollBy(0, -element.scrollHeight));
    await expect(row(page, 'New stall')).toBeInViewport();
    await expect(row(page, 'Stall 1.')).toBeInViewport();

    // Among the day's own payments, one more pushes none of them down.
    for (let snack = 1; snack <= 8; snack++) buyFrom(bank, `Snack ${snack}.`);
    // At its top the list shows the newest payment without being scrolled; 300 pixels further down
    // it has to hold its place instead.
    await expect(row(page, 'Snack 8.')).toBeInViewport();
    await list.evaluate((element) => element.scrollBy(0, 300));
    const snackPlace = (await row(page, 'Snack 4.').boundingBox())?.y;
    buyFrom(bank, 'Late stall');
    await expect(row(page, 'Late stall')).toBeAttached();
    await expect.poll(async () => (await row(page, 'Snack 4.').boundingBox())?.y).toBe(snackPlace);
  },
);

journey('every kind of record opens, follows the bank, and can be shared', { customer: 'ada' }, async (phone) => {
  const { page, bank, practice } = phone;
  // Later entries replace earlier ones with the same key, so one record stands for each pair of
  // type and status in her history.
  const kinds = new Map(activitiesOf(bank, CAST.ada.id).map((each) => [`${each.__typename} ${each.status}`, each.id]));
  const detail = page.getByTestId('ActivityDetail').filter({ visible: true });
  for (const [kind, activityId] of kinds) {
    await phone.open('ActivityDetail', { activityId });
    // Such text would mean that a wording or a value was not filled in. The kind is the message,
    // so a failure names the record.
    assert.doesNotMatch((await detail.textContent()) ?? '', /transactions\.|N\/A|NaN|--/, kind);
    await back(page);
    // Without this wait the next round could read the page of the record before.
    await detail.waitFor({ state: 'detached' });
  }

  // The payment is dated to settle 60 seconds from now. It is therefore pending when first opened,
  // and completed once the clock has moved on by two minutes.
  const { originalId } = authorise(
    bank,
    { from: mainAccountOf(bank, CAST.ada.id).id, to: BankAccounts.merchants, unit: 'HKD', amount: '12' },
    {
      __typename: 'ActivityMerchantCardTransaction',
      merchant: 'Ferry',
      customerId: CAST.ada.id,
      category: 'Travel',
      movement: 'DEBIT',
    },
    later(bank.clock.now(), 60_000),
  );
  // openShare starts the download without a click, so the wait has to be in place before the page
  // opens.
  const download = page.waitForEvent('download');
  await phone.open('ActivityDetailByOriginalId', { id: originalId, openShare: true });
  const picture = await download;
  assert.equal(picture.suggestedFilename(), 'activity-detail.png');
  const { height = 0 } = await sharp(await picture.path()).metadata();
  // Cuts out the leftmost column, one pixel wide and as tall as the picture. Where the lowest and
  // highest value of a channel are equal, that column has one colour from top to bottom.
  const side = await sharp(await picture.path())
    .extract({ left: 0, top: 0, width: 1, height })
    .toBuffer();
  for (const { min, max } of (await sharp(side).stats()).channels)
    assert.equal(min, max, 'the page’s ground goes on beside all of its cards');
  await detail.getByText('Pending').waitFor();
  await practice.advanceClock({ minutes: 2 });
  await detail.getByText('Completed').waitFor();
  await back(page);

  await phone.open('ActivityDetail', { activityId: 'unknown' });
  await button(page, 'Try again').waitFor();
});

journey(
  'insights agree with the list to the cent, and a payment leads to the next',
  { customer: 'ada' },
  async ({ page }) => {
    await openList(page);
    await button(page, 'Insights').click();
    await button(page, /^\w{3} \d{4}$/).click();
    await button(page, 'Previous year').click();
    // December of the previous year is over on whatever day the test runs.
    await page.getByRole('checkbox', { name: /^December/ }).click();
    await button(page, 'Apply dates').click();
    await row(page, /^.?Groceries\d+ transactions/).waitFor();
    // The rows are read once and without waiting, so the new figures must be there and the dialog
    // gone.
    await page.getByRole('dialog').waitFor({ state: 'detached' });

    const categories = (await rows(page).allTextContents()).map(figure);
    const total = figure(await page.getByTestId('TotalSpending').textContent());
    // reduce has no starting value here and throws on an empty list, so a page without categories
    // fails as well.
    assert.equal(
      categories.reduce((a, b) => a + b),
      total,
    );

    await press(page, 'Cash flow');
    const months = page.getByRole('radio', { name: /Money in [\d,]+\.\d\d.HKD, Money out [\d,]+\.\d\d.HKD$/ });
    // nth counts from 0, so this is the eleventh month.
    await months.nth(10).click();
    await row(page, /Investments/)
      .first()
      .waitFor();
    await row(page, /Salary.*32,000\.00/).click();
    await row(page, /Paper Lantern Studio.*\+32,000\.00/).waitFor();
    assert.equal(await rows(page).count(), 1);

    // The filter for the salary would otherwise still apply to the search.
    await press(page, 'Clear all');
    await page.getByRole('searchbox').fill('badminton');
    await row(page, 'Lau Ka Ho').click();
    await button(page, 'Pay again').click();
    await page.getByRole('textbox', { name: 'Amount' }).fill('45');
    await button(page, 'Review').click();
    // Only the amount was typed, so the payee in the review must come from the old payment.
    await page.getByRole('dialog').getByText('5550 0202').waitFor();
  },
);
