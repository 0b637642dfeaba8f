/*
 * Walks through notices, banners and legal documents as a customer would, with practice scenarios
 * deciding which notices exist. Steps mostly wait for a control or text to appear before going on,
 * and the checks that something is absent come after such a wait.
 */
import assert from 'node:assert/strict';
import { journey } from '../support/phone.ts';

journey(
  'a notice is dismissed and brought back, and banners take turns',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'in-japan') },
  async ({ page, open }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });

    await button(/Welcome to Japan/).waitFor();
    await button('Dismiss this notice').click();
    await button(/Welcome to Japan/).waitFor({ state: 'hidden' });
    await button('Undo').click();
    await button(/Welcome to Japan/).waitFor();
    // count reads the page once without retrying, so Undo must be gone by the time the notice is
    // back.
    assert.equal(await button('Undo').count(), 0);

    await page
      .getByTestId('HeroBanner')
      .getByText(/travel cover/)
      .waitFor();
    await open('TimeDepositOpening');
    await button(/^Review$/).click();
    await button('Time deposit terms').click();
    await page.getByText(/The rate is fixed when the deposit opens/).waitFor();
    // More than one Close button can match while the terms lie over the review, so the last one is
    // taken. Open deposit is pressed after that.
    await button(/^Close$/)
      .last()
      .click();
    await button('Open deposit').click();
    await page
      .getByTestId('CrossSellBanner')
      .getByText(/Zephyr miles/)
      .waitFor();
  },
);

journey(
  'a legal document opens its PDF, and its menu leads to the answers',
  { customer: 'ada' },
  async ({ page, open }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });

    await open('TermsAndConditionsStack');
    await page.getByText(/^Version \d/).waitFor();
    await button(/Schedule 3/).click();
    // The viewer's own controls show that the PDF view has opened.
    await button('Zoom in').waitFor();
    await button('Share').waitFor();

    await open('PICSStack');
    await button(/^More/).last().click();
    await button('FAQs').click();
    await button('Do you sell my data?').click();
    await page.getByText(/^Never\. We share it only/).waitFor();
    // Filed under both topics, it stands once.
    assert.equal(await button('Does Kiv store my fingerprint?').count(), 1);
  },
);

journey(
  'several notices are read in full, and one that has gone is not offered again',
  {
    customer: 'ada',
    // Two scenarios give the customer several notices, which the See all notices button needs.
    async prepare({ practice }) {
      await practice.scenario('ada', 'in-japan');
      await practice.scenario('ada', 'card-renewal');
    },
  },
  async ({ page, practice }) => {
    const abroad = page.getByRole('button', { name: /Welcome to Japan/ });

    await page.getByRole('button', { name: 'See all notices' }).click();
    await page.getByRole('heading', { name: 'Notices' }).waitFor();
    await abroad.click();
    // The list has to be left before the scenario changes, so that the notice disappears while it
    // is being read.
    await abroad.waitFor({ state: 'hidden' });
    await practice.scenario('ada', 'in-hong-kong');
    await page.goBack();
    // Waiting for the heading first matters: a wait for "hidden" succeeds at once on a page that
    // has not yet drawn its list.
    await page.getByRole('heading', { name: 'Notices' }).waitFor();
    await abroad.waitFor({ state: 'hidden' });
  },
);
