/*
 * Moves a pointer, keys and fingers over the gallery's charts and waits for the dates and values
 * they print. Positions are fixed pixels matched to known days, so a change to a chart's width or
 * data shifts the expected labels.
 */
import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';

const charts = { build: 'gallery', path: '/?section=Charts' } as const;

journey('a chart is scrubbed with the mouse and with the keys', charts, async ({ page }) => {
  const specimen = page.getByTestId('Rising');
  const chart = page.getByRole('slider', { name: 'Rising' });

  await chart.hover({ position: { x: 130, y: 50 } });
  await specimen.getByText('11 Dec').waitFor();
  await specimen.getByText('110.00').waitFor();
  await page.mouse.move(0, 0);
  await specimen.getByText('11 Dec').waitFor({ state: 'detached' });

  await chart.press('Home');
  // Home goes to the first day, and ArrowLeft has nowhere to go from there. The following
  // ArrowRight therefore lands on 2 Dec, which it would not if the step to the left had been
  // remembered.
  await chart.press('ArrowLeft');
  await chart.press('ArrowRight');
  // Without the exact match, 12 Dec would be found as well.
  await specimen.getByText('2 Dec', { exact: true }).waitFor();
  assert.equal(await chart.getAttribute('aria-valuetext'), '2 Dec, 102.21');

  assert.equal(await page.getByRole('slider', { name: 'Loading' }).count(), 0);
});

journey('two fingers measure a span of a chart', { ...charts, hasTouch: true }, async ({ page, context }) => {
  const specimen = page.getByTestId('Falling, two fingers');
  const box = await specimen.getByRole('slider').boundingBox();
  assert.ok(box);
  const devTools = await context.newCDPSession(page);
  // A finger's id is its place in the list, so the first one stays the same finger when a second
  // joins. No positions means that all fingers are lifted.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...lefts: number[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: lefts.map((x, id) => ({ id, x, y: box.y + 60 })) });

  await touch('touchStart', 200);
  await touch('touchMove', 260);
  await specimen.getByText('21 Dec').waitFor();
  // The second finger lands to the left of the first, yet the span reads from the earlier day to
  // the later.
  await touch('touchStart', 260, 130);
  await specimen.getByText('11 Dec – 21 Dec').waitFor();
  await touch('touchEnd');
  await specimen.getByText('21 Dec').waitFor({ state: 'detached' });
});
