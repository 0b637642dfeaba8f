import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { getNamedType, isLeafType } from 'graphql';
import { mainAccountOf } from '../accounts/accounts.ts';
import { mainCardOf } from '../cards/cards.ts';
import { requestProvisioning } from '../cards/walletDevices.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { stageUpdate } from '../customer/profileEdits.ts';
import { domains } from '../domains.ts';
import type { Bank } from '../frame/bank.ts';
import { buildBankSchema } from '../frame/schema.ts';
import { addDays } from '../frame/time.ts';
import { setLimitLock } from '../payments/limits/restrictions.ts';
import { payeesOf, setPayeeLock } from '../payments/payees/payees.ts';
import { recipientsOf } from '../remit/recipients/recipients.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { CHECKS } from './checks.ts';

interface Example {
  by?: CastName;
  args(world: TestBank): object | Promise<object>;
  /** What the customer reads before they confirm. Left out for an order that they are only told of. */
  names?: string[];
}

const customerId = CAST.ada.id;
const fromMain = (bank: Bank) => ({ fromAccountId: mainAccountOf(bank, customerId).id });
const identifier = (accountNumber: string) => ({
  account: { bankCode: '803', accountNumber, accountHolderName: 'Lo' },
});

const toSuspect: Example = {
  args({ bank }) {
    const payment = { ...fromMain(bank), currency: 'HKD', reviewedFee: 0, amount: 70 };
    return { input: { ...payment, requestId: randomUUID(), identifier: identifier('338120666') } };
  },
  names: ['70.00 HKD'],
};

/** One for each order that passes a step-up, or that the customer is told of. */
const EXAMPLES: Record<string, Example> = {
  answerWalletVerification: {
    args({ bank }) {
      requestProvisioning(bank, customerId, 'Watch');
      return { input: { deviceId: mainCardOf(bank, customerId)?.walletDevices.at(-1)?.id, isApproved: true } };
    },
  },
  commitCustomerStagingProfile: {
    args({ bank }) {
      const session = { customerId, loginId: 'login' };
      const staged = stageUpdate({ bank, session, requestId: null, origin: '' }, { email: 'ada@example.org' });
      return { input: { stagingProfileId: staged.id } };
    },
    names: ['ada@example.org'],
  },
  createInternationalRecipient: {
    async args({ as, bank }) {
      const QUOTE = 'mutation ($input: RemitQuoteInput!) { requestRemitQuote(input: $input) { quoteId } }';
      const terms = { sourceCurrency: 'HKD', targetCurrency: 'GBP', sourceAmount: 500 };
      const { quoteId } = (await as('ada').read(QUOTE, { input: terms })).requestRemitQuote;
      const [known = assert.fail()] = recipientsOf(bank, customerId);
      const changed = { ...known.details, accountNumber: '31927777' };
      const details = Object.entries(changed).map(([key, value]) => ({ key, value }));
      return { input: { quoteId, currency: 'GBP', recipientId: known.id, details } };
    },
    names: ['31927777'],
  },
  createPayee: {
    args: () => ({ input: { currency: 'HKD', register: true, name: 'Mother', identifier: identifier('123456789') } }),
    names: ['Mother', '123456789'],
  },
  executeCrossBorderPayment: {
    args({ bank }) {
      const payee = { account: { bankCode: 'CN01', accountNumber: '6210045518200666', accountHolderName: 'Li Wei' } };
      return { input: { ...fromMain(bank), requestId: randomUUID(), payee, amount: 50, currency: 'CNY' } };
    },
    names: ['50.00 CNY'],
  },
  executeFpsPayment: toSuspect,
  executeRtgsPayment: toSuspect,
  linkBank: { args: () => ({ identifier: identifier('730215599') }) },
  makePayment: toSuspect,
  registerFpsProxy: { args: () => ({ input: { proxyType: 'HKID', isDefault: false } }) },
  releaseFromZuzuvOvuv: {
    async args({ bank, as }) {
      const LOCK = 'mutation ($input: ZuzuvOvuvTransferInput!) { openZuzuvOvuvAccount(input: $input) { status } }';
      const money = { requestId: randomUUID(), currency: 'HKD', amount: 50_000 };
      await as('ada').read(LOCK, { input: money });
      const accountId = bank.state.accounts.findLast(({ kind }) => kind === 'locked')?.id;
      return { accountId, input: { ...money, requestId: randomUUID(), amount: 800 } };
    },
    names: ['800.00 HKD'],
  },
  replaceCard: { args: () => ({ input: { cardId: 'card-ada', reasonV2: 'LOST', reviewedFee: 100 } }) },
  setCreatePayeeLock: {
    args({ bank }) {
      setPayeeLock(bank, customerId, true);
      return { isLocked: false };
    },
    names: ['new payees'],
  },
  setLimitSettingLock: {
    args({ bank }) {
      setLimitLock(bank, customerId, true);
      return { isLocked: false };
    },
    names: ['transfer limits'],
  },
  unlockSameNameLimit: { by: 'henry', args: () => ({}), names: ['50,000.00 HKD'] },
  updateInwardEdda: {
    args: ({ bank }) => ({ input: { ...fromMain(bank), id: bank.state.directDebits[1]?.id, amount: 900 } }),
    names: ['900.00 HKD'],
  },
  updatePayee: {
    args({ bank }) {
      const payeeId = payeesOf(bank, customerId)[0]?.id;
      const details = { currency: 'HKD', name: 'Rent', identifier: identifier('987654321') };
      return { input: { ...details, payeeId, register: true } };
    },
    names: ['Rent', '987654321'],
  },
  updateScheduledPayment: {
    args({ bank }) {
      const [instruction = assert.fail()] = bank.state.paymentInstructions;
      instruction.order = { ...instruction.order, recipient: { ...instruction.order.recipient, isSuspicious: true } };
      const schedule = { startDate: addDays(bank.clock.today(), 9) };
      return { input: { paymentInstructionDbId: instruction.id, amount: 90, schedule } };
    },
    names: ['90.00 HKD'],
  },
  updateSecurePin: {
    args: () => ({ cardId: 'card-ada', input: { encryptedPin: 'A', encryptedPassword: 'A', iv: 'A' } }),
    names: ['PIN'],
  },
  updateSecurePinV2: { args: () => ({ cardId: 'card-ada', encryptedPIN: 'AAAA' }), names: ['PIN'] },
  updateTransactionLimitV3: {
    args: () => ({ input: { category: 'ATM_OVERSEAS', amount: 6000 } }),
    names: ['6,000.00 HKD'],
  },
};

