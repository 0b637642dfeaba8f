/*
 * Plays Ada's dealings with payees in a browser: saving, editing and deleting them, paying them
 * after a correction, being asked again once a number or account has a new holder, and finding
 * people in a long phone book. The page does what a customer would do, while `bank` gives most
 * journeys the bank's own state, both to prepare situations the screens don't bring about and to
 * check what was really recorded. Steps within a journey build on one another: a form left open,
 * or a step-up left waiting, is picked up by the lines after it.
 */
import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { takeContacts } from '../../bank/customer/contacts.ts';
import { addDays } from '../../bank/frame/time.ts';
import { lookUp } from '../../bank/payments/payees/directory.ts';
import { rememberHolder } from '../../bank/payments/payees/holders.ts';
import { payeesOf, recordFrequentPayee } from '../../bank/payments/payees/payees.ts';
import { addInstruction } from '../../bank/payments/transfers/instructions.ts';
import { leaveSharedAccount } from '../../bank/sharedAccounts/sharedAccounts.ts';
import { button, press, see } from '../support/controls.ts';
import { openTransferHub } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';
import { cancelStepUp, passStepUpBySms } from '../support/stepUp.ts';

journey(
  'Ada registers a payee, edits and deletes them, and registers herself for FPS',
  { customer: 'ada', expectedErrors: /ERR_|Failed to/ },
  async (phone) => {
    const { page, practice, bank } = phone;
    const field = (name: RegExp) => page.getByRole('textbox', { name });
    // Reads the bank afresh on each call. The pattern covers the name before and after the edit,
    // so Ada's other payees stay out of the comparison and an empty result proves the deletion.
    const added = () => payeesOf(bank, CAST.ada.id).filter(({ name }) => /Au Yeung|Builder/.test(name));
    // Waits for the result before pressing Done, so a failure stops here with the missing text.
    // Saving the edit doesn't use it, because a step-up comes between Confirm and the result.
    async function confirm(result: string) {
      await button(page, 'Confirm').click();
      await see(page, result);
      await button(page, 'Done').click();
    }

    await openTransferHub(page);
    await button(page, 'Remove Hoi Yan from “Often paid”').click();
    await see(page, 'Hoi Yan is no longer in “Often paid”');
    await expect(button(page, 'Hoi Yan')).toHaveCount(0);

    await button(page, 'Add a payee').click();
    await button(page.getByRole('dialog'), 'Bank account').click();
    await button(page, 'Bank').click();
    // The search field may have either role, so `or` takes whichever is there.
    await page.getByRole('dialog').getByRole('searchbox').or(page.getByRole('dialog').getByRole('textbox')).fill('lcb');
    await page.getByRole('radio', { name: /Lotus Commercial/ }).click();
    // This number already belongs to a saved payee. Neither the hyphens nor the different holder
    // name may hide that.
    await field(/Account number/).fill('335-204-871');
    await field(/Account holder/).fill('Au Yeung Ming');
    await button(page, 'Save payee').click();
    await see(page, 'You’ve already saved a payee with these details.');

    // Only the number is replaced. Bank and holder stay filled in after the refusal, so the same
    // form can be saved now.
    await field(/Account number/).fill('335204999');
    await page.getByRole('switch', { name: /Register this payee/ }).click();
    await button(page, 'Save payee').click();
    await passStepUpBySms(phone);
    await see(page, 'Au Yeung Ming is saved');
    // `toMatchObject` compares the length of arrays too, so this also proves that the refused
    // attempt left no second payee behind.
    expect(added()).toMatchObject([
      { isRegistered: true, identifier: { account: { bankCode: '803', accountNumber: '335204999' } } },
    ]);

    await press(page, /Au Yeung Ming/);
    await button(page, 'Edit').click();
    await field(/Nickname/).fill('Builder');
    await field(/Account number/).fill('335204998');
    await see(page, /has to be registered again/);
    // The same edit is submitted twice. The first round gives up at the step-up and checks that
    // the bank still has the old name and the registration, so nothing is written before the
    // step-up is passed. The second round ends with the step-up open, for the lines below.
    for (const isMeant of [false, true]) {
      await button(page, 'Save changes').click();
      await button(page, 'Confirm').click();
      await see(page, 'New payment details for “Builder”, 335204998');
      if (!isMeant) {
        await cancelStepUp(phone);
        expect(added()).toMatchObject([{ name: 'Au Yeung Ming', isRegistered: true }]);
      }
    }
    // Added only when the second step-up is waiting, so it meets the update that follows the code.
    // The screen must reach the saved result although the answer is lost.
    await practice.addFault({ kind: 'lost', operation: 'UpdatePayee' });
    await passStepUpBySms(phone);
    await see(page, 'Your changes are saved');
    await button(page, 'Done').click();
    await see(page, /This payee isn’t registered/);
    // The registration doesn't move along to the new account number: the payee who was registered
    // under 335204999 isn't under 335204998.
    expect(added()).toMatchObject([{ name: 'Builder', isRegistered: false }]);

    await practice.addFault({ kind: 'lost', operation: 'DeletePayee' });
    await button(page, 'Edit').click();
    await button(page, 'Delete payee').click();
    await confirm('The payee is deleted');
    await see(page, 'Removed from your payees');
    await expect(page.getByText('Builder')).toHaveCount(0);
    expect(added()).toEqual([]);

    // Another window has deleted him.
    bank.state.payees = bank.state.payees.filter(({ name }) => name !== 'Daniel');
    // The list on the screen is older than the change just made to the bank's state, so Daniel can
    // still be pressed. Opening him has to explain what happened, and going back has to show a
    // list without him.
    await press(page, /Daniel.*001204818364/);
    await see(page, 'The payee is deleted');
    await button(page, 'Back').click();
    await expect(page.getByText('001204818364')).toHaveCount(0);

    await button(page, 'Register for FPS').click();
    await button(page.getByTestId('FpsProxy-PHONE'), 'Register').click();
    await expect(page.getByRole('dialog').getByText('+852 5550 ****')).toBeVisible();
    await confirm('You’re registered for FPS');
    await see(page, 'Registered. Kiv is your default bank.');
    await button(page.getByTestId('FpsProxy-PHONE'), 'See other banks').click();
    await see(page, 'Harbour Bank (801)');
    // Harbour Bank is listed without the default mark. `exact` is needed because a loose match
    // would also accept “Kiv is your default bank.”
    await expect(page.getByText('Default bank', { exact: true })).toHaveCount(0);
    await page.goBack();
    await see(page, 'Quick actions');
    await expect(button(page, 'Register for FPS')).toHaveCount(0);
  },
);

