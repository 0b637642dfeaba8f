import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { processOfCase } from '../credit/documents/processes.ts';
import { CAST } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { DAY } from '../frame/time.ts';
import { loansOf } from '../loans/accounts/loans.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';

const toldTo = (bank: Bank, customerId: string) =>
  bank.state.notifications.filter((each) => each.customerId === customerId);

const latestOf = (bank: Bank, name: keyof typeof CAST) => {
  const { messageCode, body } = toldTo(bank, CAST[name].id).at(-1) ?? assert.fail(`Nothing was told to ${name}.`);
  return `${messageCode}: ${body.en}`;
};

test('whoever takes no marketing is sent no offer, neither as a push nor into the notification centre', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.grace;
  const consents = bank.state.customers[id]?.preferences.marketingConsents ?? assert.fail();
  const offers = ['loan-offered', 'topup-offered', 'portfolio-review', 'card-upgrade'];
  const before = toldTo(bank, id).length;

  consents.push = false;
  for (const offer of offers) await practice.scenario('grace', offer);
  assert.equal(toldTo(bank, id).length, before);

  // Abroad, that takes a consent of its own.
  consents.push = true;
  await practice.scenario('grace', 'in-japan');
  for (const offer of offers) await practice.scenario('grace', offer);
  assert.equal(toldTo(bank, id).length, before + offers.length);
  Object.assign(bank.state.customers[id] ?? assert.fail(), { reverseConsentVersion: null });
  for (const offer of offers) await practice.scenario('grace', offer);
  assert.equal(toldTo(bank, id).length, before + offers.length);
});

test('nothing is offered that can’t be taken up: neither a metal card, nor an early renewal, nor a loan', async (t) => {
  const { bank, practice } = await startTestBank(t);
  for (const flag of ['kiv_plus_card_replacement', 'manual_card_renewal', 'loan_offer_v2']) {
    await practice.scenario('carmen', `flag:${flag}`);
  }
  const before = toldTo(bank, CAST.carmen.id).length;
  for (const offer of ['card-upgrade', 'card-renewal', 'loan-offered']) await practice.scenario('carmen', offer);
  const told = toldTo(bank, CAST.carmen.id).slice(before);
  assert.deepEqual(
    told.map(({ messageCode }) => messageCode),
    ['CARD_RENEWAL_ADDRESS_CONFIRMATION'],
  );
});

for (const [name, scenario, told] of [
  ['ben', 'credit-waitlisted', /^CREDIT_APPLICATION_REJECTED: .*credit assessment/],
  ['ben', 'credit-documents', /^CREDIT_APPLICATION_DOCUMENTS_NEEDED: Upload/],
  ['daniel', 'loan-verified', /^LOANONCARD_APPLICATION_UPDATED: See the repayments/],
  ['daniel', 'consolidation-rejected', /^PERSONAL_LOAN_APPLICATION_ENDED: .*credit assessment/],
  ['ada', 'loan-called-in', /^LOANONCARD_APPLICATION_UPDATED: The .* is now owed on Kiv Credit/],
  ['ben', 'invest-rejected', /^INVEST_ACCOUNT_UPDATED/],
  ['ben', 'invest-submitted', /^INVEST_ACCOUNT_UPDATED: .*your address and your employer/],
] as const) {
  test(`${name} hears of "${scenario}"`, async (t) => {
    const { bank, practice } = await startTestBank(t);
    await practice.scenario(name, scenario);
    assert.match(latestOf(bank, name), told);
  });
}

test('a refused document is named with what was wrong with it', async (t) => {
  beginAt(t);
  const { bank } = await startTestBank(t);
  const loan = loansOf(bank, CAST.daniel.id).find(({ status }) => status === 'VERIFY') ?? assert.fail();
  const process = processOfCase(bank, loan.id) ?? assert.fail();
  const handIn = (fileName: string, documentType: 'INCOME_PROOF' | 'ADDRESS_PROOF') =>
    process.uploads.push({
      uploadId: fileName,
      fileName,
      documentTypes: [documentType],
      documentSubType: 'PAYSLIP',
      status: 'SUBMITTED',
    });
  const noticeStatus = () =>
    bank.domains
      .flatMap(({ content }) => content?.notices?.(bank, bank.state.customers[CAST.daniel.id] ?? assert.fail()) ?? [])
      .find(({ type }) => type === 'LOAN')?.status;
  handIn('blurry.pdf', 'INCOME_PROOF');
  handIn('bill.pdf', 'ADDRESS_PROOF');
  process.reviewAt = bank.clock.now().toISOString();
  assert.equal(noticeStatus(), 'UNDER_REVIEW');
  bank.clock.advance(1);
  assert.equal(noticeStatus(), 'REUPLOAD_PENDING');
  assert.equal(
    latestOf(bank, 'daniel'),
    'LOANONCARD_APPLICATION_UPDATED: Proof of income: we couldn’t read it clearly. Please upload again by 21 May 2027.',
  );
});

test('a missed payment says what was in its way', async (t) => {
  const { bank, practice } = await startTestBank(t);
  for (const name of ['ada', 'carmen'] as const) await practice.scenario(name, 'dormant');
  bank.clock.advance(40 * DAY);
  const missed = toldTo(bank, CAST.ada.id).filter(({ title }) => title.en === 'Your saving rule was missed');
  const savings = [
    ['saving of 2,000.00 HKD for “Japan trip”', '「Japan trip」今日的儲蓄 2,000.00 HKD 未有轉賬'],
    [
      'saving of 500.00 HKD from “Rainy day” for “Japan trip”',
      '「Japan trip」今日的儲蓄 500.00 HKD 未有由「Rainy day」轉出',
    ],
    ['transfer of 1,000.00 HKD from “Rainy day”', '今日的轉賬 1,000.00 HKD 未有由「Rainy day」轉出'],
  ];
  for (const [en, zh] of savings) {
    const body = {
      en: `Today’s ${en} wasn’t moved. You hadn’t confirmed your details in the app yet.`,
      zh: `${zh}。你尚未在應用程式確認個人資料。`,
    };
    assert.ok(
      missed.some((message) => isDeepStrictEqual(message.body, body)),
      en,
    );
  }
  const exchange = toldTo(bank, CAST.carmen.id).findLast(({ title }) => title.en === 'Recurring exchange not made');
  assert.match(exchange?.body.en ?? '', /You hadn’t confirmed your details in the app yet\.$/);
});
