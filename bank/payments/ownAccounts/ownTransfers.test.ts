/*
 * Runs transfers between own accounts against a test bank, through the same GraphQL operations
 * that a customer uses, and then checks balances, refusal codes, notifications and enrolments.
 * Most tests begin with `start`, which adds shorthands for Ada's accounts; the clock is advanced
 * by hand to let holds, rejections and enrolments fall due.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { type AccountKind, AccountStatus, accountsOf, mainAccountOf, openAccount } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { makeDeal } from '../../fx/deal.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const MOVE = 'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }';
const FIND = 'query ($id: ID!) { ownTransferOfRequest(requestId: $id) { status } }';

async function start(t: TestContext) {
  const test = await startTestBank(t);
  // Falls back to an empty id when no account has that kind and status, so a wrong fixture shows
  // up as a refused transfer and not as a type error.
  const idOf = (kind: AccountKind, status: AccountStatus = AccountStatus.Open) =>
    accountsOf(test.bank, CAST.ada.id, kind).find((account) => account.status === status)?.id ?? '';
  const balance = (kind: AccountKind) => balanceOf(test.bank, idOf(kind), 'HKD');
  // Resolves to the error code, or to undefined when the transfer went through. The defaults form
  // a valid move of 100 HKD from main to goal under a new request id, so a test names just what it
  // changes.
  const move = (changes: object) =>
    test.as('ada').errorCode(MOVE, {
      input: {
        requestId: randomUUID(),
        fromAccountId: idOf('main'),
        toAccountId: idOf('goal'),
        amount: 100,
        currency: 'HKD',
        ...changes,
      },
    });
  return { ...test, idOf, balance, move };
}

test('money moves once, between open accounts of the customer that may give and take it', async (t) => {
  const { bank, idOf, balance, move } = await start(t);
  const [main, goal] = [balance('main'), balance('goal')];

  // Each entry spoils one thing in an otherwise valid transfer. The first asks for one cent more
  // than the main account holds, which is why the refusals run before any money has moved.
  const refusals: [object, string][] = [
    [{ amount: main.plus('0.01').toNumber() }, 'ERR_PAY_101'],
    [{ amount: -5 }, 'ERR_PAY_001'],
    [{ amount: 0.001 }, 'ERR_PAY_001'],
    [{ currency: 'USD' }, 'ERR_PAY_001'],
    [{ toAccountId: idOf('main') }, 'ERR_PAY_001'],
    [{ toAccountId: idOf('goal', AccountStatus.Closed) }, 'FORBIDDEN'],
    [{ toAccountId: idOf('bonusInterest') }, 'ERR_PAY_001'],
    [{ fromAccountId: idOf('locked') }, 'ERR_PAY_001'],
    [{ fromAccountId: idOf('timeDeposit') }, 'ERR_PAY_001'],
    [{ fromAccountId: mainAccountOf(bank, CAST.carmen.id).id }, 'FORBIDDEN'],
  ];
  for (const [changes, code] of refusals) assert.equal(await move(changes), code, JSON.stringify(changes));

  // The second call repeats the request id and reports success as well, yet the goal account gains
  // the amount once. Moving the whole balance also shows that the last cent can be spent.
  const everything = { requestId: 'once', amount: main.toNumber() };
  assert.deepEqual([await move(everything), await move(everything)], [undefined, undefined]);
  assert.deepEqual([balance('main').toFixed(), balance('goal').toFixed()], ['0', goal.plus(main).toFixed()]);
});

test('pending money cannot be spent at either end, and comes back when the transfer is rejected', async (t) => {
  const { as, bank, practice, balance, move } = await start(t);
  const [main, goal] = [balance('main'), balance('goal')];
  // What has left the main account, and what has reached the goal, since the start of the test.
  const moved = () => [main.minus(balance('main')).toNumber(), balance('goal').minus(goal).toNumber()];
  const status = async (id: string) => (await as('ada').read(FIND, { id })).ownTransferOfRequest.status;

  await move({ requestId: 'slow', amount: 4444 });
  // The hold has already taken 4,444 from the main account, while the goal shows nothing yet.
  assert.deepEqual(moved(), [4444, 0]);
  // Request ids belong to a customer: Ben finds nothing under the one that Ada used.
  assert.equal((await as('ben').read(FIND, { id: 'slow' })).ownTransferOfRequest, null);

  await move({ requestId: 'rejected', amount: 1111 });
  await practice.advanceClock({ minutes: 1 });
  assert.deepEqual([await status('slow'), await status('rejected')], ['COMPLETED', 'FAILED']);
  // Without the 1,111 that came back, both ends differ from the start by 4,444 alone.
  assert.deepEqual(moved(), [4444, 4444]);
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /couldn’t move 1,111.00 HKD/);
});

test('an enrolment that was emptied early pays nothing out a second time', async (t) => {
  const { bank, idOf, balance, move, practice } = await start(t);
  const fromAccountId = idOf('bonusInterest');

  assert.equal(await move({ fromAccountId, amount: balance('bonusInterest').toNumber() }), undefined);
  // Long enough for the enrolment to end. It completes as usual, but the emptied account must stay
  // at 0.
  await practice.advanceClock({ days: 25 });
  assert.equal(balanceOf(bank, fromAccountId, 'HKD').toFixed(), '0');
  assert.equal(bank.state.enrolments.find(({ accountId }) => accountId === fromAccountId)?.status, 'COMPLETED');
});

test('dollars that were bought to invest can go on to a main account that has never held any', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id: customerId } = CAST.ben;
  const main = mainAccountOf(bank, customerId).id;
  const cash = openAccount(bank, customerId, ['HKD', 'USD'], { kind: 'investmentCash' }).id;
  // 780 HKD at 7.8 buys exactly 100 USD, the whole of which then goes on to the main account.
  const exchange = { sellCurrency: 'HKD', sellAmount: 780, buyCurrency: 'USD', buyAmount: 100, rate: '7.8' } as const;
  const deal = { ...exchange, customerId, fromAccountId: main, toAccountId: cash };
  makeDeal(bank, deal, { conversionTransactionType: 'MARKET_ORDER' });

  const input = { requestId: 'back', fromAccountId: cash, toAccountId: main, amount: 100, currency: 'USD' };
  await as('ben').read(MOVE, { input });
  assert.equal(balanceOf(bank, main, 'USD').toNumber(), 100);
});
