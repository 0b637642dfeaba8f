import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { fundFromOtherBank } from '../../accounts/transfers.ts';
import { BankAccounts, balanceOf, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { DAY, HOUR, SECOND, startOfDay } from '../../frame/time.ts';
import { cashAccountOf } from '../../investments/cash/cashAccount.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import { nextDividendDayAfter, payoutOn, paysIn, quarterlyRateOf } from '../../investments/instruments/payouts.ts';
import { priceOf, setPrice } from '../../investments/instruments/prices.ts';
import { saveAnswers } from '../../investments/profile/answers.ts';
import { activeInvestmentAccountOf } from '../../investments/signUp/investmentAccounts.ts';
import { startTestBank, type TestBank } from '../../testing/startTestBank.ts';
import { addUnits, holdingOf } from '../holdings/holdings.ts';
import { dividendOf } from './dividends.ts';

const LIST = `{ corporateActions(statuses: [EXPIRED OPEN PENDING_CHOICE_SELECTION PENDING_CUSTODIAN PENDING_SETTLEMENT
  REJECTED SUCCESS CLOSED]) { id type status entitledAmount } }`;
const ELECT = `mutation ($id: ID!, $choices: [CorporateActionChoiceInput!]!) {
  submitCorporateActionElection(input: { id: $id, choices: $choices }) { status }
}`;

const ada = CAST.ada.id;
const RIGHTS = 'vca-00857-1';
const TENDER = 'vca-00005-2';
const DIVIDEND = 'vca-00016-3';
const REJECTED_DIVIDEND = 'vca-00066-6';

const cashOf = ({ bank }: TestBank) => balanceOf(bank, cashAccountOf(bank, ada).id, 'HKD').toNumber();
const unitsOf = ({ bank }: TestBank, ric: string) => holdingOf(bank, ada, ric)?.quantity.toNumber() ?? 0;
const choicesOf = (...amounts: number[]) => amounts.map((amount, index) => ({ id: `choice-${index + 1}`, amount }));

const toldOf = ({ bank }: TestBank, ric: string) =>
  bank.state.notifications
    .filter(({ customerId, messageCode }) => customerId === ada && messageCode.startsWith('INVEST_CORPORATE_'))
    .filter(({ title, body }) => `${title.en} ${body.en}`.includes(findInstrument(ric)?.nameEn ?? ric))
    .map(({ body }) => body.en);

/** Without the dividends and plans that would move her cash as well. */
async function start(t: Parameters<typeof startTestBank>[0]) {
  const bank = await startTestBank(t);
  await bank.as('ada').read(LIST);
  bank.bank.state.nextDividendDay = '2099-01-18';
  fundFromOtherBank(bank.bank, cashAccountOf(bank.bank, ada), 'HKD', 10_000);
  const statusOf = async (id: string) =>
    (await bank.as('ada').read(LIST)).corporateActions.find((action: { id: string }) => action.id === id).status;
  const elect = (id: string, ...amounts: number[]) =>
    bank.as('ada').errorCode(ELECT, { id, choices: choicesOf(...amounts) });
  return { bank, statusOf, elect };
}

test('Ada has an action in each status, and nobody else sees them', async (t) => {
  const { bank } = await start(t);
  const { corporateActions } = await bank.as('ada').read(LIST);
  assert.equal(new Set(corporateActions.map(({ status }: { status: string }) => status)).size, 8);
  assert.deepEqual(await bank.as('carmen').read(LIST), { corporateActions: [] });
  assert.equal(await bank.as('carmen').errorCode(ELECT, { id: TENDER, choices: [] }), 'FORBIDDEN');
});

test('a subscription holds its cost, is changed without paying twice, and brings the shares after the offer', async (t) => {
  const { bank, statusOf, elect } = await start(t);
  const [cash, units] = [cashOf(bank), unitsOf(bank, '00857.HK')];

  assert.equal(await elect(RIGHTS, 0, 801), 'ERR_INVEST_VCA_002');
  assert.equal(await elect(RIGHTS, 0, 500), undefined);
  assert.equal(cashOf(bank), cash - 5600 - 30);
  bank.bank.clock.advance(6 * SECOND);
  assert.equal(await statusOf(RIGHTS), 'SUCCESS');
  assert.equal(await elect(RIGHTS, 0, 600), undefined);
  assert.equal(cashOf(bank), cash - 6720 - 30);

  bank.bank.clock.advance(10 * DAY);
  assert.equal(await elect(RIGHTS, 0, 1), 'ERR_INVEST_VCA_001');
  bank.bank.clock.advance(15 * DAY);
  assert.equal(await statusOf(RIGHTS), 'CLOSED');
  assert.equal(unitsOf(bank, '00857.HK'), units + 1200);
  assert.equal(toldOf(bank, '00857.HK').at(-1), 'You now have another 1,200 shares of Amberfield Oil.');
});

test('whoever has not decided on their rights is reminded once before they lapse', async (t) => {
  const [{ bank }, decided] = [await start(t), await start(t)];
  await decided.elect(RIGHTS, 800, 0);
  const told = [bank, decided.bank].map((each) => {
    each.bank.clock.advance(12 * DAY);
    return toldOf(each, '00857.HK').map((body) => body.replace(/\d+ \w+ \d{4}/, 'then'));
  });
  assert.deepEqual(told, [
    [
      'Amberfield Oil offers you new shares. Rights that you don’t take up by then lapse without value.',
      'The time to subscribe for new shares of Amberfield Oil is over.',
    ],
    [
      'It’s confirmed. You can still change it until the offer expires.',
      'The time to subscribe for new shares of Amberfield Oil is over.',
    ],
  ]);
});

test('a choice from an older window replaces none that the customer has not seen', async (t) => {
  const { bank, elect } = await start(t);
  const electAfter = (reviewed: number[], ...amounts: number[]) =>
    bank.as('ada').errorCode(
      `mutation ($choices: [CorporateActionChoiceInput!]!, $reviewedChoices: [CorporateActionChoiceInput!]) {
        submitCorporateActionElection(input: { id: "${TENDER}", choices: $choices, reviewedChoices: $reviewedChoices }) { id }
      }`,
      { choices: choicesOf(...amounts), reviewedChoices: choicesOf(...reviewed) },
    );
  await elect(TENDER, 100, 0);
  bank.bank.clock.advance(6 * SECOND);
  assert.equal(await electAfter([0, 0], 0, 150), 'ERR_INVEST_VCA_007');
  assert.equal(await electAfter([100, 0], 0, 150), undefined);
});

test('all rights can be taken up with the last cent, and none with a cent less', async (t) => {
  const { bank, elect } = await start(t);
  const { id: cash } = cashAccountOf(bank.bank, ada);
  const rest = Decimal.sub(cashOf(bank), 8960 + 30);
  post(bank.bank, { from: cash, to: BankAccounts.otherBanks, unit: 'HKD', amount: rest.plus('0.01') });
  assert.equal(await elect(RIGHTS, 0, 800), 'ERR_INVEST_VCA_003');
  post(bank.bank, { from: BankAccounts.otherBanks, to: cash, unit: 'HKD', amount: '0.01' });
  assert.equal(await elect(RIGHTS, 0, 800), undefined);
  assert.equal(cashOf(bank), 0);
});

test('rights can be given up by a customer who may no longer buy, and not taken up', async (t) => {
  const { bank, elect } = await start(t);
  const cash = cashOf(bank);
  await elect(RIGHTS, 0, 500);
  bank.bank.clock.advance(6 * SECOND);
  const answer = 'PRESERVE_CAPITAL_WITH_NO_LOSS';
  saveAnswers(bank.bank, ada, [{ question: 'INVESTMENT_OBJECTIVE', answer, version: 1 }]);
  assert.equal(await elect(RIGHTS, 0, 501), 'ERR_IAMS_147');
  assert.equal(await elect(RIGHTS, 0, 0), undefined);
  assert.equal(cashOf(bank), cash);
});

test('rights that the custodian refused are not asked for again by a customer who may no longer buy', async (t) => {
  const { bank, elect } = await start(t);
  await elect(RIGHTS, 0, 500);
  const { decision } = bank.bank.state.corporateActions.find(({ id }) => id === RIGHTS) ?? {};
  Object.assign(decision ?? {}, { isRejected: true });
  bank.bank.clock.advance(6 * SECOND);
  const answer = 'PRESERVE_CAPITAL_WITH_NO_LOSS';
  saveAnswers(bank.bank, ada, [{ question: 'INVESTMENT_OBJECTIVE', answer, version: 1 }]);
  assert.equal(await elect(RIGHTS, 0, 500), 'ERR_IAMS_147');
});

test('what was confirmed stands when the custodian refuses a change of it', async (t) => {
  const { bank, statusOf, elect } = await start(t);
  const [cash, shares] = [cashOf(bank), unitsOf(bank, '00005.HK')];
  const available = () => holdingOf(bank.bank, ada, '00005.HK')?.available.toNumber();
  for (const [id, first, change] of [
    [RIGHTS, [0, 500], [0, 0]],
    [TENDER, [100, 0], [0, 150]],
  ] as const) {
    const action = bank.bank.state.corporateActions.find((one) => one.id === id) ?? assert.fail();
    await elect(id, ...first);
    bank.bank.clock.advance(6 * SECOND);
    const confirmed = structuredClone(action.choices);
    assert.equal(await elect(id, ...change), undefined);
    Object.assign(action.decision ?? {}, { isRejected: true });
    bank.bank.clock.advance(6 * SECOND);
    assert.equal(await statusOf(id), 'SUCCESS');
    assert.deepEqual(action.choices, confirmed);
    assert.match(toldOf(bank, action.ric).at(-1) ?? '', /^Your change wasn’t accepted/);
  }
  assert.equal(cashOf(bank), cash - 5600 - 30);
  assert.equal(available(), shares - 100);
});

test('a choice of the last minute is decided without an offer to change it', async (t) => {
  const { bank, elect } = await start(t);
  const { expiryDate = '' } = bank.bank.state.corporateActions.find(({ id }) => id === DIVIDEND) ?? {};
  bank.bank.clock.advance(Date.parse(expiryDate) - bank.bank.clock.now().getTime() - 4 * SECOND);
  await elect(DIVIDEND, 0, 500);
  bank.bank.clock.advance(6 * SECOND);
  assert.equal(toldOf(bank, '00016.HK').at(-1), 'It’s confirmed.');
});

test('a tender sets shares aside and exchanges them; without an answer it passes by', async (t) => {
  const { bank, statusOf, elect } = await start(t);
  addUnits(bank.bank, ada, '00005.HK', 800, 48_000);
  const [units, gained] = [unitsOf(bank, '00005.HK'), unitsOf(bank, '00316.HK')];
  // Less than nothing of one choice would pay for too much of the other.
  assert.equal(await elect(TENDER, 1000, -600), 'ERR_INVEST_VCA_005');
  assert.equal(await elect(TENDER, 300, 101), undefined);
  const averageCost = holdingOf(bank.bank, ada, '00005.HK')?.averageCost.toNumber() ?? 0;
  assert.equal(holdingOf(bank.bank, ada, '00005.HK')?.available.toNumber(), units - 401);

  bank.bank.clock.advance(40 * DAY);
  assert.equal(await statusOf(TENDER), 'CLOSED');
  // The last of them would not have made up another share.
  assert.equal(unitsOf(bank, '00005.HK'), units - 400);
  const given =
    'You gave 400 shares of Marigold Harbour Bank and received 21,450.00 HKD and 60 shares of Blue Heron Shipping.';
  assert.ok(toldOf(bank, '00005.HK').includes(given));
  assert.equal(unitsOf(bank, '00316.HK'), gained + 60);
  const { gain, quantity } = bank.bank.state.trades.findLast(({ ric }) => ric === '00005.HK') ?? {};
  assert.deepEqual([Number(gain), quantity], [Number((300 * (71.5 - averageCost)).toFixed(2)), '300']);
  assert.equal(await statusOf(RIGHTS), 'EXPIRED');
  assert.match(toldOf(bank, '00857.HK').at(-1) ?? '', /is over/);
});

test('whichever way a tender is accepted, it brings more than the shares are worth, and about the same', async (t) => {
  const { bank } = await startTestBank(t);
  const price = (ric: string) => priceOf(bank, ric).toNumber();
  for (const { ric, choices } of bank.state.corporateActions.filter(({ type }) => type === 'TENDER_ISSUE')) {
    const worths = choices.map(({ cash, shares }) =>
      shares ? Number(shares.ratio) * price(shares.ric) : Number(cash),
    );
    assert.ok(Math.min(...worths) > price(ric), worths.join());
    assert.ok(Math.max(...worths) < Math.min(...worths) * 1.05, worths.join());
  }
});

test('a dividend is paid in cash and in whole new shares, as chosen', async (t) => {
  const { bank, statusOf, elect } = await start(t);
  const units = unitsOf(bank, '00016.HK');
  await elect(DIVIDEND, 100, 400);
  bank.bank.clock.advance(40 * DAY);
  assert.equal(await statusOf(DIVIDEND), 'CLOSED');
  // 400 shares earn 740 dollars: 9 new shares at 74.20 for 361 of them, and cash for the others.
  assert.equal(unitsOf(bank, '00016.HK'), units + 9);
  const paid = bank.bank.state.activities.findLast(
    (activity) => activity.__typename === 'ActivityInvestmentChoiceDividendIssue' && activity.amount === '257.15',
  );
  assert.ok(paid);
  const { body } = bank.bank.state.notifications.findLast(({ body: { zh } }) => zh.includes('雲階地產')) ?? {};
  assert.deepEqual(body, {
    en: 'Cloudstair Properties paid you 257.15 HKD and 9 shares of Cloudstair Properties.',
    zh: '雲階地產已向你派發 257.15 HKD 及 9 股雲階地產。',
  });
});

test('a dividend is paid in cash when the choice of shares was not accepted', async (t) => {
  const { bank, statusOf } = await start(t);
  const action = bank.bank.state.corporateActions.find(({ id }) => id === REJECTED_DIVIDEND) ?? assert.fail();
  assert.equal(action.status, 'REJECTED');
  Object.assign(action.choices[0] ?? {}, { amount: 0 });
  Object.assign(action.choices[1] ?? {}, { amount: action.entitledAmount });
  const units = unitsOf(bank, action.ric);
  bank.bank.clock.advance(20 * DAY);
  assert.equal(await statusOf(REJECTED_DIVIDEND), 'CLOSED');
  assert.equal(unitsOf(bank, action.ric), units);
});

test('cash dividends arrive when the clock passes their day', async (t) => {
  const bank = await startTestBank(t);
  await bank.as('carmen').read('{ customer { id } }');
  const day = bank.bank.state.nextDividendDay;
  const payer = [
    '00005.HK',
    '00016.HK',
    '00027.HK',
    '00066.HK',
    '00083.HK',
    '00168.HK',
    '00241.HK',
    '00267.HK',
    '00316.HK',
  ]
    .map((ric) => findInstrument(ric))
    .find((instrument) => instrument && paysIn(instrument, day));
  assert.ok(payer);
  addUnits(bank.bank, CAST.frankie.id, payer.ric, 1000, 10_000);
  bank.bank.clock.advance(Date.parse(day) + DAY - bank.bank.clock.now().getTime());
  const cash = balanceOf(bank.bank, cashAccountOf(bank.bank, CAST.frankie.id).id, 'HKD');
  assert.ok(cash.gt(0));
  assert.ok(
    cash
      .div(dividendOf(bank.bank, payer, 1000))
      .minus(1)
      .abs()
      .lt(0.1),
  );
});

test('a share is worth as much less after its dividend as the dividend paid', async (t) => {
  const { bank } = await startTestBank(t, { hasMovingRates: true });
  for (const ric of ['00005.HK', '02800.HK', 'BRMB.O']) {
    const instrument = findInstrument(ric) ?? assert.fail(ric);
    let day = nextDividendDayAfter(bank.clock.today());
    while (!paysIn(instrument, day)) day = nextDividendDayAfter(day);
    const priceAt = (ms: number) => priceOf(bank, ric, new Date(Date.parse(payoutOn(day)) + ms).toISOString());
    const fall = priceAt(-5 * SECOND)
      .minus(priceAt(0))
      .toNumber();
    const dividend = priceAt(0).times(quarterlyRateOf(instrument)).toNumber();
    // Prices stand on steps.
    assert.ok(dividend > 0 && Math.abs(fall / dividend - 1) < 0.2, `${ric}: ${fall} for ${dividend}`);
  }
});

test('a company’s offer is no gain for whoever buys the shares for it', async (t) => {
  const { bank } = await startTestBank(t, { hasMovingRates: true });
  addUnits(bank, CAST.frankie.id, '00700.HK', 1000, 380_000);
  const offers = () => bank.state.corporateActions.filter(({ customerId }) => customerId === CAST.frankie.id);
  const announcement = Date.parse(startOfDay(bank.state.nextAnnouncement.day)) + 9 * HOUR;
  bank.clock.advance(announcement - bank.clock.now().getTime() - 5 * SECOND);
  const before = priceOf(bank, '00700.HK');
  assert.equal(offers().length, 0);
  bank.clock.advance(5 * SECOND);
  const dividend = Number(offers()[0]?.dividendPerShare);
  assert.ok(Math.abs(before.minus(priceOf(bank, '00700.HK')).div(dividend).toNumber() - 1) < 0.1);
});

test('nobody is asked about a dividend of less than a cent', async (t) => {
  const { bank } = await startTestBank(t);
  // At 0.248 and 1.46 dollars a share.
  addUnits(bank, CAST.frankie.id, '01177.HK', 4, 1);
  addUnits(bank, CAST.frankie.id, '06618.HK', 1, 1);
  bank.clock.advance(75 * DAY);
  const told = bank.state.notifications
    .filter(({ customerId, messageCode }) => customerId === CAST.frankie.id && messageCode.startsWith('INVEST_CORP'))
    .map(({ body }) => body.en);
  assert.equal(told.length, 2);
  assert.match(told[0] ?? '', /^Nightjar Logistics pays a dividend/);
  assert.equal(told[1], 'Nightjar Logistics paid you 0.01 HKD.');
});

test('dividends are paid once a month, on days on which both markets trade', () => {
  // A Sunday, a Monday on which New York rests, and Good Friday.
  for (const [today, day] of [
    ['2027-04-10', '2027-04-19'],
    ['2027-04-19', '2027-05-18'],
    ['2027-01-02', '2027-01-19'],
    ['2025-04-01', '2025-04-22'],
  ] as const) {
    assert.equal(nextDividendDayAfter(today), day);
  }
});

test('shares pay no dividend before their listing', async (t) => {
  const { bank } = await startTestBank(t);
  const day = bank.state.nextDividendDay;
  const paying = bank.state.ipoOfferings.find(({ ric }) => paysIn(findInstrument(ric) ?? assert.fail(ric), day));
  const offering = Object.assign(paying ?? assert.fail(), { listingDate: '2099-01-05' });
  addUnits(bank, CAST.frankie.id, offering.ric, 1000, 10_000, { listedAt: '2099-01-05T01:00:00.000Z' });
  bank.clock.advance(Date.parse(day) + DAY - bank.clock.now().getTime());
  assert.ok(balanceOf(bank, cashAccountOf(bank, CAST.frankie.id).id, 'HKD').isZero());
});

test('a quarter’s dividend is what stocks are compared by, without the tax that is withheld in the US', async (t) => {
  const { bank } = await startTestBank(t);
  // 5.42% and 0.76% a year.
  const kept = ['00005.HK', 'BRMB.O'].map((ric) => {
    const instrument = findInstrument(ric) ?? assert.fail(ric);
    setPrice(bank, ric, 100);
    return dividendOf(bank, instrument, 1000).toNumber();
  });
  assert.deepEqual(kept, [1355, 133]);
});

test('companies go on asking whoever holds their shares, all at once and at most twice a year', async (t) => {
  const { bank } = await start(t);
  const asked = async () => {
    const { corporateActions } = await bank.as('frankie').read(LIST);
    return corporateActions.map(({ type, entitledAmount }: Record<string, unknown>) => `${type} ${entitledAmount}`);
  };
  addUnits(bank.bank, CAST.frankie.id, '00700.HK', 120, 8000);

  bank.bank.clock.advance(15 * DAY);
  assert.deepEqual(await asked(), ['CHOICE_DIVIDEND_ISSUE 120']);
  bank.bank.clock.advance(14 * DAY);
  assert.deepEqual(await asked(), ['CHOICE_DIVIDEND_ISSUE 120']);
  bank.bank.clock.advance(182 * DAY);
  assert.deepEqual((await asked()).sort(), ['CHOICE_DIVIDEND_ISSUE 120', 'RIGHTS_ISSUE 24']);
  // Nobody is asked to buy what the bank would refuse.
  Object.assign(activeInvestmentAccountOf(bank.bank, CAST.frankie.id) ?? {}, { hkidrConsentRevoked: true });
  bank.bank.clock.advance(212 * DAY);
  assert.deepEqual((await asked()).sort(), [
    'CHOICE_DIVIDEND_ISSUE 120',
    'CHOICE_DIVIDEND_ISSUE 120',
    'RIGHTS_ISSUE 24',
  ]);
  const told = bank.bank.state.notifications.filter(
    ({ customerId, messageCode }) =>
      customerId === CAST.frankie.id && messageCode === 'INVEST_CORPORATE_ACTION_ANNOUNCED',
  );
  assert.equal(told.length, 3);
  // Whoever opens no message still reads what it costs to do nothing.
  assert.ok(told.some(({ body }) => / by \d+ \w+ \d{4} lapse without value\.$/.test(body.en)));
});
