import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { getNamedType, isLeafType } from 'graphql';
import { mainAccountOf } from '../accounts/accounts.ts';
import { addBillRule } from '../bills/billRules.ts';
import { savedBillsOf } from '../bills/savedBills.ts';
import { setPin } from '../cards/activation.ts';
import { issueCard, lockCards, mainCardOf } from '../cards/cards.ts';
import { checkCardholder } from '../cards/supplementary/cardholders.ts';
import { requestProvisioning } from '../cards/walletDevices.ts';
import { ownCreditAccount } from '../credit/creditAccounts.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { stageUpdate } from '../customer/profileEdits.ts';
import { domains } from '../domains.ts';
import type { Bank } from '../frame/bank.ts';
import { buildBankSchema } from '../frame/schema.ts';
import { addDays, DAY } from '../frame/time.ts';
import { seedLoan } from '../loans/accounts/seedLoan.ts';
import { draftOf } from '../loans/consolidation/drafts.ts';
import { makeOffer } from '../loans/consolidation/offers.ts';
import { priceLoan } from '../loans/pricing/priceLoan.ts';
import type { LoanKind } from '../loans/pricing/tariffs.ts';
import { eligiblePurchasesOf, pricePurchases } from '../loans/splits/purchases.ts';
import { blockCards, initOffboarding, saveReasons } from '../offboarding/offboardings.ts';
import { authorise, requestConsent } from '../openbanking/accountConsents.ts';
import { setLimits } from '../payments/limits/limits.ts';
import { setLimitLock } from '../payments/limits/restrictions.ts';
import { OWN_BANK_CODE } from '../payments/payees/banks.ts';
import type { Identifier } from '../payments/payees/identifiers.ts';
import { payeesOf, setPayeeLock } from '../payments/payees/payees.ts';
import { recipientsOf } from '../remit/recipients/recipients.ts';
import { setUpSelfie } from '../testing/setUpSelfie.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { addUnits } from '../trading/holdings/holdings.ts';
import { transferableOf } from '../trading/transferOut/transfers.ts';
import { CHECKS, type Order } from './checks.ts';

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

const priced = (kind: LoanKind, amount = 9000, tenor = 12) => ({
  amount,
  tenor,
  pricing: priceLoan(kind, amount, tenor),
});
const agreed = () => ({
  requestId: randomUUID(),
  loanName: 'Mine',
  keyFactStatementConsent: true,
  termsAndConditionsConsent: true,
});
const toStranger = { merchantNo: '9113', billAccount: '55501234' };
const hisCard = ['Coral Bank Card', '55501234'];

/** Up to the step that locks the cards. */
function beginToLeave(bank: Bank, leaving: string) {
  const customer = bank.state.customers[leaving] ?? assert.fail();
  const { id: offboardingId } = initOffboarding(customer);
  saveReasons(customer, { offboardingId, reason: { customReason: 'Moving' } });
  blockCards(bank, customer, offboardingId);
  return offboardingId;
}

/** Ada pays Grace there later, and it is Ben’s by now. */
function payFormerHolder(bank: Bank, identifier: Identifier) {
  const [instruction = assert.fail()] = bank.state.paymentInstructions;
  const recipient = { ...instruction.order.recipient, customerId: CAST.grace.id };
  instruction.order = { ...instruction.order, identifier, recipient };
}

