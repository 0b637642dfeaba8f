/*
 * Fills a bank with sample overseas payments. Seeding first resets the remittance state, then
 * saves recipients, builds payment records behind activities that already exist, and finally plans
 * instructions, one of which is tied to a completed payment. Accounts and activities must
 * therefore be in place beforehand. A separate entry point sends one payment per status through
 * the ordinary sending path and then rewrites the stages still ahead of it.
 */
import { randomUUID } from 'node:crypto';
import { findMainAccount, mainAccountOf } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { activitiesOf, amend, isKind } from '../activities/activities.ts';
import { CAST } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import type { ActivityStatus } from '../frame/schema.generated.ts';
import { daysAgo } from '../frame/seeding.ts';
import { addDays, DAY, dayOf, HOUR, later } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { addOverseasInstruction, type OverseasInstruction } from './instructions.ts';
import { activityOfTransaction, reachNextStage, sendAbroad } from './outgoing.ts';
import { priceRemittance, type Terms } from './pricing.ts';
import type { Values } from './recipients/forms.ts';
import { holderOf, isBusiness, type OverseasRecipient, recipientsOf } from './recipients/recipients.ts';
import { referenceOf, remittanceDeparture } from './remittances.ts';

/**
 * The keys are flat strings containing dots, not nested objects, so the result can be spread
 * straight into a recipient's details.
 */
const at = (country: string, city: string, firstLine: string) => ({
  'address.country': country,
  'address.city': city,
  'address.firstLine': firstLine,
});
const person = (accountHolderName: string, paymentMethod: string) => ({
  legalType: 'PRIVATE',
  paymentMethod,
  accountHolderName,
});

/**
 * Shared by several recipients: addRecipient stores the details object it is given, so changing
 * this one in place would show in each of them.
 */
const OLIVER = {
  ...person('Oliver Chan', 'BANK'),
  sortCode: '401276',
  accountNumber: '31926819',
  ...at('GB', 'Leeds', '14 Canal Wharf'),
};
const options = { purpose: 'FAMILY', reference: 'From Ada' };

/**
 * Pushes straight into the state without checking the details, and returns the very object that
 * was stored.
 */
function addRecipient(bank: Bank, customerId: string, currency: Currency, details: Values, nickname?: string) {
  const recipient = { id: randomUUID(), customerId, currency, details, nickname };
  bank.state.remitRecipients.push(recipient);
  return recipient;
}

/**
 * The side tells which currency the amount is in: 'target' with '40' for a GBP recipient means 40
 * pounds arriving, while 'source' means Hong Kong dollars leaving.
 */
const fromHkd = ({ currency }: OverseasRecipient, side: Terms['side'], amount: string): Terms => ({
  sourceCurrency: 'HKD',
  targetCurrency: currency,
  side,
  amount,
});

/** Gives the remittances in Ada's history what stands behind them. */
function fillInHistory(bank: Bank, recipient: OverseasRecipient) {
  const { customerId } = recipient;
  for (const activity of activitiesOf(bank, customerId).filter(isKind('ActivityUnifiedTransaction'))) {
    if (activity.transactionType !== 'EXPRESS_REMIT') continue;
    const { id, originalId, timestamp, amount, status } = activity;
    // Priced with the clock set to the moment of the activity, so that the estimated delivery
    // follows the old sending time and not today.
    const price = bank.clock.at(timestamp, () =>
      priceRemittance(bank, customerId, fromHkd(recipient, 'source', amount)),
    );
    // Two steps tell the whole story, and with ahead left empty nothing more is due. The
    // activity's present status is dated at the estimated delivery, whichever status it is.
    const history = [{ status: 'PROCESSING', at: timestamp } as const, { status, at: price.estimatedDelivery }];
    // The outgoing record below takes originalId as its id, so activity and record yield the same
    // reference.
    amend(bank, activity, { transactionId: referenceOf(originalId) });
    bank.state.outgoing.push({
      id: originalId,
      customerId,
      activityId: id,
      payeeName: holderOf(recipient),
      history,
      ahead: [],
      remittance: { recipient, price, options },
    });
  }
}

