/*
 * Works the gallery's switches, radios, slider and signature pad by pointer and by keys. Most
 * results are read from what a specimen reports, either a running count or the current value, so a
 * control that answered twice to one press would show a wrong number.
 */
import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';
import { eventually, press, specimen } from './specimen.ts';

const gallery = { build: 'gallery', path: '/?section=Choices' } as const;

journey('switches, boxes and toggles answer once to a press and to keys', gallery, async ({ page }) => {
  const row = specimen(page, 'ToggleItem');
  await row.box.getByRole('switch', { name: 'Include my share' }).click();
  await row.reports(1);
  // The click has left the focus on the switch, so Space acts on it without another lookup.
  await press(page, 'Space');
  await row.reports(2);
  await row.box.getByText('Split the bill evenly').click();
  await row.reports(3);

  const consent = page.getByRole('checkbox', { name: /I have read/ });
  await consent.click();
  assert.ok(await consent.isChecked());
  await press(page, 'Space');
  assert.equal(await consent.isChecked(), false);

  const income = (name: RegExp) => page.getByRole('radio', { name });
  await income(/Salary/).press('ArrowDown');
  assert.ok(await income(/Rental/).isChecked());
  // The last one is disabled.
  await press(page, 'ArrowDown');
  assert.ok(await income(/Salary/).isChecked());

  const toggle = specimen(page, 'TapToggle');
  // The forced click reaches Stop although it cannot be chosen, and the reported value has to stay
  // at market.
  await toggle.box.getByRole('tab', { name: 'Stop' }).click({ force: true });
  await toggle.reports('market');
  await toggle.box.getByRole('tab', { name: 'Market' }).press('ArrowRight');
  await toggle.reports('limit');
});

journey('a slider is dragged, tapped and moved by keys', gallery, async ({ page }) => {
  const slider = page.getByRole('slider', { name: 'Net assets' });
  // The amount and its currency are joined by a no-break space, which an ordinary space would not
  // equal.
  const shows = (text: string) => eventually(() => page.getByTestId('assets').textContent(), `${text}\u00a0HKD`);
  await slider.scrollIntoViewIfNeeded();
  const track = await slider.boundingBox();
  assert.ok(track);
  const y = track.y + track.height / 2;

  await page.mouse.move(track.x + track.width * 0.4, y);
  await page.mouse.down();
  // The pointer ends 15 pixels beyond the track. The value stops at the maximum, and is checked
  // before the button is released.
  await page.mouse.move(track.x + track.width + 15, y, { steps: 12 });
  await shows('500,000');
  await page.mouse.up();

  await page.mouse.click(track.x + 10, y);
  await shows('50,000');
  // The steps are not even: one key press adds 10,000 near the bottom, but takes 50,000 off at the
  // top.
  await slider.press('ArrowRight');
  await shows('60,000');
  await press(page, 'End', 'ArrowLeft');
  await shows('450,000');
});

journey('a signature is drawn stroke by stroke and cleared', gallery, async ({ page }) => {
  const { box, reports } = specimen(page, 'SignaturePad');
  const area = box.getByRole('img', { name: 'Signature area' });
  await box.scrollIntoViewIfNeeded();
  const pad = await area.boundingBox();
  assert.ok(pad);

  await page.mouse.move(pad.x + 40, pad.y + 120);
  await page.mouse.down();
  await page.mouse.move(pad.x + 240, pad.y + 40, { steps: 20 });
  await page.mouse.up();
  // A press without movement leaves a dot, which counts as the second stroke.
  await page.mouse.click(pad.x + 260, pad.y + 120);
  await reports(2);
  const ink = await area.locator('g').boundingBox();
  // The ink should begin 40 from the pad's left edge and run to the dot at 260, so it is 220 wide.
  // The tolerances leave room for the thickness of the line.
  assert.ok(
    ink && Math.abs(ink.x - pad.x - 40) < 10 && Math.abs(ink.width - 220) < 20,
    'the ink lies under the pointer',
  );

  await box.getByRole('button', { name: 'Start again' }).click();
  await reports(0);
  assert.equal(await area.locator('path').count(), 0);
});
