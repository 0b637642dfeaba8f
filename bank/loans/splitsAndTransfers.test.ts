import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf, authorise, book } from '../activities/activities.ts';
import { BankAccounts, balanceOf, post, sum } from '../activities/ledger.ts';
import { spendingByCategory } from '../activities/summaries.ts';
import { addBillRule } from '../bills/billRules.ts';
import { payBill } from '../bills/payBill.ts';
import { refund } from '../cards/spend.ts';
import { statementOf } from '../credit/billing.ts';
import { availableCredit, findLiveCreditAccount } from '../credit/creditAccounts.ts';
import { journeyOf, processOfCase } from '../credit/documents/processes.ts';
import { seedPurchase } from '../credit/seedAccounts.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { addDays, DAY, later, SECOND, startOfDay } from '../frame/time.ts';
import { limitsOf, setLimits, spentToday } from '../payments/limits/limits.ts';
import { tableOf } from '../statements/lines.ts';
import { nextCutOff } from '../statements/periods.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { toLoanDetails } from './accounts/answers.ts';
import { closeLoan } from './accounts/closeLoan.ts';
import { decideLoan } from './accounts/decisions.ts';
import { earlyRepaymentQuoteOf } from './accounts/earlyRepayment.ts';
import { ownLoan } from './accounts/loans.ts';
import { declareDebts } from './card/borrowers.ts';
import { priceLoan } from './pricing/priceLoan.ts';
import { splits } from './splits/domain.ts';
import {
  eligiblePurchasesOf,
  type Purchase,
  pricePurchases,
  splitEligibilityOf,
  toEligiblePurchase,
} from './splits/purchases.ts';
import { splittableTogether } from './splits/splitPurchase.ts';
import { transferCapacityOf } from './transfers/balanceTransfer.ts';

async function start(t: TestContext, name: CastName) {
  const local = await startTestBank(t);
  const { bank } = local;
  const { id } = CAST[name];
  const line = findLiveCreditAccount(bank, id);
  const customer = bank.state.customers[id];
  assert.ok(line && customer);

  async function apply(field: string, type: string, input: object) {
    const { data, error } = await local
      .as(name)
      .confirm(`mutation ($input: ${type}ApplicationInput!) { loan: ${field}(input: $input) { id } }`, {
        input: {
          loanName: randomUUID().slice(0, 20),
          keyFactStatementConsent: true,
          termsAndConditionsConsent: true,
          ...input,
        },
      });
    bank.clock.advance(2 * SECOND);
    return { errorCode: error?.errorCode, loan: () => ownLoan(bank, id, data.loan.id) };
  }

  return {
    bank,
    id,
    line,
    read: local.as(name).read,
    setOverdue: () => local.practice.scenario(name, 'dpd-9'),
    balance: (accountId: string) => balanceOf(bank, accountId, 'HKD'),
    goShopping: () => splits.scenarios?.[0]?.apply(bank, customer),
    purchase(merchant: string) {
      const found = eligiblePurchasesOf(bank, id).find((one) => toEligiblePurchase(one).name.en === merchant);
      assert.ok(found, merchant);
      return found;
    },
    splitPurchases: (purchases: Purchase[], tenor: number, changes = {}) =>
      apply('submitApplicationForSplitPurchaseLoan', 'SplitPurchase', {
        transactionIds: purchases.map((purchase) => purchase.id),
        tenor,
        pricing: pricePurchases(purchases, tenor),
        ...changes,
      }),
    splitStatement: (amount: number) =>
      apply('submitApplicationForSplitStatementLoan', 'SplitStatement', {
        statementId: statementOf(bank, line)?.id,
        amount,
        pricing: priceLoan('SPLIT_STATEMENT', amount, 6),
      }),
    transfer: (amount: number, changes = {}, hasHolidays = false) =>
      apply(hasHolidays ? 'submitPaymentHolidaysApplication' : 'submitBalanceTransferApplication', 'BalanceTransfer', {
        requestId: randomUUID(),
        merchantNo: '9113',
        billAccount: '55501234',
        amount,
        tenor: 6,
        pricing: priceLoan(hasHolidays ? 'PAYMENT_HOLIDAYS' : 'BALANCE_TRANSFER', amount, 6),
        ...changes,
      }),
  };
}

