import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';

const tooltips = { build: 'gallery', path: '/?section=Tooltips', isFirstVisit: true } as const;

journey(
  'a tour points at its anchor in a wide window, and is remembered',
  { ...tooltips, width: 1200 },
  async ({ page }) => {
    await page.getByRole('button', { name: 'Start the tour' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByText('2/3').waitFor();
    await page.getByRole('button', { name: 'Next' }).hover();

    const wallet = await page.getByTestId('wallet').boundingBox();
    const title = await page.getByRole('heading', { name: 'Everything in one place' }).boundingBox();
    assert.ok(wallet && title);
    const gap = title.y - wallet.y - wallet.height;
    assert.ok(gap > 0 && gap < 60 && title.x > wallet.x && title.x < wallet.x + wallet.width / 2);

    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Done' }).click();
    await page.getByText('3/3').waitFor({ state: 'detached' });
    assert.match((await page.evaluate(() => localStorage.getItem('kiv.app.TOOLTIPS_SHOWN'))) ?? '', /APP_V2_TUTORIAL/);
  },
);

journey('Escape closes a spotlight', tooltips, async ({ page }) => {
  await page.getByRole('button', { name: 'Notifications' }).click();
  await page.getByRole('button', { name: 'Turn on' }).hover();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Turn on' }).waitFor({ state: 'detached' });
});
