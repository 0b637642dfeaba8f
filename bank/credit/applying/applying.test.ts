import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { findUpload } from '../../base/uploads.ts';
import { CAST } from '../../customer/cast.ts';
import { MINUTE } from '../../frame/time.ts';
import { loansOf } from '../../loans/accounts/loans.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { findLiveCreditAccount, ownCreditAccount } from '../creditAccounts.ts';
import { processOfCase } from '../documents/processes.ts';
import { seedPurchase } from '../seedAccounts.ts';

const APPLY = 'mutation ($input: ApplyForCreditInput!) { applyForCredit(input: $input) { id } }';
const REGISTER =
  'mutation ($input: RegisterCreditDocumentsInput!) { registerCreditDocuments(input: $input) { uploadId } }';
const SUBMIT = 'mutation ($input: SubmitCreditDocumentsInput!) { submitCreditDocuments(input: $input) { id } }';
const SET_LIMIT =
  'mutation ($input: CreditAccountLimitIncreaseRequestInput!) { creditAccountLimitIncreaseRequest(input: $input) { accountId } }';
const ANSWER = 'mutation ($input: AnswerPortfolioReviewInput!) { answerPortfolioReview(input: $input) { accountId } }';

const once = (input: object) => ({ input: { requestId: randomUUID(), ...input } });

test('nobody applies without both consents, twice, with a line, or just after a refusal', async (t) => {
  const { bank, as } = await startTestBank(t);
  const order = { monthlyIncome: 5000, hasAcceptedTerms: true, hasAllowedCreditCheck: true };
  assert.equal(await as('ben').errorCode(APPLY, once({ ...order, hasAllowedCreditCheck: false })), 'UNKNOWN_ERROR');
  assert.equal(await as('ada').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  await as('ben').read(APPLY, once(order));
  assert.equal(await as('ben').errorCode(APPLY, once(order)), 'ERR_LEND_APP_001');
  bank.clock.advance(MINUTE);
  assert.equal(await as('ben').errorCode(APPLY, once({ ...order, monthlyIncome: 50000 })), 'ERR_LEND_APP_001');
  assert.equal(findLiveCreditAccount(bank, CAST.ben.id), undefined);
});

test('a loan is granted only on its own customer’s documents, once all have arrived', async (t) => {
  const { bank, as } = await startTestBank(t);
  const loan = loansOf(bank, CAST.daniel.id).find(({ status }) => status === 'VERIFY') ?? assert.fail();
  const customerDocumentsUploadId = processOfCase(bank, loan.id)?.id;
  const file = {
    filename: 'a.pdf',
    fileType: 'application/pdf',
    fileSize: 1,
    fileMd5: '',
    acceptedRawDocumentType: 'PAYSLIP',
  };
  const records = ['INCOME_PROOF', 'ADDRESS_PROOF'].map((type) => ({ ...file, documentTypes: [type] }));
  const input = { customerDocumentsUploadId, journey: 'LOC_APPLICATION', records };
  assert.equal(await as('ada').errorCode(REGISTER, { input }), 'FORBIDDEN');

  const forms: { uploadId: string }[] = (await as('daniel').read(REGISTER, { input })).registerCreditDocuments;
  const ids = forms.map(({ uploadId }) => uploadId);
  const handIn = (uploadIds: string[]) => ({ input: { customerDocumentsUploadId, uploadIds } });
  assert.equal(await as('daniel').errorCode(SUBMIT, handIn(ids)), 'UNKNOWN_ERROR');
  for (const id of ids) (findUpload(bank, id) ?? assert.fail()).receivedAt = bank.clock.now().toISOString();
  assert.equal(await as('daniel').errorCode(SUBMIT, handIn(ids.slice(1))), 'UNKNOWN_ERROR');
  await as('daniel').read(SUBMIT, handIn(ids));
  bank.clock.advance(MINUTE);
  assert.equal(loan.status, 'ACTIVE');
});

test('a limit covers what is in use, and stays within what was approved or offered', async (t) => {
  const { bank, as } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.emily.id);
  const reviewId = account.portfolioReview?.id;
  seedPurchase(bank, account, '10000.01', 'Shop');
  for (const creditLimit of [10_000, 81_000, 70_500]) {
    assert.equal(
      await as('emily').errorCode(SET_LIMIT, once({ accountId: account.id, creditLimit })),
      'ERR_LEND_LIMIT_001',
    );
  }
  assert.equal(await as('ada').errorCode(SET_LIMIT, once({ accountId: account.id, creditLimit: 50_000 })), 'FORBIDDEN');
  assert.equal(await as('emily').errorCode(ANSWER, once({ reviewId, creditLimit: 121_000 })), 'ERR_LEND_LIMIT_001');
  await as('emily').read(ANSWER, once({ reviewId }));
  assert.equal(await as('emily').errorCode(ANSWER, once({ reviewId, creditLimit: 120_000 })), 'FORBIDDEN');
  assert.equal(account.creditLimit, '60000');
});

test('spending the target by card unlocks the free FPS allowance', async (t) => {
  const { bank } = await startTestBank(t);
  const account = ownCreditAccount(bank, CAST.grace.id);
  const isLockedAfter = (amount: string) => {
    seedPurchase(bank, account, amount, 'Shop');
    bank.clock.advance(1);
    return account.isFpsThresholdLocked;
  };
  assert.deepEqual(['2999.99', '0.01'].map(isLockedAfter), [true, false]);
});