test('a statement is split once, and its purchase not again', async (t) => {
  const { bank, line, balance, purchase, splitStatement, splitPurchases } = await start(t, 'ada');
  const sofa = purchase('Teak Lane Furniture');
  const credit = availableCredit(bank, line);

  assert.equal((await splitStatement(11_000.01)).errorCode, 'ERR_LOC_102_001');
  assert.equal((await splitStatement(9_000)).loan().principal, '9000');
  assert.equal((await splitStatement(1_000)).errorCode, 'ERR_LOC_102_001');
  assert.equal(balance(line.id).toFixed(), '-3000');
  assert.equal(statementOf(bank, line)?.remaining.toFixed(), '2000');
  assert.deepEqual(availableCredit(bank, line), credit);
  assert.equal((await splitPurchases([sofa], 6)).errorCode, 'ERR_LOC_102_005');
});

for (const [bought, daysBeforeCutOff] of [
  ['after the statement', 0],
  ['before the statement and charged after it', 1],
] as const) {
  test(`splitting a purchase made ${bought} leaves the bill as it is`, async (t) => {
    const { bank, line, goShopping, purchase, splitPurchases } = await start(t, 'ada');
    const cutOff = Date.parse(startOfDay(addDays(nextCutOff(bank), 1)));
    bank.clock.advance(cutOff - bank.clock.now().getTime() - daysBeforeCutOff * DAY + SECOND);
    goShopping();
    bank.clock.advance(3 * DAY);
    const bill = statementOf(bank, line);
    assert.ok(bill);
    assert.equal((await splitPurchases([purchase('Seaview Hotel')], 3)).loan().status, 'ACTIVE');
    const after = statementOf(bank, line);
    assert.deepEqual([after?.remaining, after?.split, after?.repaid], [bill.remaining, bill.split, bill.repaid]);
  });
}

test('the refund of a new purchase that was split repays the statement, and its customer hears that the loan goes on', async (t) => {
  const { bank, id, line, purchase, splitPurchases } = await start(t, 'ada');
  const [card] = bank.state.cards.filter(({ customerId }) => customerId === id);
  const remaining = () => statementOf(bank, line)?.remaining.toNumber() ?? assert.fail();
  const before = remaining();
  seedPurchase(bank, line, '1200', 'Harbour Bikes');
  const bike = purchase('Harbour Bikes');
  assert.ok(card && bike.__typename === 'ActivityMerchantCardTransaction');
  assert.equal((await splitPurchases([bike], 3)).loan().status, 'ACTIVE');
  assert.equal(remaining(), before);
  refund(bank, card, bike, '1200');
  assert.equal(remaining(), before - 1200);
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /was refunded\. That doesn’t end the loan.*a fee of 2%/);
});

test('what is overdue is paid, and not put off by a split', async (t) => {
  const { bank, line, purchase, splitPurchases, splitStatement, setOverdue } = await start(t, 'ada');
  const sofa = purchase('Teak Lane Furniture');
  const credit = balanceOf(bank, line.id, 'HKD');
  await setOverdue();
  assert.equal((await splitPurchases([sofa], 6)).errorCode, 'ERR_LOC_103_001');
  assert.equal((await splitStatement(9_000)).errorCode, 'ERR_LOC_103_001');
  assert.equal(splitEligibilityOf(bank, sofa), undefined);
  assert.deepEqual([line.currentDpd, balanceOf(bank, line.id, 'HKD')], [9, credit]);
});

test('a purchase can be split from exactly the least amount', async (t) => {
  const { bank, id, line } = await start(t, 'ada');
  seedPurchase(bank, line, '499.99', 'Kiosk');
  seedPurchase(bank, line, '500', 'Bookshop');
  const names = eligiblePurchasesOf(bank, id).map((one) => toEligiblePurchase(one).name.en);
  assert.deepEqual([names.includes('Kiosk'), names.includes('Bookshop')], [false, true]);
});

