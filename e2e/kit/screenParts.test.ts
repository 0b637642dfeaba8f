import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';
import type { Phone } from '../support/stage.ts';

const section = (name: string) => ({ build: 'gallery', path: `/?section=${name}` }) as const;

// Safari can't loop over a stream, from which a page's words come.
const likeSafari = ({ page }: Phone) =>
  page.addInitScript(() => void Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator));

const viewers = { ...section('Viewers'), prepare: likeSafari };

journey('a PDF is drawn, read out, paged, zoomed and shared under a safe name', viewers, async ({ page }) => {
  const viewer = page.getByTestId('PDF');
  const firstPage = viewer.locator('canvas', { hasText: 'Time deposit advice' });
  await viewer.getByText('Page 1 of 4').waitFor({ timeout: 120_000 });
  await page.waitForFunction(
    (canvas) =>
      canvas instanceof HTMLCanvasElement && canvas.getContext('2d')?.getImageData(5, 5, 1, 1).data[1] === 117,
    await firstPage.elementHandle(),
  );

  const widthOfPage = async () => (await firstPage.boundingBox())?.width ?? 0;
  const fitted = await widthOfPage();
  await viewer.getByRole('button', { name: 'Zoom in' }).click();
  assert.ok((await widthOfPage()) > fitted * 1.4);

  await viewer.getByRole('document').evaluate((pages) => pages.scrollTo(0, pages.scrollHeight));
  await viewer.getByText('Page 4 of 4').waitFor();

  const [download] = await Promise.all([
    page.waitForEvent('download'),
    viewer.getByRole('button', { name: 'Share' }).click(),
  ]);
  assert.equal(download.suggestedFilename(), 'Wing_Chan_TD-204817.pdf');

  const failed = page.getByTestId('PDF that was not fetched');
  assert.equal(await failed.getByRole('button', { name: 'Share' }).count(), 0);
  await failed.getByRole('button', { name: 'Try again' }).click();
  await failed.getByText('Page 1 of 4').waitFor();
});

journey('a video contacts its host only when tapped, and can be tried again', section('Viewers'), async ({ page }) => {
  let requests = 0;
  await page.route(/\/embed\//, (route) => {
    requests += 1;
    return route.abort();
  });
  const play = page.getByRole('button', { name: 'Play video' });
  await play.scrollIntoViewIfNeeded();
  assert.equal(requests, 0);

  await play.click();
  const retry = page.getByRole('button', { name: /didn’t load/ });
  await retry.waitFor();

  await page.route(/\/embed\//, (route) => route.fulfill({ contentType: 'text/html', body: 'Playing' }));
  await retry.click();
  await page.frameLocator('iframe').getByText('Playing').waitFor();
});

journey('a flow takes a double tap as one step, and the back button as one back', section('Flow'), async ({ page }) => {
  const step = (name: string) => page.getByRole('heading', { name }).waitFor();
  const next = page.getByRole('button', { name: 'Next' });

  await next.dblclick();
  await step('Amount');
  await page.evaluate(() => history.back());
  await step('Name');

  // The button stands in each step, but does not keep the focus.
  await next.focus();
  for (let count = 0; count < 3; count += 1) await page.keyboard.press('Enter');
  await step('Amount');
  await page.evaluate(() => history.back());
  await step('Name');

  for (const name of ['Amount', 'Review', 'All set']) {
    await next.click();
    await step(name);
  }
  assert.ok(await next.evaluate((covered) => covered.closest('[inert]') !== null), 'the covered step is out of reach');
});

journey('links in texts work by keyboard and ask before leaving the app', section('RichTexts'), async ({ page }) => {
  await page.getByRole('link', { name: 'terms' }).press('Enter');
  await page.getByText('read 1 times').waitFor();

  for (const name of ['fee guide', 'how it works']) {
    await page.getByRole('link', { name }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
    await page.locator('[role=dialog]').waitFor({ state: 'detached' });
  }
  assert.equal(page.context().pages().length, 1);
});
