import { test } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';
import { logIn } from '../support/signIn.ts';

test.skip(Boolean(process.env.BUNDLER_URL), 'A running bundler has no versions.');

journey(
  'Ada opens a page whose code a new version has replaced, and reloads',
  { customer: 'ada', expectedErrors: /AsyncRequireError/ },
  async (phone) => {
    const { page, url } = phone;
    const newStart = '<script src="/_expo/static/js/web/index-new.js" defer></script>';
    await page.route('**/*.js', (route) => route.fulfill({ status: 404 }));
    await page.route(`${url}/`, (route) => route.fulfill({ contentType: 'text/html', body: newStart }));
    await phone.open('OpenSourceLicences');
    await see(page, 'There’s a new version of Kiv');

    await page.unrouteAll();
    await button(page, 'Reload').click();
    await logIn(phone);
    await button(page, 'Actions').waitFor();
  },
);