test('the whole of a statement, as the app suggests it, is no hard case', async (t) => {
  const { bank, line, splitStatement } = await start(t, 'ada');
  assert.equal((await splitStatement(11_000)).loan().status, 'ACTIVE');
  assert.equal(statementOf(bank, line)?.remaining.toFixed(), '0');
});

test('a promotion is free for its own purchase only, and the money goes back where it came from', async (t) => {
  const { bank, id, balance, purchase, splitPurchases } = await start(t, 'ada');
  const [laptop, sofa] = [purchase('Circuit Lane'), purchase('Teak Lane Furniture')];
  const mainId = mainAccountOf(bank, id).id;
  const cash = balance(mainId);

  const free = { pricing: priceLoan('SPLIT_PURCHASE', 14_680, 6, '0') };
  assert.equal((await splitPurchases([laptop, sofa], 6, free)).errorCode, 'ERR_LOC_102_002');
  for (const tenor of [12, 24]) {
    const [together, sofaAlone] = [pricePurchases([laptop, sofa], tenor), pricePurchases([sofa], tenor)];
    const missing = Decimal.sub(sofaAlone.monthlyFee, together.monthlyFee).toNumber();
    assert.ok(tenor === 12 ? missing >= 0 && missing < 0.02 : missing < -9, `${missing} over ${tenor} months`);
  }
  const loan = (await splitPurchases([laptop], 6)).loan();
  assert.equal((await splitPurchases([laptop], 12)).errorCode, 'ERR_LOC_102_005');
  assert.equal(loan.pricing.totalRepaymentAmount, '3680');
  assert.equal(balance(mainId).minus(cash).toFixed(), '3680');
  assert.equal((await splitPurchases([laptop, sofa], 6)).errorCode, 'ERR_LOC_102_005');
});

test('a split waits for its purchase to settle, frees it when rejected, and takes nobody else’s', async (t) => {
  const { bank, line, goShopping, purchase, splitPurchases } = await start(t, 'carmen');
  goShopping();
  assert.equal((await splitPurchases([purchase('Peak Optical')], 3)).loan().status, 'REJECTED');
  assert.ok(purchase('Peak Optical'));
  assert.equal((await splitPurchases(eligiblePurchasesOf(bank, CAST.ada.id), 3)).errorCode, 'FORBIDDEN');

  const loan = (await splitPurchases([purchase('Seaview Hotel')], 3)).loan();
  assert.equal(loan.status, 'PENDING_TRANSACTION_SETTLED');
  // With 1,880 repaid, all that is left to split is owed only if what waits counts again.
  post(bank, { from: BankAccounts.otherBanks, to: line.id, unit: 'HKD', amount: 1880 });
  assert.equal((await splitPurchases(eligiblePurchasesOf(bank, CAST.carmen.id), 3)).errorCode, 'ERR_LOC_102_001');
  bank.clock.advance(3 * DAY);
  assert.equal(loan.status, 'ACTIVE');
});

test('a split can be cancelled while it waits for its purchase, which then stays on the line', async (t) => {
  const { bank, line, read, balance, goShopping, purchase, splitPurchases } = await start(t, 'carmen');
  goShopping();
  const owed = balance(line.id);
  const loan = (await splitPurchases([purchase('Seaview Hotel')], 3)).loan();
  await read(`mutation { cancelLoanApplication(locId: "${loan.id}", reason: CUSTOMER_MANUAL_REVIEW_CANCEL) { id } }`);
  assert.ok(purchase('Seaview Hotel'));
  bank.clock.advance(3 * DAY);
  assert.deepEqual([loan.status, balance(line.id)], ['REJECTED', owed]);
});

