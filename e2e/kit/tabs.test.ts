import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';

const tabs = { build: 'gallery', path: '/?section=Tabs' } as const;

journey('tabs over lists of a thousand rows stay light and keep their place', tabs, async ({ page }) => {
  const view = page.getByTestId('KRVTabView');
  const selected = (name: string) => view.getByRole('tab', { name, selected: true });
  const isAtLeftEdge = (list: string) =>
    page.waitForFunction(
      (id) => document.querySelector(`[data-testid="list of ${id}"]`)?.getBoundingClientRect().x === 0,
      list,
    );

  await view.getByText('Paid 1', { exact: true }).hover();
  assert.equal(await view.getByTestId('list of Returned').count(), 0);
  await page.mouse.wheel(0, 24_000);
  await view.getByText('Paid 501').waitFor();

  await view.getByRole('tab', { name: 'Returned' }).click();
  await isAtLeftEdge('Returned');
  await selected('Returned').waitFor();
  const rowCount = await view.getByText(/HKD$/).count();
  assert.ok(rowCount < 150, `${rowCount} of 3000 rows are drawn`);

  await view.getByText('Returned 2', { exact: true }).hover();
  await page.mouse.wheel(-390, 0);
  await selected('Scheduled').press('ArrowLeft');
  await isAtLeftEdge('Paid');
  assert.ok(await selected('Paid').evaluate((tab) => tab === document.activeElement));
  assert.equal(await view.getByTestId('list of Paid').evaluate((list) => list.scrollTop), 24_000);
});

journey('a scrolling row brings the chosen tab into view', tabs, async ({ page }) => {
  const row = page.getByTestId('ScrollableAnimatedTabs');
  await row.getByRole('tab', { name: 'Overview' }).press('End');
  await row.getByRole('tab', { name: 'Watchlist', selected: true }).waitFor();
  await page.waitForFunction(() => (document.activeElement?.getBoundingClientRect().right ?? 999) <= innerWidth);
});

journey(
  'a carousel turns by a finger-sized press beside its dot',
  { build: 'gallery', path: '/?section=Carousels' },
  async ({ page }) => {
    const carousel = page.getByTestId('HorizontalAutoHeightCarousel');
    const next = carousel.getByRole('button', { name: 'Next page' });
    for (const reached of ['Page 2 of 3', 'Page 3 of 3']) {
      const { width = 0, height = 0 } = (await next.boundingBox()) ?? {};
      assert.ok(Math.min(width, height) >= 44, `The target is ${width} by ${height}`);
      await next.click();
      await carousel.getByRole('img', { name: reached }).waitFor();
    }
    assert.ok(await next.isDisabled());

    await carousel.getByRole('button', { name: 'Previous page' }).press('Enter');
    await carousel.getByRole('img', { name: 'Page 2 of 3' }).waitFor();
  },
);
