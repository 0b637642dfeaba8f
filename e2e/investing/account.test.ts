import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { fundFromOtherBank, moveBetweenOwn } from '../../bank/accounts/transfers.ts';
import { findUpload } from '../../bank/base/uploads.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { cashAccountOf } from '../../bank/investments/cash/cashAccount.ts';
import { documentsOf, noteRequest } from '../../bank/investments/documents/additionalDocuments.ts';
import { answersOf } from '../../bank/investments/profile/answers.ts';
import { investmentAccountOf } from '../../bank/investments/signUp/investmentAccounts.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

const expectedErrors = /TIMEOUT|Failed to|[Nn]etwork|ERR_/;

journey(
  'Frankie activates US trading, hands in his documents after a failure, and closes his account over a lost answer',
  {
    customer: 'frankie',
    expectedErrors,
    prepare: ({ bank }) =>
      noteRequest(bank, investmentAccountOf(bank, CAST.frankie.id) ?? assert.fail(), [
        'ADDRESS_PROOF',
        'EMPLOYER_CONSENT',
      ]),
  },
  async (phone) => {
    const { page, practice, bank } = phone;
    const account = () => investmentAccountOf(bank, CAST.frankie.id);

    await phone.open('InvestmentsActivateUsTrading');
    await press(page, 'Next');
    await expect(button(page, 'Activate US trading')).toBeDisabled();
    await page.getByRole('checkbox').click();
    await press(page, 'Activate US trading');
    await see(page, 'US trading is on');
    expect(account()?.usTrading).toBe(true);
    await press(page, 'Go to Invest');
    await button(page, /^USD cash/).click();
    await see(page, 'Investment cash (USD)');

    await phone.open('InvestmentsDocumentsUploadStack');
    await press(page, 'Start');
    const choose = async (name: string, opener = 'Add document') => {
      const chooser = page.waitForEvent('filechooser');
      await press(page, opener);
      await press(page, 'Choose from files');
      await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(`%PDF-1.4 ${name}`) });
      await see(page, name);
    };
    await choose('old bill.pdf');
    await press(page, 'Next document');
    await choose('letter.pdf');
    // Each document gets its own new file, also on the page that lists them all.
    await press(page, 'Remove old bill.pdf');
    await choose('bill.pdf', 'Add document: Proof of address');
    await see(page, 'letter.pdf');
    await practice.addFault({ kind: 'drop', operation: '/uploads' });
    await press(page, 'Upload');
    await see(page, 'Not all your documents reached us');
    await press(page, 'OK');
    await practice.addFault({ kind: 'lost', operation: '/uploads' });
    await press(page, 'Upload');
    await see(page, 'Not all your documents reached us');
    await press(page, 'OK');
    // The bank has read and accepted the file before the customer tries again.
    await practice.advanceClock({ seconds: 15 });
    await press(page, 'Upload');
    await see(page, 'We have your documents');
    const held = account() ?? assert.fail();
    expect(documentsOf(bank, held)[0]?.status).toBe('ACCEPTED');
    const files = bank.state.requestedInvestmentDocuments.map(({ uploadId }) => findUpload(bank, uploadId)?.fileName);
    expect(files).toEqual(['bill.pdf', 'letter.pdf']);
    await press(page, 'Done');

    await phone.open('InvestmentsOffboardingStack');
    await press(page, 'Continue');
    await press(page, 'Check my account');
    await see(page, 'Your account is ready to close');
    const question = page.getByRole('dialog');
    const cash = cashAccountOf(bank, CAST.frankie.id);
    fundFromOtherBank(bank, cash, 'HKD', 10);
    await press(page, 'Close my account');
    await button(question, 'Close my account').click();
    await see(page, 'Move your cash out');
    expect(account()?.status).toBe('ACTIVE');
    moveBetweenOwn(bank, cash, mainAccountOf(bank, CAST.frankie.id), 'HKD', 10);
    await press(page, 'Check again');
    await see(page, 'Your account is ready to close');

    await press(page, 'Close my account');
    // The bank is asked once more before the customer reads that nobody knows.
    await practice.addFault({ kind: 'lost', operation: 'DeleteInvestmentAccount', times: 2 });
    await button(question, 'Close my account').click();
    await see(page, 'We haven’t heard back yet');
    await press(page, 'OK');
    await press(page, 'Close my account');
    await button(question, 'Close my account').click();
    await see(page, 'Thank you for investing with us');
    expect(account()?.status).toBe('CLOSED');
    await page.goBack();
    await press(page, 'Got it');
    await see(page, 'Total assets');

    await phone.open('InvestmentsStack');
    await see(page, 'If you want to invest again');
    await press(page, 'Open a new account');
    await see(page, 'Your money, at work');

    // The documents of the old account stay in reach while the form for the next one waits.
    await press(page, 'Open an investment account');
    await button(page, 'More').last().click();
    await press(page, 'Finish later');
    await see(page, 'Pick up where you left off');
    await button(page, 'More').last().click();
    await button(page, 'Documents').click();
    await see(page, 'Account statements');
  },
);