test('whoever falls behind while a split waits for its purchase keeps the debt as it is, and reads why', async (t) => {
  const { bank, line, goShopping, purchase, splitPurchases } = await start(t, 'carmen');
  goShopping();
  const loan = (await splitPurchases([purchase('Seaview Hotel')], 3)).loan();
  line.currentDpd = 1;
  bank.clock.advance(3 * DAY);
  assert.equal(loan.status, 'REJECTED');
  const told = bank.state.notifications.findLast(({ messageCode }) => messageCode === 'LOANONCARD_APPLICATION_UPDATED');
  assert.match(told?.body.en ?? '', /A repayment is overdue\. Your balance stays as it is/);
});

test('a purchase that was returned, if only in part, is not split and pays nothing out', async (t) => {
  const { bank, id, purchase, splitPurchases } = await start(t, 'ada');
  const laptop = purchase('Circuit Lane');
  const [card] = bank.state.cards.filter(({ customerId }) => customerId === id);
  assert.ok(card && laptop.__typename === 'ActivityMerchantCardTransaction');
  refund(bank, card, laptop, '100');
  assert.equal(splitEligibilityOf(bank, laptop), undefined);
  assert.equal((await splitPurchases([laptop], 6)).errorCode, 'ERR_LOC_102_005');
});

test('a purchase that is returned while its loan waits for documents is not paid out again', async (t) => {
  const { bank, id, line, balance, purchase, splitPurchases } = await start(t, 'ada');
  seedPurchase(bank, line, '2200', 'Harbour Bikes');
  const bike = purchase('Harbour Bikes');
  const [card] = bank.state.cards.filter(({ customerId }) => customerId === id);
  assert.ok(card && bike?.__typename === 'ActivityMerchantCardTransaction');
  const loan = (await splitPurchases([bike], 3)).loan();
  assert.equal(loan.status, 'VERIFY');
  const owed = balance(line.id);
  refund(bank, card, bike, '2200');
  bank.clock.advance(SECOND);
  assert.deepEqual([loan.status, balance(line.id).minus(owed).toFixed()], ['REJECTED', '2200']);
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /returned/);
});

test('a purchase that was repaid while its loan waits is not split', async (t) => {
  const { bank, line, balance, purchase, splitPurchases } = await start(t, 'ada');
  const repay = (amount: Decimal.Value) =>
    post(bank, { from: BankAccounts.otherBanks, to: line.id, unit: 'HKD', amount });
  seedPurchase(bank, line, '2200', 'Harbour Bikes');
  const loan = (await splitPurchases([purchase('Harbour Bikes')], 3)).loan();
  repay(100);
  bank.clock.advance(SECOND);
  assert.equal(loan.status, 'VERIFY');
  repay(balance(line.id).negated());
  bank.clock.advance(SECOND);
  assert.equal(loan.status, 'REJECTED');
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /repaid/);
});

for (const [repaid, lent] of [
  [0, 6000],
  [2000, 4050],
  [5600, undefined],
] as const) {
  test(`of a stay for 6,000 that waits to be split, ${lent ?? 'nothing'} is lent after ${repaid} was repaid`, async (t) => {
    const { bank, id, line, balance, purchase, splitPurchases } = await start(t, 'grace');
    const pay = (amount: number) => ({ from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount }) as const;
    const card = { __typename: 'ActivityMerchantCardTransaction', customerId: id, movement: 'DEBIT' } as const;
    const settlesAt = later(bank.clock.now(), 2 * DAY);
    authorise(bank, pay(6000), { ...card, category: 'Travel', merchant: 'Seaview Hotel' }, settlesAt);
    book(bank, pay(50), { ...card, category: 'FoodDrinks', merchant: 'Noodle Lane' });
    const loan = (await splitPurchases([purchase('Seaview Hotel')], 12)).loan();
    const { interestRate } = loan.pricing;

    if (repaid > 0) post(bank, { from: BankAccounts.otherBanks, to: line.id, unit: 'HKD', amount: repaid });
    bank.clock.advance(3 * DAY);
    assert.equal(loan.status, lent ? 'ACTIVE' : 'REJECTED');
    assert.equal(balance(line.id).toNumber(), repaid - 6050 + (lent ?? 0));
    if (!lent) return;
    assert.deepEqual(loan.pricing, priceLoan('SPLIT_PURCHASE', lent, 12, interestRate));
    assert.equal(sum(loan.instalments.map(({ principal }) => principal)).toNumber(), lent);
  });
}

