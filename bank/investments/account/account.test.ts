/*
 * Checks who may buy, sell and hold investments, and what happens to accounts, tax forms, open
 * purchases and documents when a customer's situation changes. Each test starts its own bank and
 * reaches the state it needs by GraphQL requests, by practice scenarios or by changing the bank's
 * records directly. Permission checks are then called as functions, or seen through the error code
 * of a request. Some consequences, such as the ending of open purchases, are looked at after a
 * further request of the customer, and others after the clock has moved.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { accountsOf } from '../../accounts/accounts.ts';
import { BankAccounts, balanceOf, heldOn, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { BankError } from '../../frame/BankError.ts';
import { addDays, addMonths } from '../../frame/time.ts';
import { dependentsOf } from '../../offboarding/endings.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { plansOf } from '../../trading/plans/plans.ts';
import { noteReadiness, readinessOf } from '../../trading/virtualAssets/readiness.ts';
import { cashAccountOf } from '../cash/cashAccount.ts';
import { w8BenOf } from '../documents/papers.ts';
import { enable } from '../permissions/enabledProducts.ts';
import { blocksAgainst, checkMayTrade, type Trade } from '../permissions/permissions.ts';
import { saveAnswers } from '../profile/answers.ts';
import { investmentAccountOf } from '../signUp/investmentAccounts.ts';

/**
 * The acknowledged risk section is part of the text, so that one test can take it out and see the
 * request refused.
 */
const ENABLE = `mutation ($products: [InvestmentProductType!]!) {
  enableInvestmentProducts(input: { products: $products, acknowledgedSections: ["risk"] }) { product state }
}`;
const REVOKE = 'mutation { revokeInvestmentAccountConsent { hkidrConsentRevoked } }';
const CLOSE = 'mutation { deleteInvestmentAccount { status } }';
const ENABLE_US =
  'mutation ($id: ID!) { enableInvestmentAccountUsTrading(input: { accountId: $id, esignature: "x" }) { usTrading } }';

test('who has withdrawn their consent, lives abroad or has enabled too little may sell, and buys only what is left', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  // Turns the check into a value that can be compared: `ok` when it returns, the error code when
  // it throws. An error that is not a `BankError` fails the test instead of passing for a refusal.
  const outcome = (name: 'ada' | 'ben' | 'frankie', trade: Trade) => {
    const customer = bank.state.customers[CAST[name].id];
    assert.ok(customer);
    try {
      checkMayTrade(bank, customer, trade);
      return 'ok';
    } catch (error) {
      assert.ok(error instanceof BankError);
      return error.errorCode;
    }
  };
  const buy = (ric: string): Trade => ({ side: 'BUY', ric });
  const sell = (ric: string): Trade => ({ side: 'SELL', ric });

  // Ben is refused with the code that a closed account gives further down. Frankie may buy the
  // Hong Kong stock at once, but the US stock and the virtual asset each wait for a step of their
  // own, with a code of their own.
  assert.equal(outcome('ben', buy('00005.HK')), 'ERR_IAMS_140');
  assert.equal(outcome('frankie', buy('00005.HK')), 'ok');
  assert.equal(outcome('frankie', buy('ABC.N')), 'ERR_IAMS_141');
  assert.equal(outcome('frankie', buy('BTCUSD.DA')), 'ERR_IAMS_143');

  const { id } = investmentAccountOf(bank, CAST.frankie.id) ?? {};
  // The account id is Frankie's, so Ada may not sign for it. Frankie then does so, which opens US
  // stocks.
  assert.equal(await as('ada').errorCode(ENABLE_US, { id }), 'FORBIDDEN');
  await as('frankie').read(ENABLE_US, { id });
  await as('frankie').read(ENABLE, { products: ['DIGITAL_ASSET'] });
  assert.equal(outcome('frankie', buy('ABC.N')), 'ok');
  assert.equal(outcome('frankie', buy('BTCUSD.DA')), 'ok');

  // Asks for the same thing without the risk section acknowledged, which must fail.
  const unread = ENABLE.replace('["risk"]', '[]');
  assert.equal(await as('frankie').errorCode(unread, { products: ['DERIVATIVES'] }), 'UNKNOWN_ERROR');

  // Living abroad rules out the crypto ETF and the virtual asset but not the Hong Kong stock.
  // Withdrawing consent afterwards stops that purchase too.
  await practice.scenario('ada', 'lives-abroad');
  const { enableInvestmentProducts } = await as('ada').read(ENABLE, { products: ['CRYPTO_ETF'] });
  assert.deepEqual(enableInvestmentProducts, [{ product: 'CRYPTO_ETF', state: 'INELIGIBLE' }]);
  assert.equal(outcome('ada', buy('BTCUSD.DA')), 'ERR_IAMS_145');
  assert.equal(outcome('ada', buy('00005.HK')), 'ok');

  await as('ada').read(REVOKE);
  assert.equal(outcome('ada', buy('00005.HK')), 'ERR_IAMS_142');
  // Selling stays open after consent is withdrawn, so that the customer can still get out of what
  // they hold.
  assert.equal(outcome('ada', sell('BTCUSD.DA')), 'ok');
  const adas = investmentAccountOf(bank, CAST.ada.id) ?? assert.fail();
  // Without consent, US trading cannot be enabled even on the customer's own account.
  assert.equal(await as('ada').errorCode(ENABLE_US, { id: adas.id }), 'ERR_IAMS_142');
});