// A payment started from the payee, or repeated from an old one, follows the correction, while a
// transfer planned earlier keeps its own account number. The amounts tell the payments apart: 70
// goes out before the correction, 71 after it from the shortcut, and 72 by repeating the 70.
journey(
  'Ada corrects her landlord’s account, and whatever she pays him from then on goes there',
  { customer: 'ada', locale: 'zh-Hant', width: 320 },
  async (phone) => {
    const { page, bank } = phone;
    const lastPaid = () => bank.state.payments.at(-1)?.order;
    // Plans a transfer straight in the bank, five days ahead so that it is still to come during
    // the journey. If the lookup finds no recipient, nothing is planned, and the search for the
    // planned transfer further down fails.
    const planned = (accountNumber: string) => {
      const identifier = { account: { bankCode: '803', accountNumber, accountHolderName: 'Kwok Siu Fai' } };
      const recipient = lookUp(bank, identifier);
      const fromAccountId = mainAccountOf(bank, CAST.ada.id).id;
      const order = { customerId: CAST.ada.id, fromAccountId, identifier, amount: '300', currency: 'HKD' } as const;
      if (recipient) addInstruction(bank, { ...order, recipient }, { startDate: addDays(bank.clock.today(), 5) });
    };
    async function pay(amount: string) {
      await page.getByRole('textbox', { name: '金額' }).fill(amount);
      await button(page, '核對資料').click();
      await button(page, '立即轉賬').click();
      await see(page, '轉賬成功');
    }
    planned('335204871');
    // Planned to the later number before the correction is made, so two transfers to the same man
    // stand side by side and differ in the account.
    planned('335209999');

    // The credit offer may appear in the middle of any step. Playwright runs this handler whenever
    // the dialog is in the way, so `pay` needs no step of its own for it.
    await page.addLocatorHandler(page.getByRole('dialog', { name: '以 Kiv 信貸轉賬' }), (note) =>
      button(note, '知道了').click(),
    );
    await phone.open('TransferActionScreen');
    await button(page, 'Landlord').first().click();
    await button(page, '下一步').click();
    await pay('70');
    await button(page, '完成').click();

    await press(page, /^查看全部/);
    // The account number picks the right entry, and the search is kept to the dialog because the
    // page behind it has buttons too.
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /335204871/ })
      .click();
    await button(page, '編輯').click();
    await page.getByRole('textbox', { name: /戶口號碼/ }).fill('335209999');
    await button(page, '儲存更改').click();
    await button(page, '確認').click();
    await see(page, '更改收款人資料：「Landlord」（335209999）');
    await passStepUpBySms(phone);
    await see(page, '已儲存更改');
    await button(page, '完成').click();
    await page.goBack();

    await button(page, 'Landlord').first().click();
    await button(page, '下一步').click();
    await pay('71');
    expect(lastPaid()).toMatchObject({ amount: '71', identifier: { account: { accountNumber: '335209999' } } });
    await button(page, '完成').click();

    // Only the address tells which of the two planned transfers is the old one.
    await press(page, /預設轉賬.*335204871/);
    await see(page, /335204871/);
    // Opens the question only to read which account it names. Escape leaves it unanswered.
    await button(page, '取消此付款').click();
    await expect(page.getByRole('dialog')).toContainText('335204871');
    await page.keyboard.press('Escape');

    // Newest first, the payments are 71 and then 70, so skipping one gives the payment to the old
    // number. `toReversed` makes a copy and leaves the bank's own list in order.
    const [, before] = bank.state.payments.toReversed();
    await phone.open('ActivityDetailByOriginalId', { id: before?.id });
    await see(page, 'Landlord');
    await button(page, '再次付款').click();
    await pay('72');
    expect(lastPaid()).toMatchObject({ amount: '72', identifier: { account: { accountNumber: '335209999' } } });
  },
);