for (const left of [0, 999]) {
  test(`a statement of which ${left} is left while its loan waits is not split, whatever was spent since`, async (t) => {
    const { bank, line, splitStatement } = await start(t, 'ada');
    seedPurchase(bank, line, '22000', 'Harbour Pianos');
    bank.clock.advance(Date.parse(startOfDay(addDays(nextCutOff(bank), 1))) - bank.clock.now().getTime() + SECOND);
    const loan = (await splitStatement(22_000)).loan();
    assert.equal(loan.status, 'VERIFY');
    seedPurchase(bank, line, '900', 'Harbour Bikes');
    const amount = statementOf(bank, line)?.remaining.minus(left) ?? assert.fail();
    post(bank, { from: BankAccounts.otherBanks, to: line.id, unit: 'HKD', amount });
    bank.clock.advance(SECOND);
    assert.equal(loan.status, 'REJECTED');
    assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /too little of it is left/);
  });
}

test('a statement that waits past the next cut-off is split without what was bought since', async (t) => {
  const { bank, line, splitStatement } = await start(t, 'ada');
  const passCutOff = () =>
    bank.clock.advance(Date.parse(startOfDay(addDays(nextCutOff(bank), 1))) - bank.clock.now().getTime() + SECOND);
  seedPurchase(bank, line, '22000', 'Harbour Pianos');
  passCutOff();
  bank.clock.advance(20 * DAY);
  const loan = (await splitStatement(22_000)).loan();
  const repaid = Decimal.sub(statementOf(bank, line)?.remaining ?? 0, 10_000);
  post(bank, { from: BankAccounts.otherBanks, to: line.id, unit: 'HKD', amount: repaid });
  seedPurchase(bank, line, '9000', 'Harbour Bikes');
  passCutOff();
  decideLoan(bank, loan, { outcome: 'GRANT' });
  assert.deepEqual([loan.status, loan.principal], ['ACTIVE', '10000']);
});

test('what the list offers to split together is taken, though it was paid from two accounts', async (t) => {
  const { bank, id, line, splitPurchases } = await start(t, 'ada');
  const eligible = eligiblePurchasesOf(bank, id);
  // Little of the limit is left, and the purchases of the main account are lent anew.
  post(bank, {
    from: line.id,
    to: BankAccounts.merchants,
    unit: 'HKD',
    amount: availableCredit(bank, line).minus(500),
  });
  const together = splittableTogether(bank, line, eligible);
  assert.ok(together.length > 0 && together.length < eligible.length);
  assert.equal((await splitPurchases(eligible, 6)).errorCode, 'ERR_LOC_102_001');
  assert.equal((await splitPurchases(together, 6)).errorCode, undefined);
});

test('the most that a payment holiday offers is granted, fee and all', async (t) => {
  const { bank, line, transfer } = await start(t, 'ada');
  post(bank, {
    from: line.id,
    to: BankAccounts.merchants,
    unit: 'HKD',
    // To the cent what the loan and its fee take.
    amount: availableCredit(bank, line).minus(7175),
  });
  const { maxAmount } = transferCapacityOf(bank, line, 'PAYMENT_HOLIDAYS');
  assert.equal(maxAmount.toFixed(), '7000');
  const holiday = await transfer(maxAmount.toNumber(), {}, true);
  assert.equal(holiday.errorCode, undefined);
  // Whoever repays it before the first instalment still owes the fee.
  assert.equal(earlyRepaymentQuoteOf(bank, holiday.loan()).totalAmount, '7175');
});

