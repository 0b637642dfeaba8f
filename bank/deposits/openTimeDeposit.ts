import type { Decimal } from 'decimal.js';
import { AccountStatus, isDepositAccount, ownAccount } from '../accounts/accounts.ts';
import { type HardCase, hardCaseOf } from '../activities/hardCases.ts';
import { canAfford, decimalPlacesOf } from '../activities/ledger.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import { type Bank, divertEvents } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { BankEvent } from '../frame/events.ts';
import { executeOnce } from '../frame/executeOnce.ts';
import { pause } from '../frame/http.ts';
import { later, SECOND, startOfDay } from '../frame/time.ts';
import { newFundsOf } from './newFunds.ts';
import { findProduct, MIN_AMOUNT, type Product, type RewardType, type Terms, termsOf } from './products.ts';
import { isHeld, type Pending, placeDeposit, type RenewalStrategy, timeDepositsOf } from './timeDeposits.ts';

const MAX_TIME_DEPOSITS = 10;

interface ReviewedTerms {
  interestRate: Decimal;
  interestAmount: Decimal;
  zephyrReward?: number | null;
  maturityDate: string;
}

export interface OpenTimeDepositInput {
  requestId: string;
  productId: string;
  fromAccountId: string;
  amount: Decimal;
  rewardType: RewardType;
  renewalStrategy: RenewalStrategy;
  reviewedTerms: ReviewedTerms;
}

const refusal = (reason: string) => new BankError('ERR_DEP_TIME_001', 'The time deposit cannot be opened.', { reason });

function checkOrder(bank: Bank, customerId: string, input: OpenTimeDepositInput): Product {
  const { amount } = input;
  const account = ownAccount(bank, customerId, input.fromAccountId);
  const product = findProduct(input.productId);
  if (!product) throw refusal('UNKNOWN_PRODUCT');

  const currency = product.denomination;
  const failures = {
    ACCOUNT_NOT_USABLE: !isDepositAccount(account) || account.status !== AccountStatus.Open,
    CURRENCY_NOT_ENABLED: !account.currencies.includes(currency),
    REWARD_NOT_OFFERED: input.rewardType === 'ZEPHYR' && !product.milesPerUnit,
    INVALID_AMOUNT: amount.decimalPlaces() > decimalPlacesOf(currency),
    BELOW_MINIMUM: amount.lt(MIN_AMOUNT),
    TOO_MANY_DEPOSITS: timeDepositsOf(bank, customerId).filter(isHeld).length >= MAX_TIME_DEPOSITS,
    INSUFFICIENT_BALANCE: !canAfford(bank, account.id, currency, amount),
  };
  const [reason] = Object.entries(failures).find(([, hasFailed]) => hasFailed) ?? [];
  if (reason) throw refusal(reason);
  return product;
}

/** Better terms are refused too: the customer gets what they confirmed, or is asked again. */
function checkTerms(reviewed: ReviewedTerms, { interestRate, interestAmount, zephyrReward, ...days }: Terms) {
  const maturityDate = startOfDay(days.maturityDay);
  const isAsReviewed =
    reviewed.interestRate.eq(interestRate) &&
    reviewed.interestAmount.eq(interestAmount) &&
    (reviewed.zephyrReward ?? null) === zephyrReward &&
    Date.parse(reviewed.maturityDate) === Date.parse(maturityDate);
  if (isAsReviewed) return;

  throw new BankError('ERR_DEP_TIME_003', 'The terms are not those that the customer reviewed.', {
    terms: { interestRate: Number(interestRate), interestAmount: Number(interestAmount), zephyrReward, maturityDate },
  });
}

function pendingOf(bank: Bank, { pendingFor, isRejected }: HardCase): Pending | undefined {
  if (!pendingFor) return undefined;
  return { until: later(bank.clock.now(), pendingFor), outcome: isRejected ? 'REJECTED' : 'OPENED' };
}

function open(bank: Bank, customerId: string, input: OpenTimeDepositInput, hardCase: HardCase) {
  const product = checkOrder(bank, customerId, input);
  if (hardCase.refusal === 'known') throw refusal('DECLINED');
  if (hardCase.refusal === 'unknown') throw new BankError('ERR_DEP_TIME_999', 'Declined.');

  const { newFundsAmount } = newFundsOf(bank, customerId, product.denomination);
  const hasNewFundsRate = input.rewardType === 'CASH' && input.amount.lte(newFundsAmount);
  const order = { ...input, customerId, product, hasNewFundsRate };
  checkTerms(input.reviewedTerms, termsOf(bank, order));
  return placeDeposit(bank, { ...order, pending: pendingOf(bank, hardCase) });
}

export async function openTimeDeposit(context: Context, input: OpenTimeDepositInput) {
  const customerId = currentCustomer(context).id;
  const hardCase = hardCaseOf(input.amount);
  const sendAtOnce = (event: BankEvent) => context.bank.events.send({ ...event, delayMs: 0 });
  const bank = hardCase.eventComesFirst ? divertEvents(context.bank, sendAtOnce) : context.bank;

  let isFirstAttempt = false;
  const intent = { customerId, operation: 'openTimeDeposit', requestId: input.requestId };
  const { id } = executeOnce(bank, intent, () => {
    isFirstAttempt = true;
    return { id: open(bank, customerId, input, hardCase).id };
  });

  if (isFirstAttempt && hardCase.answerTimesOut) {
    throw new BankError('MUTATION_NOTIFICATION_TIMEOUT', 'Taken on, but not confirmed in time.');
  }
  if (hardCase.eventComesFirst) {
    bank.save();
    await pause(SECOND);
  }
  return timeDepositsOf(bank, customerId).find((deposit) => deposit.id === id);
}