journey(
  'Ada is asked whom she means before she pays a number that has passed from Carmen to Ben',
  { customer: 'ada' },
  async ({ page, bank }) => {
    const { [CAST.ben.id]: ben } = bank.state.customers;
    // Hands Carmen's number to Ben inside the bank, while Ada's shortcut still carries Carmen's
    // name.
    if (ben) takeContacts(bank, ben, { phoneNumber: { countryCode: '+852', number: '55500103' } });
    await openTransferHub(page);
    // Going back must not count as consent: the second press on Carmen has to bring the same
    // question again, and only then is it accepted.
    for (const answer of ['No, go back', 'Yes, continue']) {
      await button(page, 'Carmen').first().click();
      await see(page, '+852 5550 0103 belongs to WONG B** now. It used to belong to LEE C*****.');
      await button(page, answer).click();
    }
    await see(page, 'WONG B** (Carmen)');
  },
);

journey(
  'Ada is asked whom she means once the member whom she knows has left a shared account, also half-way through a transfer',
  { customer: 'ada', expectedErrors: /ERR_PAY_114/ },
  async ({ page, bank }) => {
    const [, trip] = bank.state.sharedAccounts;
    const identifier = { account: { bankCode: '999', accountNumber: trip?.accountNumber ?? '' } };
    const known = lookUp(bank, identifier);
    // Has to come before Carmen leaves, so that what Ada remembers is the pair of holders. The
    // later question compares the account with this memory.
    if (known) rememberHolder(bank, CAST.ada.id, identifier, known);
    // Nine uses put the account among Ada's frequent payees, so the hub offers it as a button.
    for (let times = 0; times < 9; times += 1) recordFrequentPayee(bank, CAST.ada.id, identifier, 'HKD');
    async function review() {
      await button(page, 'Next').click();
      await page.getByRole('textbox', { name: 'Amount' }).fill('61');
      await button(page, 'Review').click();
    }
    await page.addLocatorHandler(page.getByRole('dialog', { name: 'Transfer with Kiv Credit' }), (note) =>
      button(note, 'Got it').click(),
    );

    await openTransferHub(page);
    await button(page, 'LEE C***** / LAM E****').click();
    await review();
    // Carmen may leave only after the review is on the screen. Any earlier, Ada could be asked
    // about the new holder at once, and the refusal at sending would go untested.
    await button(page, 'Send now').waitFor();
    leaveSharedAccount(bank, CAST.carmen.id, trip?.id ?? '');
    await button(page, 'Send now').click();
    await see(page, /belongs to someone else now. Nothing was sent/);
    await button(page, 'Close').click();

    // The button still shows both old names, so this is where the question has to come up, before
    // an amount is entered.
    await button(page, 'LEE C***** / LAM E****').click();
    await see(page, '001610428132 belongs to LAM E**** now. It used to belong to LEE C***** / LAM E****.');
    await button(page, 'Yes, continue').click();
    await review();
    // After her consent the review names the remaining holder alone, with no trace of Carmen.
    await expect(page.getByRole('dialog')).toContainText('LAM E****');
    await expect(page.getByRole('dialog')).not.toContainText('LEE');
  },
);