test('a bill, a transfer and cash from the line are split like a purchase, and once', async (t) => {
  const { bank, id, line, read, balance, purchase, splitPurchases } = await start(t, 'carmen');
  const about = { customerId: id, movement: 'DEBIT', category: 'Others' } as const;
  const pay = (from = line.id) => ({ from, to: BankAccounts.merchants, unit: 'HKD', amount: 900 }) as const;
  const bill = { ...about, __typename: 'ActivityBillPaymentTransaction', merchantNo: '1', billAccount: '1' } as const;
  book(bank, pay(), { ...bill, merchantName: 'Water', merchantNameTC: '水務' });
  book(bank, pay(mainAccountOf(bank, id).id), { ...bill, merchantName: 'Gas' });
  book(bank, pay(), { ...about, __typename: 'ActivityLocalCashWithdrawal', location: 'Central' });
  book(bank, pay(), { ...about, __typename: 'ActivityInternalPaymentTransaction', counterPartyName: 'Ben' });

  const [water, ...others] = [purchase('Water'), purchase('Cash advance'), purchase('Ben')];
  assert.equal(toEligiblePurchase(water).name.zh, '水務');
  assert.equal(eligiblePurchasesOf(bank, id).length, 3);
  assert.equal((await splitPurchases([water], 6)).loan().status, 'ACTIVE');
  assert.equal((await splitPurchases([water, ...others], 6)).errorCode, 'ERR_LOC_102_005');
  assert.equal(balance(line.id).toFixed(), '-1800');

  assert.equal((await splitPurchases(others, 6)).loan().status, 'ACTIVE');
  const { customer } = await read(`{ customer { activities(first: 20) { items {
    ... on ActivityBillPaymentTransaction { loanType locEligibility }
    ... on ActivityLocalCashWithdrawal { splitPurchaseEligibility }
    ... on ActivityInternalPaymentTransaction { splitPurchaseEligibility }
  } } } }`);
  const marks: string[] = customer.activities.items.flatMap((item: object) => Object.values(item));
  assert.equal(marks.filter((mark) => mark === 'USED_FOR_SPLIT_PURCHASE').length, 2);
  assert.deepEqual([marks.includes('USED'), marks.includes('SPLIT_PURCHASE')], [true, true]);

  const today = bank.clock.today();
  const holding = { customerId: id, accountId: line.id, unit: 'HKD', name: '' } as const;
  const printed = tableOf(bank, holding, { first: today, last: today })?.rows.map(([, details]) => details);
  assert.equal(printed?.filter((details) => details?.startsWith('Split into instalments 轉為分期 · ')).length, 2);
});

test('whoever has a loan pay a bill that they have planned to pay hears of that', async (t) => {
  const { bank, id, transfer } = await start(t, 'ada');
  const told = () => bank.state.notifications.filter(({ title }) => title.en === 'Don’t pay twice').length;
  const bill = { customerId: id, fromAccountId: mainAccountOf(bank, id).id, amount: '7000', currency: 'HKD' } as const;
  const plan = (billAccount: string) =>
    addBillRule(bank, { ...bill, merchantNo: '9113', billAccount }, { startDate: addDays(bank.clock.today(), 5) });
  plan('55501235');
  await transfer(7000, {}, true);
  assert.equal(told(), 0, 'of another number');
  plan('55501234');
  await transfer(7000, {}, true);
  assert.equal(told(), 1);
});

