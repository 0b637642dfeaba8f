import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { isDepositAccount, ownOpenAccount } from '../../accounts/accounts.ts';
import { book, type Description, recordFailure } from '../../activities/activities.ts';
import type { Execution } from '../../activities/executePayment.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { fullNameOf } from '../../customer/customer.ts';
import { checkMayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { PaymentCurrency, PullFundsInput } from '../../frame/schema.generated.ts';
import { toHkd } from '../../fx/rates.ts';
import { notify } from '../../notifications/notify.ts';
import { REASONS, reasonOf, withReason } from '../../notifications/reasons.ts';
import { type Dependent, type Ending, passOn } from '../../offboarding/endings.ts';
import { maxLimitsOf } from '../limits/restrictions.ts';
import { bookOrHold, findOwnTransfer, keepOutcome } from '../ownAccounts/ownTransfers.ts';
import { findBank } from '../payees/banks.ts';
import { refusal } from '../refusal.ts';
import { checkSameNameInward } from '../sameName/sameNameLimit.ts';
import {
  checkSchedule,
  hasPaidNothing,
  isFirstOfSeveral,
  nextDayOf,
  noteRun,
  runTimeOf,
  type Timetable,
} from '../transfers/instructions.ts';
import { type Edda, findEdda } from './linkedBanks.ts';

interface Pull {
  readonly customerId: string;
  readonly eddaId: string;
  readonly toAccountId: string;
  readonly amount: string;
  readonly currency: PaymentCurrency;
}

/** Kept after its end, so that its request id is still answered. */
type PullRule = Pull & Timetable & { readonly id: string; readonly requestId: string; isRemoved?: boolean };

declare module '../../frame/domain.ts' {
  interface BankState {
    pullRules: PullRule[];
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FUNDS_PULL_EDDI_FAIL: { toAccountId: string };
  }
}

const transferOf = ({ toAccountId, currency, amount }: Pull) => ({
  from: BankAccounts.otherBanks,
  to: toAccountId,
  unit: currency,
  amount,
});

function describe(bank: Bank, { customerId, bankCode, bankName, accountNumber }: Edda): Description {
  return {
    __typename: 'ActivityFpsPaymentTransaction',
    customerId,
    movement: 'CREDIT',
    category: 'PeerTransfer',
    counterPartyName: fullNameOf(bank, customerId),
    counterPartyBankName: bankName,
    counterPartyBankCode: bankCode,
    counterPartyBankAccountNumber: accountNumber,
  };
}

function checkPull(bank: Bank, edda: Edda, { customerId, toAccountId, currency, ...pull }: Pull) {
  const account = ownOpenAccount(bank, customerId, toAccountId);
  const amount = new Decimal(pull.amount);
  if (!isDepositAccount(account) || !account.currencies.includes(currency)) throw refusal('Invalid');
  if (amount.lte(0) || amount.decimalPlaces() > 2) throw refusal('Invalid');
  if (edda.status !== 'CONFIRMED') throw refusal('LinkNotActive');
  if (!findBank(edda.bankCode)?.fpsCurrencies.includes(currency)) throw refusal('CurrencyNotAccepted');
  if (toHkd(amount, currency).gt(maxLimitsOf(bank, customerId).localTransfer)) throw refusal('LimitExceeded');
}

export function orderPull(execution: Execution, input: PullFundsInput): void {
  const { bank, customer, pending } = execution;
  const { requestId, toAccountId, currency, schedule } = input;
  const edda = findEdda(bank, customer.id, input.identifier);
  if (!edda) throw forbidden('linked account');
  const pull = { customerId: customer.id, eddaId: edda.id, toAccountId, currency, amount: input.amount.toFixed() };
  checkPull(bank, edda, pull);
  if (schedule) checkSchedule(bank, schedule);

  const isDueNow = !schedule || schedule.startDate === bank.clock.today();
  checkSameNameInward(bank, customer.id, pull, schedule?.startDate);
  if (isDueNow) bookOrHold(execution, requestId, transferOf(pull), describe(bank, edda), isFirstOfSeveral(schedule));
  // The customer is told that an order whose first pull fails has failed, so no rule may stay behind.
  if (!schedule || (isDueNow && pending?.isRejected)) return;
  bank.state.pullRules.push({
    ...pull,
    id: randomUUID(),
    requestId,
    schedule: { ...schedule },
    runs: isDueNow ? 1 : 0,
  });
}

export function findPull(bank: Bank, customerId: string, requestId: string) {
  const rule = bank.state.pullRules.find((each) => each.customerId === customerId && each.requestId === requestId);
  const made = findOwnTransfer(bank, customerId, requestId);
  if (!made && rule) {
    const hasEnded = hasPaidNothing(rule) && (rule.isRemoved || !nextDayOf(rule));
    return { status: hasEnded ? 'CANCELLED' : 'COMPLETED' } as const;
  }
  if (!made) return null;
  return { ...made, errorCode: made.status === 'FAILED' ? refusal('PullRejected').errorCode : undefined };
}

/** Those with a pull still to come. */
export function liveRules(bank: Bank) {
  return bank.state.pullRules.flatMap((rule) => {
    const edda = bank.state.eddas.find(({ id }) => id === rule.eddaId);
    const nextDay = nextDayOf(rule);
    return edda && nextDay && !rule.isRemoved ? { rule, edda, nextDay } : [];
  });
}

/** Those that come into the account that ends, or from the one that is unlinked. */
export function* pullsOn(bank: Bank, ending: Ending): Iterable<Dependent> {
  for (const { rule, edda } of liveRules(bank).filter((each) =>
    [each.rule.toAccountId, each.edda.id].includes(ending.id),
  )) {
    yield {
      customerId: rule.customerId,
      title: { en: `Transfer in from ${edda.bankName}`, zh: `從${edda.bankNameTC}轉入款項` },
      ...passOn(ending, {
        use: (toAccountId) => void Object.assign(rule, { toAccountId }),
        end: () => void Object.assign(rule, { isRemoved: true }),
      }),
    };
  }
}

/** A pull that cannot be made is left out; the rule goes on. */
function runRule(bank: Bank, rule: PullRule, edda: Edda) {
  rule.runs += 1;
  try {
    checkMayMoveMoney(bank, rule.customerId);
    checkPull(bank, edda, rule);
    checkSameNameInward(bank, rule.customerId, rule);
    const activity = book(bank, transferOf(rule), describe(bank, edda));
    if (hasPaidNothing({ ...rule, runs: rule.runs - 1 })) keepOutcome(bank, rule, activity);
    noteRun(rule);
  } catch (error) {
    if (!(error instanceof BankError)) throw error;
    const reason = reasonOf(error);
    recordFailure(bank, transferOf(rule), describe(bank, edda), reason);
    const message = {
      title: { en: 'Money not added', zh: '未能存入款項' },
      body: withReason(
        {
          en: `We couldn’t bring in your scheduled transfer from ${edda.bankName}.`,
          zh: `未能按指示從${edda.bankNameTC}轉入款項。`,
        },
        reason,
        noteRun(rule, error),
      ),
    };
    // The message opens the place where the customer can put it right.
    if (reason === REASONS.sameName)
      notify(bank, rule.customerId, 'MCV_SAME_NAME_TRANSFER_FAIL', { ...message, data: {} });
    else notify(bank, rule.customerId, 'FUNDS_PULL_EDDI_FAIL', { ...message, data: { toAccountId: rule.toAccountId } });
  }
}

export function* duePulls(bank: Bank): Iterable<DueWork> {
  for (const { rule, edda, nextDay } of liveRules(bank)) {
    yield {
      at: runTimeOf(nextDay),
      run: () => runRule(bank, rule, edda),
      moves() {
        checkPull(bank, edda, rule);
        checkSameNameInward(bank, rule.customerId, rule, nextDay);
        return [transferOf(rule)];
      },
    };
  }
}