journey(
  'Ada finds Ben among 2,000 contacts, and Carmen by her account number',
  { customer: 'ada' },
  async ({ page }) => {
    const entry = (givenName: string, number: string) => ({
      givenName,
      phoneNumbers: [{ number }],
      emailAddresses: [],
    });
    // Two thousand different eight-digit numbers, from 60000000 to 60001999. None of these names
    // contains “ben”, so the search below can't hit them.
    const book = Array.from({ length: 2000 }, (_, index) => entry(`Friend ${index}`, String(60_000_000 + index)));
    // Has to be in place before the app is allowed to read the contacts. The list travels as an
    // argument because a function run in the page can't see variables of the test. Ben's number
    // carries a country code and a hyphen, which the app has to cope with.
    await page.evaluate(
      (json) => localStorage.setItem('phoneBook', json),
      JSON.stringify([...book, entry('Wong Ben', '+852 5550-0102')]),
    );
    const search = page.getByRole('textbox', { name: 'Name, mobile or email' });

    await openTransferHub(page);
    await button(page, 'Mobile or email').click();
    await button(page, 'Show').click();
    await button(page, 'Continue').click();
    await button(page, 'Allow').click();
    await see(page, 'Friend 0');
    // The list may draw only a part of its 2,000 rows. `count` doesn't wait, so the line above
    // first makes sure that rows are there.
    expect(await page.getByRole('button', { name: /^Friend/ }).count()).toBeLessThan(100);

    await search.fill('ben');
    await press(page, /Wong Ben/);
    await see(page, /WONG B\*\*/);
    await page.goBack();
    await expect(search).toHaveValue('ben');
    await page.goBack();

    await button(page, 'Bank account').click();
    await button(page, 'Bank').click();
    await page.getByRole('radio', { name: 'Kiv Bank' }).click();
    // One digit away from Carmen's 204817345. An account that doesn't exist must keep Continue
    // disabled, not just show a message.
    await page.getByRole('textbox', { name: 'Account number' }).fill('204817346');
    await see(page, 'There’s no Kiv account with this number.');
    await expect(button(page, 'Continue')).toBeDisabled();
    await page.getByRole('textbox', { name: 'Account number' }).fill('204817345');
    await see(page, 'LEE C***** banks with Kiv');
    await button(page, 'Continue').click();
    // Carmen's masked name already stood beside the field. Waiting for the field to go makes sure
    // that the name seen next is on the following screen.
    await expect(page.getByRole('textbox', { name: 'Account number' })).toHaveCount(0);
    await see(page, 'LEE C*****');
  },
);