const orders = buildBankSchema(domains).getMutationType()?.getFields() ?? {};

function operationOf(order: string): string {
  const { args, type } = orders[order] ?? assert.fail(order);
  const declared = args.map((arg) => `$${arg.name}: ${arg.type}`).join(', ');
  const passed = args.map(({ name }) => `${name}: $${name}`).join(', ');
  const answer = isLeafType(getNamedType(type)) ? '' : '{ __typename }';
  return `mutation ${declared && `(${declared})`} { ${order}${passed && `(${passed})`} ${answer} }`;
}

test('every order says what it asks, and none is added without', () => {
  assert.deepEqual(Object.keys(CHECKS).sort(), Object.keys(orders).sort());
  const shown = Object.entries(CHECKS).filter(([, { asks, isTold }]) => isTold && asks !== 'passcode');
  assert.deepEqual(Object.keys(EXAMPLES).sort(), shown.map(([order]) => order).sort());
});

for (const [order, { by = 'ada', args, names }] of Object.entries(EXAMPLES)) {
  test(`${order} ${names ? `asks for a step-up that names ${names.join(', ')}` : 'is told of'}`, async (t) => {
    const world = await startTestBank(t);
    const { bank } = world;
    const variables = await args(world);
    const told = bank.state.notifications.length;
    const { error } = await world.as(by).send(operationOf(order), variables);

    if (names) {
      assert.equal(error?.errorCode, 'STEP_UP_REQUIRED', error?.message);
      for (const name of names)
        assert.ok(error.additionalData.summary.en.includes(name), error.additionalData.summary.en);
    } else {
      assert.equal(error, undefined);
      assert.ok(bank.state.notifications.slice(told).some((notice) => notice.customerId === CAST[by].id));
    }
  });
}
