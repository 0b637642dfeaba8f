/*
 * Reads UnionPay codes, quotes a renminbi rate and takes the payment. The quote is kept in the
 * bank's state, and a payment must name one that is live and the customer's own, even when the
 * code is in Hong Kong dollars. From the code and the quote `toOrder` works out the sum again, and
 * the app's figures are merely compared with it. `payUnionPay` does all this inside
 * `executePayment`, with the checks ahead of the booking.
 */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { executePayment } from '../../activities/executePayment.ts';
import { languageOf } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { charged } from '../../frame/rounding.ts';
import type { UnionPayPaymentInput } from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import { hkdPerUnit } from '../../fx/rates.ts';
import { refusal } from '../refusal.ts';
import { checkPayment, feeOf, type Order } from '../transfers/orders.ts';
import { pay } from '../transfers/pay.ts';
import { filePosting, toPosting } from '../transfers/submitPayment.ts';
import { hasRightChecksum, readObjects } from './emv.ts';
import { findUnionPayMerchant } from './unionPayMerchants.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** `rate` is in renminbi for one Hong Kong dollar. */
    unionPayQuotes: { id: string; customerId: string; rate: string; expiresAt: string }[];
  }
}

const QUOTE_SECONDS = 90;
/** For a confirmation that is on its way when the app's timer ends. */
const GRACE_SECONDS = 10;
const ACQUIRER_BANK_CODE = '806';
/**
 * Plain figures with at most two decimals: '388', '388.' and '388.00' pass, while '.5', '-1' and
 * '1.005' do not.
 */
const FIGURE = /^\d{1,10}(\.\d{0,2})?$/;
const CURRENCIES: Partial<Record<string, 'HKD' | 'CNY'>> = { '344': 'HKD', '156': 'CNY' };

/**
 * The checks run in a fixed order, which decides the refusal when several things are wrong:
 * checksum, figures, merchant, currency.
 */
export function readUnionPayCode(qrInfo: string, locale?: string | null) {
  const code = hasRightChecksum(qrInfo) ? readObjects(qrInfo) : null;
  // An absent figure stands as '0' here and passes; only one that is present and malformed spoils
  // the code.
  const areFiguresSound = ['54', '56', '57'].every((id) => FIGURE.test(code?.[id] ?? '0'));
  if (!code || !areFiguresSound) throw refusal('CodeInvalid');
  // Skips the sixteen characters that stand before the merchant's id in object 15. Without that
  // object the search is for undefined and finds nobody.
  const merchant = findUnionPayMerchant(code['15']?.slice(16));
  if (!merchant) throw refusal('PayeeNotFound');
  const currency = CURRENCIES[code['53'] ?? ''];
  if (!currency) throw refusal('CurrencyNotAccepted');

  // An amount that is absent or zero becomes null, meaning the customer enters it. At most one of
  // the three tip fields is set, as each wants a different value of object 55.
  return {
    currency,
    orderAmount: Number(code['54']) > 0 ? new Decimal(code['54'] ?? 0) : null,
    asksForTip: code['55'] === '01',
    tipAmount: code['55'] === '02' ? new Decimal(code['56'] ?? 0) : null,
    tipPercentage: code['55'] === '03' ? new Decimal(code['57'] ?? 0) : null,
    merchantInfo: {
      merchantName: merchant.name,
      merchantId: merchant.id,
      merchantNameOther: merchant.otherName,
      merchantCategory: merchant.category[languageOf(locale)],
    },
  };
}

/**
 * The instants are ISO texts in UTC, so comparing them as text compares them in time. A quote that
 * expires at this very instant is already dead.
 */
const liveQuotes = (bank: Bank) =>
  bank.state.unionPayQuotes.filter(({ expiresAt }) => expiresAt > bank.clock.now().toISOString());

export function quoteUnionPayRate(bank: Bank, customerId: string) {
  // One Hong Kong dollar in renminbi: at 1.08 dollars for a renminbi this gives 0.9259. The
  // payment divides by this rounded figure, the one the app was given, so both sides can reach the
  // same sum.
  const rate = Decimal.div(1, hkdPerUnit('CNY')).toFixed(4);
  const expiresAt = later(bank.clock.now(), (QUOTE_SECONDS + GRACE_SECONDS) * SECOND);
  const id = randomUUID();
  // Drops the expired quotes of all customers, so the list does not grow forever. Earlier quotes
  // that are still live stay usable.
  bank.state.unionPayQuotes = [...liveQuotes(bank), { id, customerId, rate, expiresAt }];
  return { fxInfo: { quoteId: id, rate, validForSeconds: QUOTE_SECONDS } };
}

/** Works the Hong Kong dollars out again from the code and the quote, and refuses any other sum. */
function toOrder(bank: Bank, customerId: string, input: UnionPayPaymentInput): Order {
  const { orderAmount, tipAmount } = input;
  const code = readUnionPayCode(input.qrInfo);
  const quote = liveQuotes(bank).find(({ id }) => id === input.quoteId);
  // A quote that is gone and one of another customer's get the same answer.
  if (quote?.customerId !== customerId) throw refusal('QuoteExpired');

  // A fixed tip in the code comes first, then its percentage. With neither this is zero, and a tip
  // of any other size is refused.
  const setTip = code.tipAmount ?? charged(orderAmount.times(code.tipPercentage ?? 0).div(100));
  const total = orderAmount.plus(tipAmount);
  // The rate is renminbi per dollar, hence the division: 100 renminbi at 0.9259 make about 108.00
  // dollars.
  const amount = code.currency === 'CNY' ? charged(total.div(quote.rate)) : total;
  // Where the code names no amount, the customer's is compared with itself and passes, as long as
  // it is above zero. An open tip may be zero but not negative.
  const isAsAsked =
    orderAmount.gt(0) &&
    orderAmount.eq(code.orderAmount ?? orderAmount) &&
    (code.asksForTip ? tipAmount.gte(0) : tipAmount.eq(setTip));
  if (!isAsAsked || !amount.eq(input.amount)) throw refusal('Invalid');

  const { merchantName, merchantId } = code.merchantInfo;
  return {
    customerId,
    fromAccountId: input.fromAccountId,
    identifier: {},
    recipient: {
      name: merchantName,
      maskedName: merchantName,
      bankCode: ACQUIRER_BANK_CODE,
      accountNumber: merchantId,
      customerId: null,
      isRealTime: true,
      isSuspicious: false,
      isKivDefault: false,
      merchant: { type: 'UNIONPAY', validatesBillNumbers: false, isTopUp: false },
    },
    amount: amount.toFixed(),
    currency: 'HKD',
    description: `UnionPay ${printedMoney(total, code.currency)}`,
  };
}

export async function payUnionPay(context: Context, input: UnionPayPaymentInput) {
  const taken = await executePayment(context, {
    operation: 'payment',
    requestId: input.requestId,
    amount: input.amount,
    knownRefusal: () => refusal('Declined'),
    // Whatever can refuse stands before `pay`, so a refused request books nothing.
    execute({ bank, customer, pending }) {
      const order = toOrder(bank, customer.id, input);
      checkPayment(bank, order);
      // The customer agreed to the fee they saw; if it differs by now, they must look again.
      if (!feeOf(bank, order).eq(input.reviewedFee)) throw refusal('FeeChanged');
      return filePosting(bank, customer.id, input.requestId, { transactionId: pay(bank, order, pending).id });
    },
  });
  return toPosting(context.bank, taken);
}