test('a balance transfer pays the merchant from the limit, and is no repayment of the line', async (t) => {
  const { bank, id, line, balance, transfer } = await start(t, 'ada');
  const [paid, credit, spent] = [
    balance(BankAccounts.merchants),
    availableCredit(bank, line),
    spentToday(bank, id, 'localTransfer'),
  ];
  for (const [changes, errorCode] of [
    [{ billAccount: '55501201' }, 'ERR_PAY_501'],
    [{ billAccount: '55501202' }, 'ERR_PAY_502'],
    [{ merchantNo: '9109' }, 'ERR_PAY_503'],
    [{ termsAndConditionsConsent: false }, 'ERR_LOC_102_003'],
  ] as const) {
    assert.equal((await transfer(5_000, changes)).errorCode, errorCode);
  }
  assert.equal((await transfer(credit.toNumber(), {}, true)).errorCode, 'ERR_LOC_102_001');
  const { localTransfer } = limitsOf(bank, id);
  setLimits(bank, id, { localTransfer: '4999' });
  assert.equal((await transfer(5_000)).errorCode, 'ERR_PAY_102');
  setLimits(bank, id, { localTransfer });
  const refused = toLoanDetails((await transfer(11_000)).loan());
  const note = 'It didn’t pass our credit assessment. Your bill hasn’t been paid.';
  assert.deepEqual([refused.statusV2, refused.rejectionNote?.en], ['REJECTED', note]);
  assert.ok(bank.state.notifications.at(-1)?.body.en.endsWith(note));

  const again = { requestId: randomUUID() };
  assert.equal((await transfer(5_000, again)).loan(), (await transfer(5_000, again)).loan());
  const onHoliday = (await transfer(3_000, {}, true)).loan();
  const [first] = onHoliday.instalments;
  assert.deepEqual([first?.month, first?.total], [3, '575']);

  assert.equal(balance(BankAccounts.merchants).minus(paid).toFixed(), '8000');
  assert.equal(credit.minus(availableCredit(bank, line)).toFixed(), '8000');
  assert.equal(spentToday(bank, id, 'localTransfer').minus(spent).toFixed(), '8000');
  assert.equal(statementOf(bank, line)?.remaining.toFixed(), '11000');

  const marks = () => activitiesOf(bank, id).flatMap((one) => ('enrichment' in one ? (one.enrichment ?? []) : []));
  const holidays = () => marks().filter(({ type }) => type === 'PAYMENT_HOLIDAY').length;
  const repaidSoon = (await transfer(2_000, {}, true)).loan();
  assert.equal(holidays(), 2);
  closeLoan(bank, repaidSoon);
  assert.equal(holidays(), 1);
  bank.clock.advance(Date.parse(first?.dueAt ?? '') - bank.clock.now().getTime());
  assert.equal(holidays(), 0, 'it ends with the first instalment');
});

for (const [meanwhile, payments, billAccount, paidByLoan] of [
  ['the whole bill', ['22000'], '55501234', '0'],
  ['the whole bill in two parts', ['15000', '7000'], '55501234', '0'],
  ['the minimum of the card', ['1100'], '55501234', '22000'],
  ['the bill of another card', ['22000'], '55505678', '22000'],
] as const) {
  test(`a transfer waits for documents while ${meanwhile} is paid: the loan pays ${paidByLoan}`, async (t) => {
    const { bank, id, line, balance, transfer } = await start(t, 'ada');
    const loan = (await transfer(22_000)).loan();
    assert.equal(loan.status, 'VERIFY');
    setLimits(bank, id, { nonRegisteredPayee: '50000' });
    const order = { customerId: id, fromAccountId: mainAccountOf(bank, id).id, merchantNo: '9113', billAccount };
    for (const amount of payments) payBill(bank, { ...order, amount, currency: 'HKD' });
    bank.clock.advance(SECOND);
    const [paid, told] = [balance(BankAccounts.merchants), bank.state.notifications.at(-1)?.body.en ?? ''];
    decideLoan(bank, loan, { outcome: 'GRANT' });
    assert.equal(balance(BankAccounts.merchants).minus(paid).toFixed(), paidByLoan);
    assert.equal(line.loanHolds[loan.id], paidByLoan === '0' ? undefined : paidByLoan);
    assert.equal(/already paid as much.*Nothing was borrowed/.test(told), paidByLoan === '0');
  });
}

test('debts that were declared for a cash loan limit a transfer for as long as that holds', async (t) => {
  const { bank, id, line } = await start(t, 'emily');
  const isPossible = () => transferCapacityOf(bank, line, 'BALANCE_TRANSFER').maxAmount.gt(0);
  declareDebts(bank, id, new Decimal(90_000), new Decimal(0));
  bank.clock.advance(179 * DAY);
  assert.equal(isPossible(), false);
  bank.clock.advance(2 * DAY);
  assert.equal(isPossible(), true);
});

