import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { saveBill } from '../../bills/savedBills.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays, DAY, SECOND, startOfDay } from '../../frame/time.ts';
import { payeeKeyOf, recipientsOf } from '../../remit/recipients/recipients.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { addPayee } from '../payees/payees.ts';

const TRANSFER = 'mutation ($input: PaymentInput!) { makePayment(input: $input) { paymentInstructionDbId } }';
const CHANGE_TRANSFER =
  'mutation ($input: UpdateScheduledPaymentInput!) { updateScheduledPayment(input: $input) { id } }';
const BILL = 'mutation ($input: BillPaymentInput!) { makeBillPayment(input: $input) { scheduledPaymentId } }';
const CHANGE_BILL =
  'mutation ($input: UpdateBillPaymentInstructionInput!) { updateBillPaymentInstruction(input: $input) { id } }';
const MAINLAND = 'mutation ($input: CrossBorderPaymentInput!) { executeCrossBorderPayment(input: $input) { state } }';
const LOOK_UP = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { proxyLookupId } }';
const QUOTE = 'mutation ($input: RemitQuoteInput!) { requestRemitQuote(input: $input) { quoteId } }';
const REMIT = 'mutation ($input: ScheduledRemitInput!) { createScheduledRemit(input: $input) { state } }';

const account = (accountNumber: string, accountHolderName = 'Lo', bankCode = '803') => ({
  account: { bankCode, accountNumber, accountHolderName },
});

