/*
 * Opens a narrow phone in each of two languages, requests a change to a long email address, and
 * saves a screenshot of the step-up dialog per locale.
 */
import { openPhone } from './e2e/support/openPhone.ts';
import { askToChangeEmail } from './e2e/support/security.ts';
import { stepUpDialog } from './e2e/support/stepUp.ts';
for (const locale of ['en-US', 'zh-Hant'] as const) {
  const phone = await openPhone({ customer: 'ada', locale, width: 320 });
  await askToChangeEmail(phone, 'ada.longer.address.than.usual@new-company.example.com');
  await stepUpDialog(phone.page).waitFor();
  await phone.page.waitForTimeout(3500);
  await phone.page.screenshot({ path: `/tmp/id-${locale}.png` });
  await phone.close();
}
