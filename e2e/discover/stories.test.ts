/*
 * Plays the stories offered on the home screen, opened by a press or by a link in the page's
 * fragment, and checks their order, their animation and what ends them. The names in the preview
 * row are read through previews, and title finds an open story by its heading. Tests that open a
 * story by link mostly wait for the previews first, so that the home screen is ready to receive
 * it.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { button, press } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

const row = (page: Page) => page.getByTestId('StoryPreviews');
/**
 * allInnerTexts does not wait and would return an empty list on a row still loading, hence the
 * wait for the first button.
 */
const previews = async (page: Page) => {
  await row(page).getByRole('button').first().waitFor();
  return row(page).getByRole('button').allInnerTexts();
};
const title = (page: Page, name: string) => page.getByRole('heading', { name });

journey('a story that was read waits behind the others, also after a restart', { customer: 'ada' }, async (phone) => {
  const { page } = phone;
  const [first = '', second = '', third = ''] = await previews(page);
  await press(page, first);
  await title(page, 'Three things to do before you fly').waitFor();
  await button(page, 'Next story').first().click();
  await title(page, 'Own a piece of what you use every day').waitFor();
  await page.keyboard.press('Escape');

  const after = await previews(page);
  // Two stories were seen, the second merely by moving on to it. An order of A, B, C and more must
  // become C and more, A, B.
  assert.equal(after[0], third);
  assert.deepEqual(after.slice(-2), [first, second]);

  await page.reload();
  await logIn(phone);
  assert.deepEqual(await previews(page), after);
});

journey('a story moves, and keeps its picture when its animation is broken', { customer: 'ada' }, async ({ page }) => {
  const picture = page.locator('img[src*="travel.blue.story"]');
  const drawing = page.locator('svg[viewBox="0 0 390 440"]');
  const openStory = async () => {
    await previews(page);
    // Assigning a fragment changes the address without reloading the page, so the running app
    // receives the link.
    await page.evaluate(() => location.assign('#link=kivbank://story/TRAVEL_READY'));
    await title(page, 'Three things to do before you fly').waitFor();
  };

  await openStory();
  const before = await drawing.innerHTML();
  // The drawing's markup changes from one moment to the next while the animation runs, which is
  // what proves movement.
  await expect.poll(() => drawing.innerHTML()).not.toBe(before);
  await expect(picture).toHaveCount(0);
  await button(page, 'Close').click();

  // An animation without layers has nothing to draw. The route is set between the two openings, so
  // the first uses the real file and the second must fall back to the picture.
  await page.route('**/travel.json', (route) => route.fulfill({ json: { v: '5.7.1', layers: [] } }));
  await openStory();
  await expect(picture).toBeVisible();
  await expect(drawing).toHaveCount(0);
});

journey('a story turns by itself, but not under a mouse', { customer: 'ada', clock: true }, async (phone) => {
  const { page, passTime, passTimeUntil } = phone;
  const [first = ''] = await previews(page);
  await press(page, first);
  await title(page, 'Three things to do before you fly').waitFor();
  await passTimeUntil(title(page, 'Own a piece of what you use every day'));
  await button(page, 'Previous story').first().click();

  const read = title(page, 'Three things to do before you fly');
  // The click leaves the mouse resting on the story, which is what must stop it from turning.
  await read.click();
  await passTime(20_000);
  // An element can count as visible while it lies off screen, so its place in the viewport is
  // checked instead.
  await expect(read).toBeInViewport();
});

journey('a link plays its story, once', { customer: 'ada' }, async ({ page }) => {
  await previews(page);
  await page.evaluate(() => location.assign('#link=kivbank://story/GOALS'));
  await title(page, 'Twenty dollars a day is a flight to Tokyo').waitFor();
  await button(page, 'Close').click();
  await title(page, 'What’s new').waitFor();
  // Back on the home screen, the link must not have opened the story a second time.
  assert.equal(await title(page, 'Twenty dollars a day is a flight to Tokyo').count(), 0);
});

journey(
  'the consent to marketing calls is given once, though its answer is lost, and takes its story away',
  { customer: 'ada' },
  async ({ page, practice, bank }) => {
    const consents = () => bank.state.customers[CAST.ada.id]?.preferences.marketingConsents;
    // Taken before the change, so that the final comparison shows phoneCalls switched on and the
    // other consents as they were.
    const before = consents();
    await previews(page);
    await page.evaluate(() => location.assign('#link=kivbank://story/RECEIVE_MOBILE_UPDATE'));
    await practice.addFault({ kind: 'lost', operation: 'UpdateCustomerMetadataPreferences' });
    await press(page, 'Allow calls');
    await page.getByText('Marketing calls are on').waitFor();
    await title(page, 'Hear about the best offers first').waitFor({ state: 'detached' });
    assert.deepEqual(consents(), { ...before, phoneCalls: true });
  },
);

journey(
  'a customer on a debt relief plan is offered no stories',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'debt-relief') },
  async ({ page }) => {
    // A wait for "detached" succeeds at once if the row has not been drawn yet, so the heading is
    // awaited first.
    await title(page, 'What’s new').waitFor();
    await row(page).waitFor({ state: 'detached' });
  },
);
