/*
 * Draws all gallery sections at once in two combinations of language, theme and width, and looks
 * for faults that show in any component. The sections come from the file names, so a new file is
 * waited for without a change here, provided its test id matches its name.
 */
import assert from 'node:assert/strict';
import { basename } from 'node:path';
import { findFiles } from '../../scripts/lib/paths.ts';
import { journey } from '../support/phone.ts';

const sections = findFiles('e2e/gallery/sections/*.tsx').map((file) => basename(file, '.tsx'));

for (const [locale, theme, width] of [
  ['en-US', 'standard', 390],
  ['zh-Hant', 'kivPlus', 320],
] as const) {
  const path = `/?locale=${locale}&theme=${theme}`;

  journey(
    `the whole gallery draws in ${locale}, ${theme}, ${width} wide`,
    { build: 'gallery', path, width },
    async ({ page }) => {
      for (const section of sections) await page.getByTestId(`section-${section}`).waitFor({ state: 'attached' });

      const gallery = page.getByTestId('gallery');
      // Looks for values that slipped into the text: undefined, NaN, a printed object, or a
      // placeholder such as {name} that was not filled in.
      assert.doesNotMatch(await gallery.innerText(), /\bundefined\b|\bNaN\b|\[object |\{\w+\}/);
      assert.equal(
        await gallery.evaluate((element) => element.scrollWidth),
        width,
        'Something is wider than the phone.',
      );

      // Collects the errors that no element names in aria-describedby. The attribute has to equal
      // the id exactly. Errors inside a button are passed over, since they are part of the
      // button's own content.
      const untied = await page
        .locator('[data-testid=section-TypedInputs] [role=alert], [data-testid=section-Pickers] [role=alert]')
        .evaluateAll((errors) =>
          errors
            .filter(({ id }) => !document.querySelector(`[aria-describedby="${id}"]`))
            .filter((error) => !error.closest('button'))
            .map((error) => error.textContent),
        );
      assert.deepEqual(untied, [], 'A screen reader does not tell these errors with their fields.');
    },
  );
}