test('each product asks for its own permissions, and each change of the customer closes its own', async (t) => {
  const { bank } = await startTestBank(t);
  const frankie = bank.state.customers[CAST.frankie.id] ?? assert.fail();
  const [stock, spot, leveraged, asset] = ['00005.HK', '03008.HK', '07226.HK', 'BTCUSD.DA'];
  // Gives the first reason against buying each of the four, in a fixed order, and `undefined`
  // where nothing stands in the way. Where several reasons apply, the comparison therefore also
  // holds the order in which they are reported.
  const refusals = () =>
    [stock, spot, leveraged, asset].map(
      (ric = '') => blocksAgainst(bank, frankie, { side: 'BUY', ric })[0]?.reasonCode,
    );
  const answer = (question: 'EDUCATION_BACKGROUND' | 'INVESTMENT_OBJECTIVE' | 'LIQUIDITY', given: string) =>
    saveAnswers(bank, frankie.id, [{ question, answer: given, version: 1 }]);

  const none = 'NO_ACTIVE_PERMISSION';
  assert.deepEqual(refusals(), [undefined, none, none, none]);
  enable(bank, frankie.id, ['CRYPTO_ETF']);
  assert.deepEqual(refusals(), [undefined, undefined, none, none]);
  enable(bank, frankie.id, ['DERIVATIVES', 'DIGITAL_ASSET']);
  assert.deepEqual(refusals(), [undefined, undefined, undefined, undefined]);
  // The answer about liquidity closes the ETF and the leveraged product and leaves the virtual
  // asset open. Answering YES opens them again without enabling them a second time, so the
  // permission given earlier was kept.
  answer('LIQUIDITY', 'NO');
  assert.deepEqual(refusals(), [undefined, none, none, undefined], 'the money can no longer be spared');
  answer('LIQUIDITY', 'YES');
  assert.deepEqual(refusals(), [undefined, undefined, undefined, undefined]);

  // An unverified email blocks the three products that had to be enabled and spares the ordinary
  // stock.
  frankie.emailVerified = false;
  assert.deepEqual(refusals(), [undefined, ...Array(3).fill('UNVERIFIED_EMAIL')]);
  frankie.emailVerified = true;
  answer('EDUCATION_BACKGROUND', 'PRIMARY_OR_BELOW');
  assert.deepEqual(refusals(), [undefined, ...Array(3).fill('CUSTOMER_EDUCATION_LEVEL_PRIMARY_OR_BELOW')]);
  // The schooling answer still stands here, yet the objective is the reason given for all four, so
  // it is reported ahead of schooling. It also reaches the ordinary stock, which the earlier
  // changes did not.
  answer('INVESTMENT_OBJECTIVE', 'PRESERVE_CAPITAL_WITH_NO_LOSS');
  assert.deepEqual(refusals(), Array(4).fill('INVESTMENT_OBJECTIVE_PRESERVE_CAPITAL_WITH_NO_LOSS'));
  assert.deepEqual(blocksAgainst(bank, frankie, { side: 'SELL', ric: 'BTCUSD.DA' }), []);
});

