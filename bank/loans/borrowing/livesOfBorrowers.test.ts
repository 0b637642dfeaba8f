/*
 * Plays out random lives of three customers against a test bank and checks after each order that
 * the credit limit holds. A seeded generator picks the orders, many of their amounts and the time
 * between them, so a failing run can be rolled again. The orders of one test share one bank, so
 * each meets the balances, loans and limit that the earlier ones left. What an order returns is
 * not looked at: a refusal is as good as a success, as long as the available credit survives it.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { receiveFromOtherBank } from '../../accounts/transfers.ts';
import { availableCredit, owedOn, ownCreditAccount, positiveBalanceOf, roomOn } from '../../credit/creditAccounts.ts';
import { limitRangeOf } from '../../credit/limits/limitRange.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { DAY, HOUR, SECOND } from '../../frame/time.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { isActive, isOnLine, loansOf } from '../accounts/loans.ts';
import { declareDebts } from '../card/borrowers.ts';
import { capacityOf } from '../card/capacity.ts';
import { priceCashLoan } from '../card/rebates.ts';
import { priceLoan } from '../pricing/priceLoan.ts';
import { eligiblePurchasesOf, pricePurchases } from '../splits/purchases.ts';
import { splittableStatementOf } from '../splits/splitStatement.ts';
import { transferCapacityOf } from '../transfers/balanceTransfer.ts';
import { loansToTopUp } from './mayBorrow.ts';

const STEPS = 90;

/** The same numbers for the same seed. */
function diceOf(seed: number) {
  // Spreads neighbouring seeds apart: seed 1 starts at 7924, seed 2 at 15843.
  let state = seed * 7919 + 5;
  return (sides: number) => {
    // `Math.imul` keeps the low 32 bits exactly, where a plain product would outgrow what a number
    // can hold without rounding. Its result can be negative, so the mask clears the sign bit, and
    // the remainder below stays at zero or above.
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7fffffff;
    // The low bits of such a generator repeat in short cycles, so eight of them are dropped. Rolls
    // run from 0 to `sides` - 1.
    return (state >>> 8) % sides;
  };
}

const LIVES: [CastName, seed: number][] = [
  ['ada', 1],
  ['daniel', 2],
  ['grace', 3],
];