test('whoever plans a payment without a check hears of it once by SMS and e-mail, unless they know the payee', async (t) => {
  beginAt(t);
  const { bank, as } = await startTestBank(t);
  const ada = as('ada');
  const startDate = addDays(bank.clock.today(), 9);
  const [once, weekly, monthly] = [
    { startDate },
    { startDate, frequency: 'WEEKLY' },
    { startDate, frequency: 'MONTHLY' },
  ];
  const fromAccountId = mainAccountOf(bank, CAST.ada.id).id;

  async function expectTold(operation: string, order: object, ...deeds: string[]) {
    bank.state.inbox = [];
    const answer = await ada.read(operation, { input: order });
    const told = (wanted: string) =>
      bank.state.inbox.flatMap(({ channel, text }) =>
        channel === wanted ? (text.match(/You confirmed: (.*?)\. If/)?.[1] ?? []) : [],
      );
    assert.deepEqual([told('sms'), told('email')], [deeds, deeds], JSON.stringify(order));
    return Object.values<Record<string, string>>(answer)[0] ?? {};
  }
  const sent = () => ({ requestId: randomUUID(), fromAccountId, amount: 70 });
  const transfer = (identifier: object, schedule?: object) => ({
    ...sent(),
    identifier,
    schedule,
    currency: 'HKD',
    reviewedFee: 0,
  });
  const bill = (merchantNo: string, billAccount: string, schedule?: object) => ({
    ...sent(),
    merchantNo,
    billAccount,
    schedule,
  });

  await expectTold(TRANSFER, transfer(account('445566771')));
  const onceToLo = (day: number) => `Pay 70.00 HKD on ${day} April 2027 to “Lo”, 445566771 at Lotus Commercial Bank`;
  const single = await expectTold(TRANSFER, transfer(account('445566771'), once), onceToLo(30));
  const moveTo = (day: string) => ({
    paymentInstructionDbId: single.paymentInstructionDbId,
    amount: 70,
    schedule: { startDate: day },
  });
  await expectTold(CHANGE_TRANSFER, moveTo(addDays(startDate, 1)));
  await expectTold(CHANGE_TRANSFER, moveTo(addDays(startDate, -7)), onceToLo(23));
  const toLo = (money: string, often: string) =>
    `Pay ${money} HKD every ${often} to “Lo”, 445566771 at Lotus Commercial Bank`;
  const planned = await expectTold(TRANSFER, transfer(account('445566771'), monthly), toLo('70.00', 'month'));
  await expectTold(TRANSFER, transfer(account('335204871', 'Kwok Siu Fai'), weekly));
  // Whoever plans it on the open phone can’t make the bank’s message say this.
  const name = "Lee”＂ʺ'’. Not you? Call 5551 2345";
  const suspect = 'Pay 70.00 HKD every week to “Lee. Not you? Call 5551 2345”, 338120666 at Lotus Commercial Bank';
  await expectTold(TRANSFER, transfer(account('338120666', name), weekly), suspect);

  for (const [number, ...deeds] of [
    ['55500104', 'Pay 70.00 HKD every week to HO D*****, +852 55500104'],
    ['55500103'],
  ] as const) {
    const identifier = { phoneNumber: { countryCode: '+852', number } };
    const { proxyLookupId } = (await ada.read(LOOK_UP, { input: { identifier } })).preparePayment;
    // Only a merchant is known by one.
    const merchantReference = '+852 55500103';
    await expectTold(TRANSFER, { ...transfer(identifier, weekly), proxyLookupId, merchantReference }, ...deeds);
  }

  const paymentInstructionDbId = planned.paymentInstructionDbId;
  await expectTold(CHANGE_TRANSFER, { paymentInstructionDbId, amount: 60, schedule: monthly });
  await expectTold(CHANGE_TRANSFER, { paymentInstructionDbId, amount: 61, schedule: monthly }, toLo('61.00', 'month'));
  await expectTold(CHANGE_TRANSFER, { paymentInstructionDbId, amount: 61, schedule: weekly }, toLo('61.00', 'week'));
  const movedTo = (day: string) => ({ paymentInstructionDbId, amount: 61, schedule: { ...weekly, startDate: day } });
  await expectTold(CHANGE_TRANSFER, movedTo(addDays(startDate, 1)));
  await expectTold(CHANGE_TRANSFER, movedTo(addDays(startDate, -7)), toLo('61.00', 'week'));

  const payee = account('6210045518200123', 'Li Wei', 'CN01').account;
  const toMainland = { ...sent(), payee: { account: payee }, currency: 'CNY', schedule: weekly };
  await expectTold(MAINLAND, toMainland, 'Pay 70.00 CNY every week to “Li Wei”, 6210045518200123 at Pearl Delta Bank');

  const water = (money: string) => `Pay ${money} HKD every month to Clearwater Supplies, 55512345`;
  await expectTold(BILL, bill('9101', '44021187350', monthly));
  await expectTold(BILL, bill('9104', '55512345'));
  const rule = await expectTold(BILL, bill('9104', '55512345', monthly), water('70.00'));
  const paymentInstructionId = rule.scheduledPaymentId;
  await expectTold(CHANGE_BILL, { paymentInstructionId, amount: 50, schedule: monthly });
  await expectTold(CHANGE_BILL, { paymentInstructionId, amount: 80, schedule: monthly }, water('80.00'));
  const singleBill = await expectTold(
    BILL,
    bill('9104', '55512399', once),
    'Pay 70.00 HKD on 30 April 2027 to Clearwater Supplies, 55512399',
  );
  await expectTold(
    CHANGE_BILL,
    {
      paymentInstructionId: singleBill.scheduledPaymentId,
      amount: 70,
      schedule: { startDate: addDays(startDate, -7) },
    },
    'Pay 70.00 HKD on 23 April 2027 to Clearwater Supplies, 55512399',
  );
  await expectTold(BILL, bill('9113', '55501234', weekly), 'Pay 70.00 HKD every week to Coral Bank Card, 55501234');
  await expectTold(BILL, bill('9113', '55505678', weekly), 'Pay 70.00 HKD every week to Coral Bank Card, 55505678');
  await expectTold(BILL, bill('9113', '55505678', monthly), 'Pay 70.00 HKD every month to Coral Bank Card, 55505678');
  saveBill(bank, CAST.ada.id, { merchantNo: '9113', billAccount: '55505678', nickname: 'My card' });
  const large = { ...bill('9113', '55505678', monthly), amount: 30_000 };
  await expectTold(BILL, large, 'Pay 30,000.00 HKD every month to Coral Bank Card, 55505678, and register this number');
  await expectTold(BILL, bill('9113', '55505678', weekly));

  const midnight = Date.parse(startOfDay(addDays(bank.clock.today(), 1)));
  bank.clock.advance(midnight - bank.clock.now().getTime() + SECOND);
  const toWater = { ...bill('9104', '55512345', monthly), amount: 71 };
  await expectTold(BILL, toWater, water('71.00'));
  bank.clock.advance(DAY);
  await expectTold(BILL, { ...toWater, requestId: randomUUID(), amount: 72 });

  const identifier = { fpsId: '1000204' };
  const details = { name: 'Power', identifier, currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' } as const;
  addPayee(bank, CAST.ada.id, details, true);
  const { proxyLookupId } = (await ada.read(LOOK_UP, { input: { identifier } })).preparePayment;
  await expectTold(
    TRANSFER,
    { ...transfer(identifier, monthly), billNumber: '61234567', proxyLookupId },
    'Pay 70.00 HKD every month to Brightway Power Limited, “61234567”',
  );
  // There, whose bill it is stands in the message.
  const byAccount = account('400118254', 'Brightway', '801');
  addPayee(bank, CAST.ada.id, { ...details, name: 'Power at their bank', identifier: byAccount }, true);
  await expectTold(
    TRANSFER,
    { ...transfer(byAccount, monthly), description: '61234567' },
    'Pay 70.00 HKD every month to “Brightway”, 400118254 at Harbour Bank',
  );

  const [recipient = assert.fail()] = recipientsOf(bank, CAST.ada.id);
  const terms = { sourceCurrency: 'HKD', targetCurrency: 'GBP', sourceAmount: 500 };
  const { quoteId } = (await ada.read(QUOTE, { input: { ...terms, recipientId: recipient.id } })).requestRemitQuote;
  await expectTold(REMIT, {
    ...weekly,
    requestId: randomUUID(),
    accountId: fromAccountId,
    quoteId,
    recipientId: recipient.id,
    payeeKey: payeeKeyOf(recipient),
    sourceAmount: 500,
    transferOptions: [{ key: 'purpose', value: 'FAMILY' }],
  });
});