test('after the third year the tax form is signed again before more US stocks are bought', async (t) => {
  const { as, bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  const account = investmentAccountOf(bank, ada.id) ?? assert.fail();
  const year = Number(bank.clock.today().slice(0, 4));
  // Backdates the account to January three years ago. A form signed then is valid to the end of
  // the third year after it: with 2027 as the present year, signed in 2024 and valid to 31
  // December 2027.
  Object.assign(account, { openedAt: `${year - 3}-01-15T04:00:00.000Z` });
  const buy = () => checkMayTrade(bank, ada, { side: 'BUY', ric: 'BRMB.O' });
  // The clock moves by a difference in milliseconds, so this turns a target instant into the
  // distance from now. Targets have to be given in rising order.
  const passTo = (instant: string) => bank.clock.advance(Date.parse(instant) - bank.clock.now().getTime());

  // Hong Kong is eight hours ahead of UTC, so 15:59 UTC is 23:59 there on the last valid day, and
  // 16:01 UTC is one minute into the new year. A limit kept in UTC would let the second purchase
  // through.
  passTo(`${year}-12-31T15:59:00.000Z`);
  buy();
  passTo(`${year}-12-31T16:01:00.000Z`);
  assert.throws(buy, { errorCode: 'ERR_IAMS_141' });
  checkMayTrade(bank, ada, { side: 'SELL', ric: 'BRMB.O' });
  // The label on the form continues in Chinese, so the fact is found by its English beginning.
  const [, validUntil] = w8BenOf(ada, account).facts?.find(([name]) => name.startsWith('Valid until')) ?? [];
  assert.equal(validUntil, `${year}-12-31`);
  await as('ada').read(ENABLE_US, { id: account.id });
  // The new signature still holds in the last minute of the third year after the one in which the
  // old form lapsed.
  passTo(`${year + 3}-12-31T15:59:00.000Z`);
  buy();
});

test('the tax form keeps what was signed, and ends when the details on it change', async (t) => {
  const { as, bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  const account = investmentAccountOf(bank, ada.id) ?? assert.fail();
  // Reads the form afresh as an object from label to value, so that a copy taken now can be
  // compared with a later one.
  const form = () => Object.fromEntries(w8BenOf(ada, account).facts ?? []);
  // A change is made in two steps: the update returns a staged profile, and the commit puts it
  // into force. The plain request at the end gives the bank occasion to act on the new details
  // before the test looks.
  const change = async (name: 'Nationalities' | 'TaxInfo', input: object) => {
    const field = `updateCustomer${name}`;
    const answer = await as('ada').read(
      `mutation ($input: UpdateCustomer${name}Input!) { ${field}(input: $input) { id } }`,
      { input },
    );
    await as('ada').read(
      'mutation ($id: ID!) { commitCustomerStagingProfile(input: { stagingProfileId: $id }) { id } }',
      {
        id: answer[field].id,
      },
    );
    await as('ada').read('{ customer { id } }');
  };
  const ended = () =>
    bank.state.notifications
      .filter(({ customerId, messageCode }) => customerId === ada.id && messageCode === 'INVEST_TAX_FORM_ENDED')
      .map(({ title }) => title.en);

  const [hongKong] = ada.taxInfo;
  const signed = form();
  // The same tax details come back in reverse order and with a space inside a number. Neither
  // counts as a change, so the signature stays valid.
  await change('TaxInfo', {
    taxInfos: ada.taxInfo.toReversed().map(({ country, taxId, reason }) => ({
      country,
      taxId: taxId?.replace('123', '12 3'),
      reason,
    })),
  });
  assert.equal(account.usTrading, true, 'nothing has changed');

  await change('Nationalities', { nationalities: ['GB'] });
  assert.equal(account.usTrading, false);
  // The ended form keeps the details that were signed, including the old citizenship, and differs
  // solely in its validity, which now stops today.
  assert.deepEqual(form(), { ...signed, 'Valid until 有效期至': bank.clock.today() });
  assert.deepEqual(ended(), ['Sign Form W-8BEN again']);

  // Signing again takes over the details of the moment, so the new citizenship appears on the
  // form.
  await as('ada').read(ENABLE_US, { id: account.id });
  assert.equal(form()['Country of citizenship 國籍'], 'United Kingdom');
  // Leaving out the other tax residence is a real change, unlike the new order above, and ends the
  // second form with a second notice.
  await change('TaxInfo', { taxInfos: [{ country: 'HK', taxId: hongKong?.taxId }] });
  assert.equal(account.usTrading, false);
  assert.equal(ended().length, 2);
});

test('virtual assets are for whoever is 20 and accepts what at least one of them may lose', async (t) => {
  const { as, bank } = await startTestBank(t);
  const frankie = bank.state.customers[CAST.frankie.id] ?? assert.fail();
  const enable = async () =>
    (await as('frankie').read(ENABLE, { products: ['DIGITAL_ASSET'] })).enableInvestmentProducts;
  // Twenty years ago plus one day makes the customer 19 until tomorrow. The next step moves the
  // birthday to today, the first day on which they count as 20.
  frankie.dateOfBirth = addDays(addMonths(bank.clock.today(), -20 * 12), 1);
  assert.deepEqual(await enable(), [{ product: 'DIGITAL_ASSET', state: 'INELIGIBLE' }]);
  frankie.dateOfBirth = addMonths(bank.clock.today(), -20 * 12);
  // Age is settled by now, so the answer about losses decides: 0.15 is enough and 0.1 is not. The
  // second round also shows that a product enabled a moment ago does not stay eligible.
  for (const [accepted, state] of [
    ['0.15', 'ELIGIBLE'],
    ['0.1', 'INELIGIBLE'],
  ] as const) {
    saveAnswers(bank, frankie.id, [{ question: 'MAXIMUM_LOSS_PER_YEAR', answer: accepted, version: 2 }]);
    assert.deepEqual(await enable(), [{ product: 'DIGITAL_ASSET', state }]);
  }
});

const APPLY = `mutation ($ipoId: ID!, $shares: Int!) {
  createInvestmentIpoApplication(input: { ipoId: $ipoId, numberOfSharesApplied: $shares }) { ipoId }
}`;

test('whoever may buy nothing more keeps no open purchase either, gets the money back and reads why', async (t) => {
  const { as, bank } = await startTestBank(t);
  // Counts what the customer has open that depends on being allowed to buy.
  const open = (customerId: string) => dependentsOf(bank, { kind: 'buying', id: 'any', customerId }).length;
  const cash = cashAccountOf(bank, CAST.carmen.id).id;

  await as('carmen').read('{ customer { id } }');
  // Adds the held money to the balance, as a hold is not part of it. Once the purchases have ended
  // nothing is held, and the balance alone must equal this sum.
  const before = balanceOf(bank, cash, 'HKD').plus(heldOn(bank, cash, 'HKD'));
  await as('carmen').read(APPLY, { ipoId: 'ipo-09327', shares: 8000 });
  // More than one open purchase each makes sure that the later zero means several were ended, not
  // that there was nothing to end.
  for (const name of ['ada', 'carmen'] as const) assert.ok(open(CAST[name].id) > 1, name);

  await as('ada').read(REVOKE);
  await as('ada').read('{ customer { id } }');
  assert.equal(open(CAST.ada.id), 0);
  assert.ok(plansOf(bank, CAST.ada.id).every(({ status }) => status === 'CANCELLED'));
  // Ada's withdrawal must leave the purchases of other customers as they are.
  assert.ok(open(CAST.carmen.id) > 1);

  // The US tax residence is written directly into the record, so nothing has reacted to it yet.
  // The request that follows is what makes the bank end her purchases.
  bank.state.customers[CAST.carmen.id]?.taxInfo.push({ country: 'US', taxId: '900700001', providedByCustomer: true });
  await as('carmen').read('{ customer { id } }');
  assert.equal(open(CAST.carmen.id), 0);
  assert.equal(heldOn(bank, cash, 'HKD').toNumber(), 0);
  assert.ok(balanceOf(bank, cash, 'HKD').eq(before));
  // The application that was accepted before is now refused, so the ended purchase cannot simply
  // be made again.
  assert.equal(await as('carmen').errorCode(APPLY, { ipoId: 'ipo-09327', shares: 8000 }), 'ERR_IAMS_150');

  const told = bank.state.notifications.filter(({ messageCode }) => messageCode === 'ARRANGEMENTS_ENDED');
  // Exactly one notice for each of the two, whatever number of purchases ended. The first three
  // words are enough to tell the reasons apart.
  assert.deepEqual(
    told.map(({ customerId, body }) => [customerId, body.en.split(' ', 3).join(' ')]),
    [
      [CAST.ada.id, 'You’ve withdrawn the'],
      [CAST.carmen.id, 'We can’t sell'],
    ],
  );
});

test('new answers change what may be bought, and schooling stays as it was given for a month', async (t) => {
  const { as, practice } = await startTestBank(t);
  // Uses `send` so that a refused answer comes back as a value, which the schooling check at the
  // end needs.
  const update = (question: string, answer: string) =>
    as('frankie').send(
      `mutation ($questions: [QuestionAnswerInput!]!) {
        updateInvestmentAccountProfileQuestionAnswers(input: { questions: $questions, useV2Endpoint: true }) { question }
      }`,
      { questions: [{ question, answer, version: 1 }] },
    );
  // Four types are asked for and three states come back, with the funds last. That is why the loop
  // below looks at index 2.
  const states = async () => {
    const { investmentAccountProductEligilibityList } = await as('frankie').read(`{
      investmentAccountProductEligilibityList(input: {
        useV2Endpoint: true
        useCryptoEtfProductType: true
        investmentProductTypesQueryParam: [STOCK_TRADING, CRYPTO, CRYPTO_ETF, SINGLE_FUNDS]
      }) { product state }
    }`);
    return investmentAccountProductEligilibityList.map(({ state }: { state: string }) => state);
  };
  assert.deepEqual(await states(), ['ELIGIBLE', 'UPGRADE_NEEDED', 'UPGRADE_NEEDED']);
  // Knowledge of funds makes the third state eligible, while primary schooling rules out the
  // second. The stock is touched by neither.
  await update('MF_KNOWLEDGE_AND_EXPERIENCE', 'KNOWLEDGE');
  await update('EDUCATION_BACKGROUND', 'PRIMARY_OR_BELOW');
  assert.deepEqual(await states(), ['ELIGIBLE', 'INELIGIBLE', 'ELIGIBLE']);
  for (const [question, unsuitable, suitable] of [
    ['LIQUIDITY', 'NO', 'YES'],
    ['MF_KNOWLEDGE_AND_EXPERIENCE', 'NONE', 'KNOWLEDGE'],
  ] as const) {
    await update(question, unsuitable);
    assert.equal((await states())[2], 'INELIGIBLE', `funds, with ${question}`);
    // The suitable answer is put back before the next round, so that each question is shown to
    // rule out funds by itself.
    await update(question, suitable);
  }
  await update('INVESTMENT_OBJECTIVE', 'PRESERVE_CAPITAL_WITH_NO_LOSS');
  assert.deepEqual(await states(), ['INELIGIBLE', 'INELIGIBLE', 'INELIGIBLE']);

  // Schooling was answered earlier in this test, so another answer is refused until 30 days have
  // passed. The other questions were changed back and forth without any wait.
  assert.equal((await update('EDUCATION_BACKGROUND', 'SECONDARY_OR_ABOVE')).error.errorCode, 'ERR_IAMS_149');
  await practice.advanceClock({ days: 30 });
  assert.equal((await update('EDUCATION_BACKGROUND', 'SECONDARY_OR_ABOVE')).error, undefined);
});

test('an account closes only when nothing is left on it, and what was enabled ends with it', async (t) => {
  const { as, bank } = await startTestBank(t);
  assert.equal(await as('ada').errorCode(CLOSE), 'ERR_IAMS_148');

  const customerId = CAST.frankie.id;
  await as('frankie').read(ENABLE, { products: ['DERIVATIVES'] });
  const [cash] = accountsOf(bank, customerId, 'investmentCash');
  assert.ok(cash);
  // A single cent is enough to keep the account from closing. It is posted back out before the
  // next obstacle is tried.
  post(bank, { from: BankAccounts.otherBanks, to: cash.id, unit: 'HKD', amount: '0.01' });
  assert.equal(await as('frankie').errorCode(CLOSE), 'ERR_IAMS_148');
  post(bank, { from: cash.id, to: BankAccounts.otherBanks, unit: 'HKD', amount: '0.01' });

  // A dividend that nobody has decided about yet is paid in cash, and needs the account.
  const dividend = bank.state.corporateActions.find(
    ({ type, status }) => type.startsWith('CHOICE') && status === 'OPEN',
  );
  assert.ok(dividend);
  // Copies an open choice from the bank's data under a new id and gives it to Frankie. The test
  // keeps the reference, so that it can close the choice and remove the obstacle.
  const theirs = { ...dividend, id: 'theirs', customerId };
  bank.state.corporateActions.push(theirs);
  assert.equal(await as('frankie').errorCode(CLOSE), 'ERR_IAMS_148');
  theirs.status = 'CLOSED';

  const [exchange] = bank.state.fxRecurringOrders;
  assert.ok(exchange);
  // The recurring exchange pays into the investment cash account. Unlike the cent and the dividend
  // it does not prevent closing, but it has to be cancelled along with the account, which the last
  // line checks.
  const order = { ...exchange, id: 'theirs', customerId, toAccountId: cash.id, status: 'OPEN' as const };
  bank.state.fxRecurringOrders.push(order);

  bank.state.virtualAssetLimits[customerId] = '40000';
  noteReadiness(bank, customerId, { hasTradingExperience: true, hasAcceptedDisclosure: true });
  // Closing an account that is already closed gives the same answer, so a repeated request does no
  // harm.
  for (const _ of ['the first time', 'again']) {
    assert.deepEqual(await as('frankie').read(CLOSE), { deleteInvestmentAccount: { status: 'CLOSED' } });
  }
  // What belonged to the account must not outlive it, or a later account would begin with old
  // permissions, limits and declarations. Readiness goes back to its unanswered state instead of
  // disappearing.
  assert.deepEqual(bank.state.enabledInvestmentProducts[customerId], undefined);
  assert.deepEqual(bank.state.virtualAssetLimits[customerId], undefined);
  assert.deepEqual(readinessOf(bank, customerId), { hasTradingExperience: null, hasAcceptedDisclosure: false });
  const frankie = bank.state.customers[customerId] ?? assert.fail();
  assert.throws(() => checkMayTrade(bank, frankie, { side: 'BUY', ric: '00005.HK' }), { errorCode: 'ERR_IAMS_140' });
  assert.equal(order.status, 'CANCELLED');
});

test('a document that was asked for is received, then accepted, and taken from its owner alone', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const { id: accountId } = investmentAccountOf(bank, CAST.frankie.id) ?? {};
  const bytes = Buffer.from('a bill');
  // Size and checksum are announced before the upload and are computed from the same bytes that
  // are sent later.
  const file = {
    fileName: 'bill.pdf',
    fileType: 'application/pdf',
    fileSize: bytes.length,
    fileMd5: createHash('md5').update(bytes).digest('hex'),
  };
  const init = `mutation ($input: InitInvestmentAccountDocumentUploadInput!) {
    initInvestmentAccountDocumentUpload(input: $input) { uploadLink uploadFormParameters }
  }`;
  const input = { accountId, documentType: 'ADDRESS_PROOF', documentUploadRequest: file };
  // Another customer cannot start an upload for this account, and the owner cannot send a type of
  // document that was not asked for.
  assert.equal(await as('ada').errorCode(init, { input }), 'FORBIDDEN');
  assert.equal(
    await as('frankie').errorCode(init, { input: { ...input, documentType: 'EMPLOYER_CONSENT' } }),
    'FORBIDDEN',
  );

  const statuses = async () => {
    const query =
      'query ($id: ID!) { investmentAccountAdditionalDocuments(input: { accountId: $id }) { type status } }';
    const { investmentAccountAdditionalDocuments } = await as('frankie').read(query, { id: accountId });
    return investmentAccountAdditionalDocuments.map(({ status }: { status: string }) => status);
  };
  const { initInvestmentAccountDocumentUpload: form } = await as('frankie').read(init, { input });
  // Getting the upload link changes nothing: the document counts as received once the file itself
  // has arrived.
  assert.deepEqual(await statuses(), ['REQUESTED']);

  const body = new FormData();
  // The fields handed out with the link go back unchanged beside the file, as they belong to this
  // one upload.
  for (const [key, value] of Object.entries<string>(form.uploadFormParameters)) body.append(key, value);
  body.append('file', new Blob([bytes], { type: file.fileType }));
  assert.equal((await fetch(form.uploadLink, { method: 'POST', body })).status, 204);
  assert.deepEqual(await statuses(), ['RECEIVED']);
  // Acceptance follows some time after receipt, so the clock has to move before the status
  // changes.
  await practice.advanceClock({ seconds: 10 });
  assert.deepEqual(await statuses(), ['ACCEPTED']);
});