for (const [name, seed] of LIVES) {
  test(`whatever ${name} orders, and in whatever order, the credit limit holds`, async (t) => {
    beginAt(t, '2027-04-21T04:00:00Z');
    const { bank, as, practice } = await startTestBank(t);
    const roll = diceOf(seed);
    // An empty list makes the roll NaN, which finds no item, so the test fails here instead of
    // handing on undefined.
    const pick = <Item>(items: readonly Item[]): Item => items[roll(items.length)] ?? assert.fail();
    const { id } = CAST[name];
    const line = ownCreditAccount(bank, id);
    const { id: mainId } = mainAccountOf(bank, id);
    await practice.scenario(name, 'loans-paid');
    receiveFromOtherBank(bank, mainAccountOf(bank, id), { amount: '900000' });
    // Zero debts are a declaration too, unlike none at all. It is PENDING for seven seconds, then
    // VALID for 180 days, which a long life can outlast.
    declareDebts(bank, id, new Decimal(0), new Decimal(0));

    const send = (field: string, type: string, input: object) =>
      as(name).confirm(`mutation ($input: ${type}!) { ${field}(input: $input) { __typename } }`, { input });
    // `input` is spread last, so an order can replace these defaults.
    const borrow = (field: string, type: string, input: object) =>
      send(field, type, {
        loanName: randomUUID().slice(0, 20),
        keyFactStatementConsent: true,
        termsAndConditionsConsent: true,
        ...input,
      });
    const borrowCash = (kind: 'CASH' | 'TOP_UP') => {
      // The loans that a top-up pays off end with it, so the capacity is worked out with them as
      // replaced.
      const replaced = kind === 'TOP_UP' ? loansToTopUp(bank, id) : [];
      const { tenor, maxLoanAmountCanBorrow: most } = pick(capacityOf(bank, line, kind, replaced).loanAmounts);
      // Where the most they can borrow is 3200, this still asks for 5000, so the bank also gets
      // orders beyond the capacity.
      const amount = Math.max(5000, most.toNumber());
      return borrow(`submit${kind === 'CASH' ? 'Cash' : 'TopUp'}LoanApplication`, 'CashLoanApplicationInput', {
        requestId: randomUUID(),
        amount,
        tenor,
        pricing: priceCashLoan(bank, id, { kind, amount, tenor }),
        loanPurpose: 'STUDIES',
        activateAdditionalCredit: roll(2) === 0,
      });
    };

    // Functions, so that amounts are worked out from the state of the bank when an order's turn
    // comes.
    const orders: Record<string, () => unknown> = {
      // Either all the room there is, in whole dollars, or 700, which may be more than the room.
      // With no room left, the first choice is still 1.
      spend: () =>
        practice.spend(name, {
          kind: 'purchase',
          amount: pick([Decimal.max(1, roomOn(bank, line).floor()).toFixed(), '700']),
        }),
      refund: () => practice.spend(name, { kind: 'refund', amount: '300' }),
      // With 2000 owed and a limit of 50000, the choices are 2000, 52000 and 1000. The second
      // overpays by a whole limit, which gives `moveOut` something to move.
      repay: () =>
        send('addRecurringRepayment', 'RecurringRepaymentInput', {
          requestId: randomUUID(),
          amountType: 'CUSTOM_AMOUNT',
          fromAccount: mainId,
          toAccount: line.id,
          amount: pick([owedOn(bank, line), owedOn(bank, line).plus(line.creditLimit), new Decimal(1000)]).toNumber(),
          frequency: 'ONCE',
          startDateType: 'SPECIFIC_DATE',
          startDate: bank.clock.now().toISOString(),
        }),
      moveOut: () =>
        send('transferPositiveBalance', 'TransferPositiveBalanceInput', {
          currency: 'HKD',
          amount: positiveBalanceOf(bank, line).toNumber(),
        }),
      // Picks either end of the allowed range, so it can ask for a higher limit as well as a lower
      // one.
      lowerLimit: () =>
        send('creditAccountLimitIncreaseRequest', 'CreditAccountLimitIncreaseRequestInput', {
          requestId: randomUUID(),
          accountId: line.id,
          creditLimit: pick([limitRangeOf(bank, line).min, limitRangeOf(bank, line).max]).toNumber(),
        }),
      cashLoan: () => borrowCash('CASH'),
      topUp: () => borrowCash('TOP_UP'),
      splitPurchases() {
        // A roll of 0 drops a purchase and 1 keeps it, so a split takes a random part of them,
        // possibly none.
        const purchases = eligiblePurchasesOf(bank, id).filter(() => roll(2));
        if (purchases.length === 0) return;
        return borrow('submitApplicationForSplitPurchaseLoan', 'SplitPurchaseApplicationInput', {
          transactionIds: purchases.map((purchase) => purchase.id),
          tenor: 6,
          pricing: pricePurchases(purchases, 6),
        });
      },
      splitStatement() {
        const statement = splittableStatementOf(bank, line);
        if (!statement) return;
        const { statementId, eligibleAmount } = statement;
        return borrow('submitApplicationForSplitStatementLoan', 'SplitStatementApplicationInput', {
          statementId,
          amount: eligibleAmount.toNumber(),
          pricing: priceLoan('SPLIT_STATEMENT', eligibleAmount, 6),
        });
      },
      transferBalance() {
        const amount = transferCapacityOf(bank, line, 'BALANCE_TRANSFER').maxAmount.toNumber();
        if (amount < 1000) return;
        return borrow('submitBalanceTransferApplication', 'BalanceTransferApplicationInput', {
          requestId: randomUUID(),
          merchantNo: '9113',
          billAccount: String(55_500_000 + roll(9999)),
          amount,
          tenor: 6,
          pricing: priceLoan('BALANCE_TRANSFER', amount, 6),
        });
      },
      repayEarly() {
        const loans = loansOf(bank, id).filter((loan) => isActive(loan) && isOnLine(loan));
        if (loans.length === 0) return;
        const input = { requestId: randomUUID(), locId: pick(loans).id, fromAccountId: pick([mainId, line.id]) };
        return send('repayLoanEarly', 'RepayLoanEarlyInput', input);
      },
    };

    const done: string[] = [];
    for (let step = 0; step < STEPS; step++) {
      const order = pick(Object.keys(orders));
      const before = availableCredit(bank, line);
      await orders[order]?.();
      bank.clock.advance(3 * SECOND);
      done.push(order);
      // What the bank itself books, such as interest, may go beyond the limit. What the customer orders may not.
      const after = availableCredit(bank, line);
      const log = `${after} after ${done.slice(-8).join(', ')}`;
      // An order may not push the credit below zero, nor deeper if it was there already: from -50
      // to -50 passes, from 200 to -10 or from -50 to -80 fails.
      assert.ok(after.gte(0) || after.gte(before), log);
      // Time passes after the check, so that what the bank books meanwhile is already in the next
      // `before` and is not blamed on the next order.
      bank.clock.advance(pick([SECOND, HOUR, DAY, 5 * DAY]));
    }
  });
}