/** One for each order that passes a step-up, or that the customer is told of. */
const EXAMPLES: Record<string, Example> = {
  activateCardV2: {
    args({ bank }) {
      const card = issueCard(bank, bank.state.customers[customerId] ?? assert.fail());
      setPin(card, '285739');
      return { input: { cardId: card.id, activationCode: card.secrets.activationCode } };
    },
  },
  addBillPayee: {
    // It can’t end its quotation marks, and go on as if the bank said it.
    args: () => ({ input: { ...toStranger, nickname: 'My” card' } }),
    names: ['“My card”', 'and register', ...hisCard],
  },
  acceptPersonalLoanOffer: {
    by: 'emily',
    args({ bank }) {
      const draft = draftOf(bank, CAST.emily.id) ?? assert.fail();
      makeOffer(bank, Object.assign(draft, { status: 'IN_PROGRESS', principal: '40000' }));
      return { offerId: draft.offer?.id };
    },
    names: ['40,000.00 HKD'],
  },
  answerPortfolioReview: {
    by: 'emily',
    args({ bank }) {
      const { portfolioReview } = ownCreditAccount(bank, CAST.emily.id);
      return { input: { requestId: randomUUID(), reviewId: portfolioReview?.id, creditLimit: 90_000 } };
    },
    names: ['90,000.00 HKD'],
  },
  answerSharedAccountApproval: {
    args({ bank }) {
      const account = bank.state.sharedAccounts.find(({ name }) => name === 'Family') ?? assert.fail();
      const newcomer = account.stakeholders.find(({ status }) => status === 'ONBOARDED');
      return { input: { sharedAccountId: account.id, targetStakeholderId: newcomer?.id, accept: true } };
    },
    names: ['Ben Wong', 'Family'],
  },
  answerSharedAccountInvitation: {
    args({ bank }) {
      const trip = bank.state.sharedAccounts.find(({ name }) => name === 'Trip');
      Object.assign(trip ?? assert.fail(), { name: 'Landlord' });
      return { input: { sharedAccountId: trip?.id, accept: true } };
    },
    names: ['Landlord'],
  },
  openSharedAccount: {
    args() {
      const invitees = [{ phoneNumber: { countryCode: '+852', number: '55500102' } }];
      return { input: { requestId: randomUUID(), name: 'Landlord', backgroundPattern: 'SharedAccount1', invitees } };
    },
    names: ['Landlord'],
  },
  leaveSharedAccount: { args: ({ bank }) => ({ sharedAccountId: bank.state.sharedAccounts[0]?.id }) },
  answerWalletVerification: {
    args({ bank }) {
      requestProvisioning(bank, customerId, 'Watch');
      return { input: { deviceId: mainCardOf(bank, customerId)?.walletDevices.at(-1)?.id, isApproved: true } };
    },
  },
  applyForCredit: {
    by: 'ben',
    args: () => ({
      input: { requestId: randomUUID(), monthlyIncome: 30_000, hasAcceptedTerms: true, hasAllowedCreditCheck: true },
    }),
    names: ['60,000.00 HKD'],
  },
  applyForLimitIncrease: {
    args: () => ({ input: { requestId: randomUUID(), hasAllowedCreditCheck: true } }),
    names: ['HKD'],
  },
  cancelInsurancePolicy: {
    args: () => ({
      input: {
        policyId: 'PA-2204-8831',
        requestId: randomUUID(),
        reviewedRefund: false,
        questionnaireAnswerId: 'OTHER',
      },
    }),
  },
  cancelOffboarding: { args: ({ bank }) => ({ offboardingId: beginToLeave(bank, customerId) }) },
  closeCreditAccount: { by: 'emily', args: () => ({ input: { requestId: randomUUID() } }) },
  commitCustomerStagingProfile: {
    args({ bank }) {
      const session = { customerId, loginId: 'login' };
      const staged = stageUpdate({ bank, session, requestId: null, origin: '' }, { email: 'ada@example.org' });
      return { input: { stagingProfileId: staged.id } };
    },
    names: ['ada@example.org'],
  },
  confirmPersonalDetails: {
    async args({ bank, practice }) {
      await practice.scenario('ada', 'dormant-with-phone');
      const [confirmation] = bank.state.customers[customerId]?.personalDetailsConfirmations ?? [];
      return { input: { personalDetailsConfirmationId: confirmation?.id } };
    },
  },
  createInternationalRecipient: {
    async args({ as, bank }) {
      const QUOTE = 'mutation ($input: RemitQuoteInput!) { requestRemitQuote(input: $input) { quoteId } }';
      const terms = { sourceCurrency: 'HKD', targetCurrency: 'GBP', sourceAmount: 500 };
      const { quoteId } = (await as('ada').read(QUOTE, { input: terms })).requestRemitQuote;
      const [known = assert.fail()] = recipientsOf(bank, customerId);
      const changed = { ...known.details, accountNumber: '31927777' };
      const details = Object.entries(changed).map(([key, value]) => ({ key, value }));
      return { input: { quoteId, currency: 'GBP', recipientId: known.id, nickname: 'Landlord', details } };
    },
    names: ['31927777', 'Landlord'],
  },
  createPayee: {
    args: () => ({ input: { currency: 'HKD', register: true, name: 'Mother', identifier: identifier('123456789') } }),
    names: ['Mother', '123456789'],
  },
  createPersonalLoanApplication: {
    by: 'carmen',
    args: () => ({
      input: {
        terms: { loanType: 'INSTALMENT_LOAN', principalAmount: 9000, tenor: 12, tncConsent: true },
        instalmentLoan: {
          loanPurpose: 'STUDIES',
          monthlySecuredDebt: 0,
          monthlyUnsecuredDebt: 0,
          totalUnsecuredDebt: 0,
        },
        pricing: priced('INSTALMENT_LOAN').pricing,
      },
    }),
    names: ['9,000.00 HKD'],
  },
  createZephyrMembership: {
    by: 'ben',
    args: () => ({ input: { membershipNumber: '1700550200', familyName: 'Wong', givenName: 'Ben' } }),
  },
  creditAccountLimitIncreaseRequest: {
    by: 'emily',
    args({ bank }) {
      const { id: accountId } = ownCreditAccount(bank, CAST.emily.id);
      return { input: { requestId: randomUUID(), accountId, creditLimit: 80_000 } };
    },
    names: ['80,000.00 HKD'],
  },
  deleteInternationalRecipient: {
    args: ({ bank }) => ({ recipientId: recipientsOf(bank, customerId)[0]?.id }),
    names: ['Oliver Chan', 'scheduled transfers'],
  },
  deleteInvestmentAccount: { by: 'frankie', args: () => ({}) },
  deletePayee: { args: ({ bank }) => ({ payeeId: payeesOf(bank, customerId)[0]?.id }) },
  executeCrossBorderPayment: {
    args({ bank }) {
      const payee = { account: { bankCode: 'CN01', accountNumber: '6210045518200666', accountHolderName: 'Li Wei' } };
      return { input: { ...fromMain(bank), requestId: randomUUID(), payee, amount: 50, currency: 'CNY' } };
    },
    names: ['50.00 CNY'],
  },
  executeFpsPayment: toSuspect,
  executeRtgsPayment: toSuspect,
  inviteCardholder: {
    args({ bank }) {
      const phoneNumber = { countryCode: '+852', number: '55500104' };
      const { payeeKey } = checkCardholder(bank, customerId, phoneNumber);
      return { input: { name: 'Dan', phoneNumber, payeeKey, spendingLimit: 5000, acceptsTerms: true } };
    },
    names: ['“Dan” (HO D*****)', '5,000.00 HKD a month'],
  },
  linkBank: { args: () => ({ identifier: identifier('730215599') }) },
  makeBillPayment: {
    args: ({ bank }) => ({ input: { ...fromMain(bank), ...toStranger, requestId: randomUUID(), amount: 70_000 } }),
    names: ['70,000.00 HKD', ...hisCard],
  },
  makePayment: toSuspect,
  permitAccounts: {
    args({ bank }) {
      const consent = requestConsent(bank, 'loan-compass', ['ReadAccountBalance'], 1);
      authorise(bank, customerId, consent);
      return {
        input: {
          consentId: consent.consentId,
          permittedDepositMainAccountId: mainAccountOf(bank, customerId).id,
          permittedDepositSubAccountIds: [],
        },
      };
    },
  },
  prepareBankPayment: {
    args({ bank }) {
      const main = mainAccountOf(bank, CAST.ben.id);
      const bankAccount = { bankCode: OWN_BANK_CODE, accountNumber: main.kind === 'main' ? main.accountNumber : '' };
      payFormerHolder(bank, { account: bankAccount });
      return { input: { bankAccount, acceptsNewHolder: true } };
    },
  },
  preparePayment: {
    args({ bank }) {
      const identifier = { phoneNumber: { countryCode: '+852', number: '55500102' } };
      payFormerHolder(bank, identifier);
      return { input: { identifier, acceptsNewHolder: true } };
    },
  },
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
  submitApplicationForSplitPurchaseLoan: {
    args({ bank }) {
      const { fromAccountId } = fromMain(bank);
      const purchases = eligiblePurchasesOf(bank, customerId).filter((one) => one.fromAccountId === fromAccountId);
      const { requestId: _, ...terms } = agreed();
      const transactionIds = purchases.map(({ id }) => id);
      return { input: { ...terms, transactionIds, tenor: 6, pricing: pricePurchases(purchases, 6) } };
    },
    names: ['loan of', 'HKD'],
  },
  submitBalanceTransferApplication: {
    by: 'carmen',
    args: () => ({ input: { ...agreed(), ...priced('BALANCE_TRANSFER'), ...toStranger } }),
    names: ['loan of 9,000.00 HKD', ...hisCard],
  },
  submitCashLoanApplication: {
    by: 'grace',
    args: () => ({ input: { ...agreed(), ...priced('CASH'), loanPurpose: 'STUDIES' } }),
    names: ['9,000.00 HKD'],
  },
  submitOffboarding: {
    by: 'frankie',
    args: ({ bank }) => ({ offboardingId: beginToLeave(bank, CAST.frankie.id), reviewedCashback: 50 }),
  },
  submitPaymentHolidaysApplication: {
    by: 'carmen',
    args: () => ({ input: { ...agreed(), ...priced('PAYMENT_HOLIDAYS', 9000, 6), ...toStranger } }),
    names: ['loan of 9,000.00 HKD', ...hisCard],
  },
  submitStockTransferOut: {
    by: 'frankie',
    args({ bank }) {
      addUnits(bank, CAST.frankie.id, '00016.HK', 500, 90_000);
      const contact = { contactPersonName: '', contactPersonPhone: '', contactPersonEmail: '' };
      const brokerDetails = { brokerId: 'hk-2', accountName: 'Frankie Ng', accountNumber: '778-1', ...contact };
      return { input: { exchangeCountryCode: 'HK', stocks: [{ ric: '00016.HK', quantity: 500 }], brokerDetails } };
    },
    names: ['500 ', 'Dragonfly Brokerage, “778-1”'],
  },
  submitTopUpLoanApplication: {
    by: 'grace',
    args({ bank }) {
      const old = { customerId: CAST.grace.id, kind: 'CASH', name: 'Old', principal: '6000', tenor: 24 } as const;
      seedLoan(bank, old, 8);
      return { input: { ...agreed(), ...priced('TOP_UP', 12_000), loanPurpose: 'STUDIES' } };
    },
    names: ['12,000.00 HKD'],
  },
  unblockCard: {
    args({ bank }) {
      lockCards(bank, customerId);
      return { cardId: 'card-ada' };
    },
  },
  unlockSameNameLimit: { by: 'henry', args: () => ({}), names: ['50,000.00 HKD'] },
  updateBillPaymentInstruction: {
    args({ bank }) {
      const schedule = { startDate: addDays(bank.clock.today(), 9) };
      const order = { ...toStranger, ...fromMain(bank), customerId, amount: '10', currency: 'HKD' } as const;
      const { id } = addBillRule(bank, order, schedule);
      return { input: { paymentInstructionId: id, amount: 70_000, schedule } };
    },
    names: ['70,000.00 HKD', ...hisCard],
  },
  updateBillPayee: {
    args: ({ bank }) => ({ billPayeeId: savedBillsOf(bank, customerId)[1]?.id, nickname: 'Electricity' }),
    names: ['Beacon Broadband, 80553176', 'Electricity'],
  },
  updateCnpNotificationPreference: {
    args: () => ({
      input: { authenticated: 'ABOVE_THRESHOLD', notAuthenticated: 'ABOVE_THRESHOLD', thresholdAmount: 5000 },
    }),
  },
  updateCustomerMetadataPreferences: { args: () => ({ input: { preferences: { pushEnabled: false } } }) },
  updateFraudCaseStatus: {
    async args({ bank, practice }) {
      await practice.scenario('ada', 'fraud-alert-severe');
      const { caseId, transactionId } = bank.state.fraudCases.at(-1) ?? assert.fail();
      return { input: { caseId, transactionId, isFraud: false, callNow: false } };
    },
  },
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
  updateZephyrMembership: {
    args: () => ({ input: { membershipNumber: '1700550200', familyName: 'Chan', givenName: 'Ada' } }),
    names: ['membership ending 0200'],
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

/** Only money comes in by it. A notice of anything else could be deleted on the phone from which it was ordered. */
const NOTICE_WILL_DO = 'registerFpsProxy';

/** With both locks on: it borrows, changes what no lock is for, or pays within the limit for non-registered payees. */
const SMS_WILL_DO: readonly string[] = [
  'acceptPersonalLoanOffer',
  'answerPortfolioReview',
  'applyForCredit',
  'applyForLimitIncrease',
  'commitCustomerStagingProfile',
  'createPersonalLoanApplication',
  'creditAccountLimitIncreaseRequest',
  'submitApplicationForSplitPurchaseLoan',
  'submitBalanceTransferApplication',
  'submitCashLoanApplication',
  'submitPaymentHolidaysApplication',
  'submitTopUpLoanApplication',
  'updateSecurePin',
  'updateSecurePinV2',
  'updateZephyrMembership',
] satisfies Order[];

for (const [order, { by = 'ada', args, names }] of Object.entries(EXAMPLES)) {
  const isAsked = Object.entries(CHECKS).some(([name, { asks }]) => name === order && asks === 'stepUp');
  test(`${order} ${isAsked ? 'asks for a step-up' : 'is told of'}, with ${names?.join(', ') ?? 'no name'}`, async (t) => {
    const world = await startTestBank(t);
    const { bank } = world;
    const variables = await args(world);
    const toldOf = () => {
      const { notifications, inbox } = bank.state;
      const outside = inbox.filter(({ channel }) => channel === 'sms' || channel === 'email');
      const messages = order === NOTICE_WILL_DO ? notifications : outside;
      return messages.filter((message) => message.customerId === CAST[by].id);
    };
    const before = toldOf().length;
    const { error } = await world.as(by).send(operationOf(order), variables);

    assert.equal(error?.errorCode, isAsked ? 'STEP_UP_REQUIRED' : undefined, error?.message);
    const texts = isAsked
      ? [error.additionalData.summary.en]
      : toldOf()
          .slice(before)
          .map((told) => JSON.stringify(told));
    assert.ok(texts.length > 0);
    for (const name of names ?? []) for (const text of texts) assert.ok(text.includes(name), text);
    if (!isAsked) return;

    setUpSelfie(bank, CAST[by].id);
    setPayeeLock(bank, CAST[by].id, true);
    setLimitLock(bank, CAST[by].id, true);
    const locked = await world.as(by).send(operationOf(order), variables);
    assert.ok(locked.error, 'a lock lets nothing pass');
    const factors = locked.error.additionalData?.allowedAuthFactors ?? [];
    assert.equal(
      factors.includes('SmsOtp'),
      SMS_WILL_DO.includes(order),
      'whoever has taken the phone reads SMS codes',
    );
  });
}

test('the loan that was asked for with the account needs no step-up for 30 days, but is told of', async (t) => {
  const world = await startTestBank(t);
  const order = 'submitCashLoanApplication';
  const takeUpAfter = async (days: number) => {
    await world.practice.scenario('grace', 'loan-signup-pending');
    world.bank.clock.advance(days * DAY);
    const { error } = await world.as('grace').send(operationOf(order), await EXAMPLES[order]?.args(world));
    return error?.errorCode;
  };
  assert.equal(await takeUpAfter(31), 'STEP_UP_REQUIRED');
  assert.equal(await takeUpAfter(29), undefined);
  const told = world.bank.state.inbox.filter(({ text }) => text.includes('Take out a loan of 9,000.00 HKD'));
  assert.ok(told.some(({ channel }) => channel === 'email'));
});

test('with both locks on, nobody new is paid, and nothing of value goes to another name', async (t) => {
  const world = await startTestBank(t);
  const { bank, as } = world;
  setPayeeLock(bank, customerId, true);
  setLimitLock(bank, customerId, true);
  setLimits(bank, customerId, { nonRegisteredPayee: '0' });
  const [{ instrument } = assert.fail()] = transferableOf(bank, customerId, 'HK');
  const contact = { contactPersonName: '', contactPersonPhone: '', contactPersonEmail: '' };
  const brokerDetails = { brokerId: 'hk-2', accountName: 'Mallory Smith', accountNumber: '778-1', ...contact };
  const stocks = [{ ric: instrument.ric, quantity: instrument.lotSize }];

  const toNewAccount = { identifier: identifier('445566771'), currency: 'HKD', amount: 70, reviewedFee: 0 };
  const toOthers = { toAccountId: bank.state.sharedAccounts[0]?.id, currency: 'HKD', amount: 70 };
  const sent = { ...fromMain(bank), requestId: randomUUID() };
  for (const [order, variables, refusal] of [
    ['makePayment', { input: { ...sent, ...toNewAccount } }, 'ERR_PAY_103'],
    ['transferBetweenOwnAccounts', { input: { ...sent, ...toOthers } }, 'ERR_PAY_103'],
    ['makeBillPayment', await EXAMPLES.makeBillPayment?.args(world), 'ERR_PAY_604'],
    ['inviteCardholder', await EXAMPLES.inviteCardholder?.args(world), 'ERR_PAY_604'],
    ['answerSharedAccountApproval', await EXAMPLES.answerSharedAccountApproval?.args(world), 'ERR_PAY_604'],
    ['submitStockTransferOut', { input: { exchangeCountryCode: 'HK', stocks, brokerDetails } }, 'ERR_INVEST_STO_004'],
  ] as const) {
    assert.equal(await as('ada').refusalOf(operationOf(order), variables), refusal, order);
  }
  const early =
    'query ($phoneNumber: PhoneNumberInput!) { cardholderEligibility(phoneNumber: $phoneNumber) { eligibility } }';
  const phoneNumber = { countryCode: '+852', number: '55500102' };
  assert.equal(await as('ada').errorCode(early, { phoneNumber }), 'ERR_PAY_604');
});