test('a transfer that waited for documents pays nothing once debts declared since leave no room for it', async (t) => {
  const { bank, id, balance, transfer } = await start(t, 'ada');
  const loan = (await transfer(22_000)).loan();
  const paid = balance(BankAccounts.merchants);
  // Its instalments would fit over the longest tenor, and not over the six months that were chosen.
  declareDebts(bank, id, new Decimal(13_500), new Decimal(0));
  const process = processOfCase(bank, loan.id) ?? assert.fail();
  journeyOf(bank, process)?.onAccepted(bank, process);
  assert.deepEqual([loan.status, balance(BankAccounts.merchants).minus(paid).toFixed()], ['REJECTED', '0']);
});

for (const [outcome, isRejected, status] of [
  ['arrives', false, 'REJECTED'],
  ['comes back', true, 'ACTIVE'],
] as const) {
  test(`a bill is paid once when its transfer is granted during a payment that ${outcome}`, async (t) => {
    const { bank, id, balance, transfer } = await start(t, 'ada');
    const loan = (await transfer(22_000)).loan();
    setLimits(bank, id, { nonRegisteredPayee: '50000' });
    const order = { merchantNo: '9113', billAccount: '55501234', amount: '22000', currency: 'HKD' } as const;
    const until = later(bank.clock.now().toISOString(), 30 * SECOND);
    const paid = balance(BankAccounts.merchants);
    payBill(bank, { ...order, customerId: id, fromAccountId: mainAccountOf(bank, id).id }, { until, isRejected });
    bank.clock.advance(SECOND);
    decideLoan(bank, loan, { outcome: 'GRANT' });
    assert.equal(loan.status, 'VERIFY');
    bank.clock.advance(31 * SECOND);
    assert.equal(loan.status, status);
    assert.equal(balance(BankAccounts.merchants).minus(paid).toFixed(), '22000');
    const paidByLoan = activitiesOf(bank, id).find(({ originalId }) => originalId === loan.id);
    assert.equal(toLoanDetails(loan).paidOutAt, paidByLoan?.timestamp);
  });
}

test('a balance is not transferred again from a second phone, under the name that both suggest', async (t) => {
  const { transfer } = await start(t, 'ada');
  const order = { loanName: 'Summit Card' };
  const [first, second] = [await transfer(3_000, order), await transfer(3_000, order, true)];
  assert.deepEqual([first.errorCode, second.errorCode], [undefined, 'ERR_LOC_102_004']);
});

for (const [what, spentByTheLoan, borrow] of [
  ['a split purchase', 0, ({ purchase, splitPurchases }) => splitPurchases([purchase('Teak Lane Furniture')], 6)],
  ['a balance transfer', 6000, ({ transfer }) => transfer(6000)],
] as [string, number, (world: Awaited<ReturnType<typeof start>>) => ReturnType<typeof world.transfer>][]) {
  test(`${what} is spent once, whatever it is repaid by`, async (t) => {
    const world = await start(t, 'ada');
    const { bank, id } = world;
    const loan = (await borrow(world)).loan();
    const spent = () => {
      const ofLoan = activitiesOf(bank, id).filter(
        (activity) => activity.originalId === loan.id || ('loanId' in activity && activity.loanId === loan.id),
      );
      const today = bank.clock.today();
      return sum(spendingByCategory(ofLoan, { from: '2000-01-01', to: today }).map((one) => one.totalAmount)).toFixed();
    };
    assert.equal(spent(), String(spentByTheLoan));

    bank.clock.advance(62 * DAY);
    const interest = sum(loan.instalments.filter(({ isPaid }) => isPaid).map((one) => sum([one.interest, one.fee])));
    assert.ok(loan.instalments[0]?.isPaid && interest.gt(0));
    assert.equal(spent(), interest.plus(spentByTheLoan).toFixed());
  });
}
