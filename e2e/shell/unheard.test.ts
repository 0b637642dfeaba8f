import { MINUTE } from '../../bank/frame/time.ts';
import { button, press, see } from '../support/controls.ts';
import { setInForeground } from '../support/foreground.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';
import { logIn, passcodeField } from '../support/signIn.ts';
import { chooseAccount, send } from '../support/transferSteps.ts';

journey(
  'what got no answer while nobody looked is told in the next login, once: a card’s lock after a logout, a transfer after a restart',
  {
    customer: 'ada',
    clock: true,
    config: { loggedOutIdleTime: 5 * MINUTE, sessionTimeoutAlertTime: MINUTE },
    expectedErrors: /Failed to|ERR_/,
  },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('CardSettings');
    await press(page, 'Lock');
    await practice.addFault({ kind: 'slow', operation: 'BlockCard', ms: 60_000 });
    await button(page, 'Lock card').click();
    await setInForeground(page, false);
    await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 6 * MINUTE);
    await setInForeground(page, true);
    await passcodeField(page).waitFor();
    await logIn(phone);
    await see(page, 'Your latest change: we haven’t heard back yet');
    await button(page, 'OK').click();

    await openTransferHub(page);
    await button(page, 'Carmen').first().click();
    await chooseAccount(page);
    await practice.addFault({ kind: 'slow', operation: 'MakePayment', ms: 60_000 });
    const isSent = page.waitForRequest((request) => Boolean(request.postData()?.includes('mutation MakePayment')));
    await send(page, '310');
    await isSent;
    await page.reload();
    await logIn(phone);
    await see(page, 'Your transfer: we haven’t heard back yet');
    await button(page, 'OK').click();

    await page.reload();
    await logIn(phone);
    await openTransferHub(page);
  },
);