journey(
  'Ada enables derivatives over a lost answer, then gives an answer that closes everything to her, and may still sell',
  {
    customer: 'ada',
    expectedErrors,
    prepare: ({ bank }) => void Object.assign(investmentAccountOf(bank, CAST.ada.id) ?? {}, { usTrading: false }),
  },
  async (phone) => {
    const { page, practice, bank } = phone;
    // Without the tax form, no plan for US stocks can be changed.
    for (const product of ['FRNU.P', 'BSK-ada-clean-energy']) {
      await phone.open('InvestmentRule', { id: `plan-ada-${product}` });
      await press(page, 'Change');
      await see(page, 'Add the US market');
      await press(page, 'Close');
    }

    // Nor can US shares be bought, but those that she holds can be sold.
    await phone.open('InvestmentsStockDetail', { ric: 'BRMB.O' });
    await see(page, 'US trading is off. Activate it to buy.');
    await press(page, 'Sell');
    await see(page, 'Sell Bramblewick Software');

    // Nor can a plan for a virtual asset be changed from abroad, as its own page says.
    bank.state.whereabouts = { [CAST.ada.id]: 'FR' };
    await phone.open('InvestmentRule', { id: 'plan-ada-BTCUSD.DA' });
    await press(page, 'Change');
    await see(page, 'From where you are, you can sell virtual assets but not buy them.');
    bank.state.whereabouts = {};

    const module = (name: string) => page.getByText(name, { exact: true }).filter({ visible: true });

    await phone.open('InvestmentsProfileHub');
    await page.getByRole('checkbox', { name: 'Choose Derivatives ETFs' }).click();
    await press(page, /^Enable/);
    await press(page, 'Continue');
    for (const title of [
      'What is a derivatives ETF?',
      'Risks of derivatives ETFs',
      'Your declaration: derivatives ETFs',
    ]) {
      await see(page, title);
      if (title.startsWith('Your')) {
        await page.getByRole('checkbox').last().click();
        await practice.addFault({ kind: 'lost', operation: 'EnableInvestmentProducts' });
      }
      await readAndPress(page, 'Continue');
    }
    await see(page, 'You’re all set');
    expect(bank.state.enabledInvestmentProducts[CAST.ada.id]).toContain('DERIVATIVES');
    await press(page, 'See my profile');

    await press(page, 'Edit');
    await page.getByRole('checkbox', { name: /^Objective/ }).click();
    await press(page, 'Continue');
    await page.getByText('Never lose any of it').click();
    await press(page, 'Next');
    await press(page, 'Confirm');
    await see(page, 'No longer available');
    expect(answersOf(bank, CAST.ada.id).INVESTMENT_OBJECTIVE?.answer).toBe('PRESERVE_CAPITAL_WITH_NO_LOSS');
    await press(page, 'Done');
    await expect(module('Not available')).toHaveCount(5);

    for (const product of ['FRNU.P', 'BSK-ada-clean-energy', 'BTCUSD.DA']) {
      await phone.open('InvestmentRule', { id: `plan-ada-${product}` });
      await see(page, 'You can’t buy for now');
      await expect(button(page, 'Change').last()).toBeDisabled();
      await expect(button(page, 'End plan').last()).toBeEnabled();
    }
  },
);
