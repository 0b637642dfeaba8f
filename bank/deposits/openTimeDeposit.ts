import { isDepositAccount, ownOpenAccount } from '../accounts/accounts.ts';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import { canAfford, decimalPlacesOf } from '../activities/ledger.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { OpenTimeDepositInput } from '../frame/schema.generated.ts';
import { startOfDay } from '../frame/time.ts';
import { zephyrMembershipOf } from '../rewards/partnerMemberships/zephyr.ts';
import { exceedsExchangeOffer } from './exchangeOffer.ts';
import { newFundsOf } from './newFunds.ts';
import { notifyOpened } from './notifications.ts';
import { findProduct, MIN_AMOUNT, type Product, type Terms, termsOf } from './products.ts';
import { hasRoomForDeposit, isRenewalOffered, ownTimeDeposit, placeDeposit } from './timeDeposits.ts';

const refusal = (reason: string) => new BankError('ERR_DEP_TIME_001', 'The time deposit cannot be opened.', { reason });

function checkOrder(bank: Bank, customerId: string, input: OpenTimeDepositInput): Product {
  const { amount } = input;
  const account = ownOpenAccount(bank, customerId, input.fromAccountId);
  const product = findProduct(input.productId);
  if (!product) throw refusal('UNKNOWN_PRODUCT');
  if (!hasRoomForDeposit(bank, customerId)) {
    throw new BankError('ERR_DEP_TIME_006', 'The customer holds as many time deposits as they can.');
  }

  const currency = product.denomination;
  const failures = {
    ACCOUNT_NOT_USABLE: !isDepositAccount(account),
    CURRENCY_NOT_ENABLED: !account.currencies.includes(currency),
    REWARD_NOT_OFFERED: input.rewardType === 'ZEPHYR' && !product.milesPerUnit,
    NO_MILES_MEMBERSHIP: input.rewardType === 'ZEPHYR' && !zephyrMembershipOf(bank, customerId),
    RENEWAL_NOT_OFFERED: !isRenewalOffered(input.renewalStrategy, { ...product, rewardType: input.rewardType }),
    INVALID_AMOUNT: amount.decimalPlaces() > decimalPlacesOf(currency),
    BELOW_MINIMUM: amount.lt(MIN_AMOUNT),
    NOT_JUST_EXCHANGED: exceedsExchangeOffer(bank, customerId, product, amount),
    INSUFFICIENT_BALANCE: !canAfford(bank, account.id, currency, amount),
  };
  const [reason] = Object.entries(failures).find(([, hasFailed]) => hasFailed) ?? [];
  if (reason) throw refusal(reason);
  return product;
}

/** Better terms are refused too: the customer gets what they confirmed, or is asked again. */
function checkTerms(
  reviewed: OpenTimeDepositInput['reviewedTerms'],
  { interestRate, interestAmount, zephyrReward, ...days }: Terms,
) {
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

function open({ bank, customer, pending }: Execution, input: OpenTimeDepositInput) {
  const customerId = customer.id;
  const product = checkOrder(bank, customerId, input);
  const { newFundsAmount } = newFundsOf(bank, customerId, product.denomination);
  const hasNewFundsRate = input.rewardType === 'CASH' && input.amount.lte(newFundsAmount);
  const order = { ...input, customerId, product, hasNewFundsRate };
  checkTerms(input.reviewedTerms, termsOf(bank, order));

  const deposit = placeDeposit(bank, {
    ...order,
    pending: pending && { until: pending.until, outcome: pending.isRejected ? 'REJECTED' : 'OPENED' },
  });
  if (!pending) notifyOpened(bank, deposit);
  return { id: deposit.id };
}

export async function openTimeDeposit(context: Context, input: OpenTimeDepositInput) {
  const { id } = await executePayment(context, {
    operation: 'openTimeDeposit',
    requestId: input.requestId,
    amount: input.amount,
    knownRefusal: () => refusal('DECLINED'),
    execute: (execution) => open(execution, input),
  });
  return ownTimeDeposit(context.bank, currentCustomer(context).id, id);
}