export function seedRemit(bank: Bank): void {
  // Must come first: the recipients and payments added below are pushed into these fresh lists,
  // and anything already there is dropped.
  Object.assign(bank.state, {
    remitRecipients: [],
    remitQuotes: [],
    outgoing: [],
    overseasInstructions: [],
    mainlandLookups: [],
    remitPostings: {},
    remitMaintenance: null,
  });
  const customerId = CAST.ada.id;
  const fromAccountId = mainAccountOf(bank, customerId).id;
  // Reads the clock at each call, so dates move with the day of seeding and with any clock change
  // around the call.
  const inDays = (days: number) => addDays(bank.clock.today(), days);

  const oliver = addRecipient(bank, customerId, 'GBP', OLIVER, 'Oliver');
  const lena = addRecipient(bank, customerId, 'EUR', {
    ...person('Lena Hoffmann', 'IBAN'),
    iban: 'DE89370400440532013000',
    ...at('DE', 'Leipzig', 'Lindenweg 8'),
  });
  const yuki = addRecipient(bank, customerId, 'JPY', {
    ...person('Yuki Tanaka', 'BANK'),
    branchCode: '0009123',
    accountNumber: '4471826',
    ...at('JP', 'Kyoto', '3-12 Sakyo'),
  });
  const college = addRecipient(bank, customerId, 'USD', {
    legalType: 'BUSINESS',
    paymentMethod: 'BANK',
    accountHolderName: 'Alder Creek College',
    routingNumber: '123456780',
    accountNumber: '90217734',
    accountType: 'SAVINGS',
    ...at('US', 'Portland', '200 Campus Drive'),
    'address.state': 'OR',
    'address.postCode': '97201',
  });
  addRecipient(bank, customerId, 'CNY', {
    ...person('Chen Jing', 'ALIPAY'),
    walletId: '13800138027',
    dateOfBirth: '1988-05-14',
    ...at('CN', 'Guangzhou', '26 Huifu Road'),
  });
  addRecipient(bank, CAST.carmen.id, 'GBP', OLIVER);
  // Has to run before the search for a completed payment further down, which reads the records
  // made here.
  fillInHistory(bank, oliver);

  // Pays from Ada's main account and picks the purpose by recipient: EDUCATION for a business such
  // as the college, FAMILY for a person.
  const plan = (
    recipient: OverseasRecipient,
    side: Terms['side'],
    amount: string,
    schedule: OverseasInstruction['schedule'],
  ) =>
    addOverseasInstruction(
      bank,
      customerId,
      {
        kind: 'remit',
        fromAccountId,
        recipient,
        terms: fromHkd(recipient, side, amount),
        options: { ...options, purpose: isBusiness(recipient) ? 'EDUCATION' : 'FAMILY' },
      },
      schedule,
    );
  plan(oliver, 'target', '40', { startDate: inDays(45), frequency: 'WEEKLY' });
  plan(lena, 'source', '800', { startDate: inDays(48), frequency: 'MONTHLY', endDate: inDays(300) });
  plan(college, 'target', '250', { startDate: inDays(110), frequency: 'YEARLY', numberOfTransactions: 3 });
  plan(yuki, 'target', '20000', { startDate: inDays(52) });
  // inDays runs inside the callback, so the start counts from the earlier day: 30 days back plus
  // 10 gives a start 20 days ago. The flag is set on the returned instruction.
  daysAgo(bank, 30, () =>
    plan(yuki, 'source', '500', { startDate: inDays(10), frequency: 'MONTHLY' }),
  ).isCancelled = true;
  const arrived = bank.state.outgoing.find(({ history }) => history.at(-1)?.status === 'COMPLETED');
  const sentAt = arrived?.history[0]?.at;
  // Without a completed payment in the history, this instruction is left out.
  if (arrived?.remittance && sentAt) {
    const { sourceAmount } = arrived.remittance.price;
    // Planned a day before the payment was sent, so that the instruction predates its own start
    // date.
    const once = bank.clock.at(later(sentAt, -DAY), () =>
      plan(oliver, 'source', sourceAmount, { startDate: dayOf(sentAt) }),
    );
    // Ties the instruction to the payment found above, as its single run.
    Object.assign(once, { runs: 1, transactionIds: [arrived.id] });
  }

  const identifier = {
    account: { bankCode: 'CN01', accountNumber: '6210045518207733', accountHolderName: 'Wang Li Na' },
  };
  const order = {
    customerId,
    fromAccountId,
    identifier,
    payeeName: 'Wang Li Na',
    amount: '300',
    description: 'For Grandma',
  };
  // Calls addOverseasInstruction directly because this kind carries an order, where plan builds a
  // recipient with terms.
  addOverseasInstruction(
    bank,
    customerId,
    { kind: 'mainland', order },
    { startDate: inDays(50), frequency: 'MONTHLY' },
  );
}

/**
 * The order matters for amounts: each position adds 50 to a base of 200, so COMPLETED sends 200
 * and PENDING 500.
 */
const STATUSES: readonly ActivityStatus[] = [
  'COMPLETED',
  'REFUNDED',
  'CANCELLED',
  'FAILED',
  'IN_TRANSIT',
  'PROCESSING',
  'PENDING',
];

/**
 * Does nothing for a customer without a main account. The first saved recipient is used, and one
 * is added only if there is none.
 */
export function sendOneInEachStatus(bank: Bank, customerId: string): void {
  const main = findMainAccount(bank, customerId);
  if (!main) return;
  const recipient = recipientsOf(bank, customerId)[0] ?? addRecipient(bank, customerId, 'GBP', OLIVER);
  const now = bank.clock.now().toISOString();
  STATUSES.forEach((status, position) => {
    const price = priceRemittance(bank, customerId, fromHkd(recipient, 'source', String(200 + position * 50)));
    // Credits the account with exactly what the next payment takes, so the run does not depend on
    // the existing balance.
    receiveFromOtherBank(bank, main, { amount: price.sourceAmount });
    // The empty list replaces the limit names set by remittanceDeparture.
    const departure = { ...remittanceDeparture(bank, main.id, { recipient, price, options }), limits: [] };
    const outgoing = sendAbroad(
      bank,
      departure,
      status === 'PENDING' ? { until: later(now, HOUR), isRejected: false } : undefined,
    );
    // These two stay as sendAbroad left them; the others need their next stage rewritten.
    if (status === 'PENDING' || status === 'PROCESSING') return;
    // For IN_TRANSIT only the first waiting stage is replaced, keeping the final one ahead. Every
    // other status replaces all that was waiting, so it becomes the last stage.
    outgoing.ahead.splice(0, status === 'IN_TRANSIT' ? 1 : outgoing.ahead.length, { status, at: now });
    const activity = activityOfTransaction(bank, outgoing.id);
    if (status === 'FAILED' && activity?.__typename === 'ActivityUnifiedTransaction')
      amend(bank, activity, { errors: [{ code: 'ERR_PARTNER_417' }] });
    // Comes after the splice, so that the next stage is the one just put at the front.
    reachNextStage(bank, outgoing);
  });
}
