import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { DAY, later } from '../../bank/frame/time.ts';
import { startConsent } from '../../bank/openbanking/consents.ts';
import { OTHER_BANK_PATH } from '../../bank/openbanking/otherBankPage.ts';
import { createPracticeClient } from '../../bank/practice/client.ts';
import { recipientsOf } from '../../bank/remit/recipients/recipients.ts';
import { button, see } from '../support/controls.ts';
import { drawer, openDrawer } from '../support/drawer.ts';
import { recordJumps } from '../support/jumps.ts';
import { waitForHome } from '../support/loginChecks.ts';
import { journey, type Phone } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';
import { watchActivity } from '../support/watchActivity.ts';

const sendLink = (page: Page, link: string) =>
  page.evaluate((fragment) => location.assign(fragment), `#link=${encodeURIComponent(link)}`);

const headingOf = (page: Page, name: string) => page.getByRole('heading', { name }).filter({ visible: true });

async function leave(page: Page, heading: string) {
  await headingOf(page, heading).waitFor();
  await button(page, 'Back').click();
  await headingOf(page, heading).waitFor({ state: 'detached' });
}

journey('a link waits for the login and opens once; later ones open at once', { customer: 'ada' }, async (phone) => {
  const { page, url } = phone;

  await page.goto('/promotions-dev');
  await passcodeField(page).waitFor();
  await page.waitForURL(`${url}/`);
  await logIn(phone);
  await leave(page, 'Rewards');

  for (const link of [
    'kivbank://notification-settings',
    'https://go.kivbank.example/x?deep_link=kivbank%3A%2F%2Fnotification-settings',
  ]) {
    await sendLink(page, link);
    await leave(page, 'Notification settings');
  }

  await openDrawer(page);
  await sendLink(page, 'kivbank://notification-settings');
  await drawer(page).waitFor({ state: 'hidden' });
  await headingOf(page, 'Notification settings').waitFor();
  await sendLink(page, 'kivbank://dashboard');
  await headingOf(page, 'Notification settings').waitFor({ state: 'detached' });

  await page.reload();
  await logIn(phone);
  await waitForHome(page);
  assert.equal(await headingOf(page, 'Rewards').count(), 0);
});

journey('the mainland sign-up link works without a login', { path: null }, async ({ page, url }) => {
  await createPracticeClient(url).scenario('ada', 'flag:onboarding_china_id');
  await page.goto('/#link=kivbank://mcv');
  await page.getByRole('alertdialog', { name: /Mainland China identity card/ }).waitFor();
});

journey(
  'no link leads past a mandatory task',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'bad-phone') },
  async (phone) => {
    const { page } = phone;

    const settle = watchActivity(page);
    await sendLink(page, 'kivbank://insurance-hub');
    await settle();
    assert.equal(await page.getByText('Kiv Insure').count(), 0);
  },
);

/** As the app does when a customer starts to link another bank. */
async function leaveForOtherBank({ page, bank }: Phone) {
  const consent = startConsent(bank, CAST.ada.id, {
    bankId: 'harbour-bank',
    permissions: ['ReadAccountBalance'],
    expirationDate: later(bank.clock.now(), 90 * DAY),
  });
  await page.evaluate(({ consentId, state }) => {
    localStorage.setItem('kiv.app.IADS_INTERNAL_CONSENT_ID', JSON.stringify(consentId));
    localStorage.setItem('kiv.app.IADS_CONSENT_STATE', JSON.stringify(state));
  }, consent);
  await page.goto(`${OTHER_BANK_PATH}?state=${consent.state}`);
  return consent;
}

journey(
  'another bank’s answer counts if this phone asked for it, and only once',
  { customer: 'ada' },
  async (phone) => {
    const { page } = phone;
    const refusal = page.getByRole('dialog', { name: 'We couldn’t complete the security check' });

    const refused = await leaveForOtherBank(phone);
    await button(page, 'Refuse').click();
    await logIn(phone);
    await page.getByRole('dialog', { name: 'Access wasn’t granted' }).waitFor();
    await button(page, 'OK').click();

    await sendLink(page, 'https://www.kivbank.example/iads?bank=HARBOUR&code=forged&state=another');
    await refusal.waitFor();
    assert.equal(refused.status, 'REJECTED');

    const approved = await leaveForOtherBank(phone);
    await button(page, 'Approve').click();
    await logIn(phone);
    await page.getByRole('heading', { name: 'Your bank is linked' }).waitFor();
    assert.equal(approved.status, 'AUTHORISED');

    await sendLink(page, `https://www.kivbank.example/iads?bank=HARBOUR&code=again&state=${approved.state}`);
    await refusal.waitFor();
  },
);

journey(
  'a page that opens without its hub keeps its rows in place while answers come',
  { customer: 'ada' },
  async (phone) => {
    const { page, practice, bank } = phone;
    const late = [
      'MutualFundsTradingBlockageByIsin',
      'GetLoanAboveLineByAccountId',
      'RequestRemitQuote',
      'GenerateInternationalTransferRequirement',
    ];
    for (const operation of late) await practice.addFault({ kind: 'slow', operation, ms: 700 });
    const jumps = await recordJumps(page);

    await phone.open('MutualFundDetails', { isin: 'KVCLNENGUA01' });
    await see(page, 'This share class has paused trading');
    await phone.open('CreditBoost');
    await see(page, /with a boost/);
    assert.deepEqual(await jumps(), []);

    const [recipient] = recipientsOf(bank, CAST.ada.id);
    const params = { toRecipientId: recipient?.id, targetCurrency: recipient?.currency };
    await phone.open('RemitStack', { screen: 'RemitInstructionInput', params });
    const topOfSchedule = async () => Math.round((await page.getByText('How often').first().boundingBox())?.y ?? 0);
    await see(page, 'Getting the rate…');
    const atFirst = await topOfSchedule();
    await page.getByText('Purpose').first().waitFor();
    assert.equal(await topOfSchedule(), atFirst);
  },
);

journey('pages stand still while answers come to a customer who has little', { customer: 'frankie' }, async (phone) => {
  const { page, practice } = phone;
  await practice.addFault({ kind: 'slow', operation: '*', ms: 500, times: 1e6 });
  const jumps = await recordJumps(page);
  const settle = watchActivity(page);
  const pages = [
    ['ForeignExchangeHubV2'],
    ['InsuranceHub'],
    ['InvestmentsStack', { screen: 'InvestmentsHub' }],
    ['RemitActions'],
    ['CardOnFile'],
  ] as const;
  for (const [route, params] of pages) {
    await phone.open(route, params);
    await settle();
    const moved = (await jumps()).filter(({ from, to }) => Math.abs(to - from) > 8);
    assert.deepEqual(moved, [], route);
  }
});
