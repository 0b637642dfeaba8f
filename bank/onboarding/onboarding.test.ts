/*
 * Tests sign-up from the first answer to the opened account, mostly through the GraphQL API and
 * partly by changing the bank's state directly. startApplicant gives a fresh bank with one
 * applicant whose phone is bound; completeApplication builds on it, fills in what a submission
 * needs and returns submit. The bank acts by itself as its clock moves, so the tests that look at
 * accounts, cards and credit submit first and then advance the clock.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { findMainAccount, mainAccountOf } from '../accounts/accounts.ts';
import { balanceOf } from '../activities/ledger.ts';
import { mainCardOf } from '../cards/cards.ts';
import { DOCUMENTS } from '../content/published/documents.ts';
import { findCreditAccount } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import { takeContacts } from '../customer/contacts.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import { credentialsOf } from '../identity/credentials.ts';
import { issueTokens } from '../identity/tokens.ts';
import { endRelationship } from '../offboarding/offboardings.ts';
import { addPayee, isRegisteredPayee } from '../payments/payees/payees.ts';
import { answerAllQuestions, reopenApplication } from '../testing/sampleAnswers.ts';
import { scanCard } from '../testing/scanCard.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { askForIdvRetry, decideApplication, pendingRetryOf } from './decisions.ts';
import { selectReferralReward, takeInvitationCode } from './invitations.ts';
import { createApplicant } from './newApplicant.ts';

type Api = ReturnType<TestBank['as']>;

/**
 * The alias gives the result the same place, data.answer, whichever mutation is called.
 */
const call = (api: Api, name: string, input: string, fields = 'id') =>
  api.send(`mutation { answer: ${name}(input: { ${input} }) { ${fields} } }`);
/**
 * Gives undefined for a request that succeeds, so comparing with undefined asserts success.
 */
const codeOf = async (...request: Parameters<typeof call>) => (await call(...request)).error?.errorCode;

async function startApplicant(t: TestContext) {
  const world = await startTestBank(t);
  const customer = createApplicant(world.bank, 'DEFAULT', 'HKID');
  // The bound device also keeps the applicant out of makeRoom's count of those who have not begun.
  credentialsOf(world.bank, customer.id).device = { id: 'phone', keys: {} };
  // Issues a new token at each call, for tests that go on after a change of passcode or a jump of
  // the clock.
  const login = () =>
    world.withToken(
      issueTokens(world.bank, { customerId: customer.id, level: 'acr0', deviceId: 'phone' }).access_token,
    );
  return { ...world, customer, login, api: login() };
}

/**
 * The newest message is first in the inbox, so the code read here belongs to the number just sent.
 * The result is undefined if the number was verified, otherwise the error code.
 */
async function verifyNumber({ bank }: TestBank, api: Api, number: string) {
  await call(api, 'setOnboardingPhoneNumber', `countryCode: "+852", number: "${number}"`);
  return codeOf(api, 'verifyOnboardingPhoneNumberOtp', `verificationCode: "${bank.state.inbox[0]?.code}"`);
}

/**
 * Leaves the application ready but not submitted, so that a test can still spoil or change one
 * part of it. The number is a parameter because its ending steers what the bank decides.
 */
async function completeApplication(t: TestContext, number: string) {
  const world = await startApplicant(t);
  const { api, bank, customer } = world;
  const { TermsAndConditionsKivCredit: terms, PrivacyPolicy: privacy, CreditApplication: creditTerms } = DOCUMENTS;
  await call(
    api,
    'setOnboardingAcceptedTermsAndPrivacyVersion',
    `tncVersion: "${terms.version}", privacyVersion: "${privacy.version}"`,
  );
  await call(api, 'setOnboardingAccountType', 'accountWithCredit: true');
  await call(api, 'setOnboardingContact', 'nickname: "Yan·艾", email: "yan@example.com"');
  await verifyNumber(world, api, number);
  credentialsOf(bank, customer.id).passcodeHash = 'set';
  await scanCard(api, customer.id);
  answerAllQuestions(bank, customer);
  const review = async () => (await api.read('{ customer { answersVersion } }')).customer.answersVersion;
  // Reads the current answersVersion just before submitting, unless a test passes an older one to
  // play a customer who reviewed other answers.
  const submit = async (requestId: string, more = `creditTermsVersion: "${creditTerms.version}"`, reviewed?: string) =>
    codeOf(
      api,
      'submitOnboarding',
      `requestId: "${requestId}", reviewedVersion: "${reviewed ?? (await review())}", answers: [], ${more}`,
    );
  return { ...world, review, submit };
}

test('however many applications strangers begin, few are kept, and those that have got further go on', async (t) => {
  const { bank, customer, api } = await startApplicant(t);
  const before = Object.keys(bank.state.customers).length;
  // From the 501st on, each new applicant pushes out the oldest who has not begun: 600 are created
  // and 500 remain. The applicant with the phone is older than all of them and stays, being
  // counted in before.
  for (let count = 0; count < 600; count += 1) createApplicant(bank, 'DEFAULT', 'HKID');
  assert.equal(Object.keys(bank.state.customers).length, before + 500);
  assert.equal((await api.read('{ customer { id } }')).customer.id, customer.id);
});

test('a code vouches only for the number that it was sent to', async (t) => {
  const world = await startApplicant(t);
  const { api, bank, customer } = world;
  await call(api, 'setOnboardingPhoneNumber', 'countryCode: "+852", number: "61234500"');
  const firstCode = bank.state.inbox[0]?.code;
  // Asking for a second number makes the code sent to the first worthless, although that code was
  // never used.
  await call(api, 'setOnboardingPhoneNumber', 'countryCode: "+852", number: "61234599"');
  assert.equal(await codeOf(api, 'verifyOnboardingPhoneNumberOtp', `verificationCode: "${firstCode}"`), 'ERR_VER_101');
  assert.equal(customer.phoneNumber, null);
});

test('a customer’s former number is taken over by an applicant who has proved it and says that it is theirs', async (t) => {
  const { api, bank, customer, submit, ...world } = await completeApplication(t, '61234500');
  const frankie = bank.state.customers[CAST.frankie.id] ?? assert.fail();
  const claim = 'mutation { claimOnboardingPhoneNumber { id } }';
  assert.equal(await api.errorCode(claim), 'ERR_ONB_102', 'nothing is proved yet');

  // The code is right, but the number is still Frankie's, so the answer is a question to the
  // applicant instead of a success.
  assert.equal(await verifyNumber({ ...world, bank }, api, '55500106'), 'ERR_ONB_109');
  // The same code works a second time here, so an applicant who missed the first answer gets the
  // question again and not a complaint about the code.
  const again = `verificationCode: "${bank.state.inbox[0]?.code}"`;
  assert.equal(await codeOf(api, 'verifyOnboardingPhoneNumberOtp', again), 'ERR_ONB_109', 'after a lost question');
  assert.equal(customer.phoneNumber?.number, '61234500');
  await api.read(claim);
  assert.equal(frankie.phoneNumberInvalid, false, 'an application alone takes nothing away');
  // A number that is asked for but not verified does not displace the claimed one, as the last
  // assertion shows.
  await call(api, 'setOnboardingPhoneNumber', 'countryCode: "+852", number: "61234599"');
  assert.equal(await submit('a'), undefined);
  // The former holder loses the number at submission, not at the claim.
  assert.equal(frankie.phoneNumberInvalid, true);
  assert.equal(customer.phoneNumber?.number, '55500106');
});

test('a claimed number is lost again to whoever proves it before the application is submitted', async (t) => {
  const { api, bank, submit, ...world } = await completeApplication(t, '61234500');
  const { [CAST.frankie.id]: frankie, [CAST.ben.id]: ben } = bank.state.customers;
  assert.ok(frankie?.phoneNumber && ben);
  await verifyNumber({ ...world, bank }, api, frankie.phoneNumber.number);
  await api.read('mutation { claimOnboardingPhoneNumber { id } }');
  // Ben gets the number between the claim and the submission. The claim gives no lasting hold on
  // it, so the submission fails and Ben's number stays valid.
  takeContacts(bank, ben, { phoneNumber: frankie.phoneNumber });
  assert.equal(await submit('a'), 'ERR_ONB_104');
  assert.equal(ben.phoneNumberInvalid, false);
});

test('whoever mistypes the code gets another at once, and a repeated request sends none', async (t) => {
  const { api, bank } = await startApplicant(t);
  const ask = () => call(api, 'setOnboardingPhoneNumber', 'countryCode: "+852", number: "61234500"');
  await ask();
  // The second request for the same number finds a code that is still good, and the inbox keeps
  // its one message.
  await ask();
  assert.equal(bank.state.inbox.length, 1);
  // A wrong attempt uses up the code, so the next request has to send a new one.
  await call(api, 'verifyOnboardingPhoneNumberOtp', 'verificationCode: "wrong"');
  await ask();
  assert.equal(bank.state.inbox.length, 2);
});

test('sign-up floods neither many phones nor one with codes', async (t) => {
  const { api, bank, withToken } = await startApplicant(t);
  const send = (by: Api, number: number) =>
    codeOf(by, 'setOnboardingPhoneNumber', `countryCode: "+852", number: "${number}"`);
  // One after the other, so that it is the last one that is refused.
  const codes = [];
  // One applicant tries the numbers 61234500 to 61234510. Ten codes go out and the eleventh
  // request is refused.
  for (let index = 0; index < 11; index += 1) codes.push(await send(api, 61_234_500 + index));
  assert.deepEqual(codes.filter(Boolean), ['ERR_IAM_117_005']);

  // Ten other applicants now share one number. It already received a code in the loop above, so
  // their requests are its second to eleventh, and one of them is refused.
  const others = [...Array(10).keys()].map(() => {
    const { id } = createApplicant(bank, 'DEFAULT', 'HKID');
    return withToken(issueTokens(bank, { customerId: id, level: 'acr0', deviceId: id }).access_token);
  });
  // These may run together, since it does not matter which of them is refused.
  const toOne = await Promise.all(others.map((other) => send(other, 61_234_500)));
  assert.deepEqual(toOne.filter(Boolean), ['ERR_IAM_117_005']);
});

test('the phone alone sets a first passcode, but replaces none', async (t) => {
  const { api, bank, customer, login } = await startApplicant(t);
  const create = 'mutation { createPasscodeRegistration { fidoRegistrationChallengeId } }';
  assert.equal(await api.errorCode(create), undefined);
  credentialsOf(bank, customer.id).passcodeHash = 'set';
  // Uses a fresh token, so the refusal comes from the passcode that now exists and not from an old
  // login.
  assert.equal(await login().errorCode(create), 'FORBIDDEN');
});

test('an application is refused until it is whole, is taken once, and is closed after that', async (t) => {
  const { api, bank, review, submit } = await completeApplication(t, '61234500');
  // Terms that were not accepted and terms in an outdated version give different codes.
  assert.equal(await submit('without terms', ''), 'ERR_ONB_105');
  assert.equal(await submit('old terms', 'creditTermsVersion: "0.9"'), 'ERR_ONB_107');
  // Empties the array in place and keeps the removed checks, which go back afterwards so that the
  // remaining steps start from a whole application.
  const checks = bank.state.identityChecks.splice(0);
  assert.equal(await submit('unchecked'), 'ERR_ONB_105');
  bank.state.identityChecks.push(...checks);
  // Taken before the source of funds changes, so this version is out of date by the time it is
  // submitted.
  const reviewed = await review();
  await call(api, 'setOnboardingSourceOfFund', 'sources: [SALARY]');
  assert.equal(await submit('changed in another window', undefined, reviewed), 'ANSWERS_CHANGED');

  // The calls run in order. Sending 'a' twice counts as one request repeated and succeeds both
  // times, while 'b' is a new request for an application that is already closed.
  assert.deepEqual([await submit('a'), await submit('a'), await submit('b')], [undefined, undefined, 'ERR_ONB_103']);
  assert.equal(await codeOf(api, 'setOnboardingContact', 'nickname: "X", email: "x@example.com"'), 'ERR_ONB_103');
});

test('a card that is read again on another day, as on a new phone, says the same', async (t) => {
  const { api, customer, practice, login } = await startApplicant(t);
  await scanCard(api, customer.id);
  const { idCardNumber, dateOfBirth } = customer;
  // Moves the clock between the two scans: what a sample says must not depend on the day it is
  // read. The applicant has not submitted yet, so judge writes the card's details the second time
  // too.
  await practice.advanceClock({ days: 40 });
  await scanCard(login(), customer.id);
  assert.deepEqual([customer.idCardNumber, customer.dateOfBirth], [idCardNumber, dateOfBirth]);
});

test('another card, read on a new phone, brings another tax number', async (t) => {
  const { api, customer, login } = await startApplicant(t);
  await scanCard(api, customer.id);
  const abroad = { country: 'US', taxId: '987654321' };
  // The first record repeats the card's number and has to follow it to the new card; the foreign
  // one must survive unchanged.
  customer.taxInfo = [{ country: 'HK', taxId: customer.idCardNumber }, abroad];
  const former = customer.idCardNumber;
  await scanCard(login(), customer.id, 'longName');
  assert.notEqual(customer.idCardNumber, former);
  assert.deepEqual(customer.taxInfo, [{ country: 'HK', taxId: customer.idCardNumber }, abroad]);
});

test('a number that somebody left behind comes without the payees who stood for them', async (t) => {
  const { bank, customer, submit } = await completeApplication(t, '61234500');
  const frankie = bank.state.customers[CAST.frankie.id];
  assert.ok(frankie?.phoneNumber);
  const identifier = { phoneNumber: frankie.phoneNumber };
  const { id: ada } = CAST.ada;
  addPayee(bank, ada, { name: 'Frankie', identifier, currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' }, true);
  endRelationship(bank, frankie);

  // Gives the applicant the number directly, without a code, because the test is about payees and
  // not about proof.
  Object.assign(customer, identifier);
  assert.equal(await submit('a'), undefined);
  // Looked at straight after the submission, with no advance of the clock: Ada's payee must be
  // gone before the new holder can be paid in place of the old one.
  assert.equal(isRegisteredPayee(bank, ada, identifier), false);
});

test('from the mainland the bank also wants the consent, the permit, the travel record and the place', async (t) => {
  const { as, bank } = await startTestBank(t);
  const henry = bank.state.customers[CAST.henry.id];
  assert.ok(henry);
  reopenApplication(bank, henry);
  answerAllQuestions(bank, henry);
  // Puts a single acceptance in place of the earlier ones and removes the travel record. Identity
  // and permit are missing because this bank has seen no check of Henry's, and the position
  // because the request sends none.
  Object.assign(bank.state.applications[henry.id] ?? {}, { accepted: { terms: 'read' }, travelRecord: undefined });

  const { error } = await call(as('henry'), 'submitOnboarding', 'requestId: "a", reviewedVersion: "", answers: []');
  assert.deepEqual(error.additionalData.missing, [
    'identity',
    'travelPermit',
    'personalDataConsent',
    'position',
    'travelRecord',
  ]);
});

test('a loan comes with the account only in its own journey, and within a first credit limit', async (t) => {
  const { api, bank, customer } = await startApplicant(t);
  const isRefused = async (amount: number) =>
    (await codeOf(api, 'setOnboardingLoan', `amount: ${amount}, tenor: 24`)) !== undefined;
  assert.equal(await isRefused(42_000), true);
  // Switches the same applicant to the loan journey. 42,000 was refused before and is accepted
  // now, while 43,000 is still too much, so the limit lies between the two.
  Object.assign(bank.state.applications[customer.id] ?? {}, { journeyType: 'LOAN' });
  assert.deepEqual([await isRefused(42_000), await isRefused(43_000)], [false, true]);
});

test('of two applications with one number, only the first is taken', async (t) => {
  const { bank, customer, submit } = await completeApplication(t, '61234500');
  const rival = createApplicant(bank, 'DEFAULT', 'HKID');
  // The rival has only been submitted, not accepted, and that is enough to reserve the number.
  Object.assign(rival, { extendedStatus: 'SUBMITTED', phoneNumber: customer.phoneNumber });
  assert.equal(await submit('a'), 'ERR_ONB_104');
});

test('credit cannot be added while the home is a lodging', async (t) => {
  const { api } = await startApplicant(t);
  const addCredit = () => codeOf(api, 'setOnboardingAccountType', 'accountWithCredit: true');
  const moveTo = (buildingId: string) =>
    codeOf(
      api,
      'setOnboardingAddress',
      `addressType: RESIDENTIAL, address: { sourceType: KIV_DATASET, countryCodeISO2: "HK", buildingId: "${buildingId}" }`,
    );
  const [flat, hall] = ['address-21', 'address-31'];

  assert.deepEqual([await moveTo(hall), await addCredit()], [undefined, 'ERR_ONB_108']);
  assert.deepEqual([await moveTo(flat), await addCredit()], [undefined, undefined]);
  // The rule holds from the other side as well: with credit chosen, moving to the hall is refused.
  assert.ok(await moveTo(hall));
});

// A limit of undefined means that no credit account exists, as with a rejected application or one
// that still waits for something.
for (const [ending, status, creditLimit] of [
  ['00', 'ACCEPTED', '50000'],
  ['06', 'REJECTED', undefined],
  ['07', 'SUBMITTED', undefined],
  ['08', 'ACCEPTED', '20000'],
  ['10', 'VERIFY', undefined],
] as const) {
  test(`a number that ends in ${ending} gets an account, a card, and credit ${status}`, async (t) => {
    const { api, bank, customer, submit } = await completeApplication(t, `612345${ending}`);
    await submit('a');
    // Ten seconds cover the eight that the decision takes; for these endings account and card
    // follow in the same step.
    bank.clock.advance(10_000);
    assert.ok(findMainAccount(bank, customer.id));
    assert.equal(bank.state.creditApplications.at(-1)?.status, status);
    assert.equal(findCreditAccount(bank, customer.id)?.creditLimit, creditLimit);
    assert.equal(await api.errorCode('{ customer { id } }'), 'UNAUTHENTICATED', 'the phone’s token opens the account');

    const card = mainCardOf(bank, customer.id);
    assert.ok(card);
    card.activatedAt = bank.clock.now().toISOString();
    bank.clock.advance(1);
    // Activating the card lifts the smaller limit: '20000' becomes '50000', and '50000' stays.
    // Where there was no credit account, the expression stays undefined and none may appear.
    assert.equal(findCreditAccount(bank, customer.id)?.creditLimit, creditLimit && '50000');
  });
}

test('the income that an applicant declares decides on their credit', async (t) => {
  const earning = (avgMonthlyIncome: string, avgMonthlyIncomeCurrency = 'HKD') => ({
    status: 'EMPLOYED',
    avgMonthlyIncome,
    avgMonthlyIncomeCurrency,
  });
  // In Hong Kong dollars 15000 a month yields a limit of 30000, twice the income, and 7999 is too
  // little. The same figure in US dollars is left for verification, as is a pension, while a
  // student gets 10000.
  for (const [occupation, status, creditLimit] of [
    [earning('7999'), 'REJECTED', undefined],
    [earning('15000'), 'ACCEPTED', '30000'],
    [earning('15000', 'USD'), 'VERIFY', undefined],
    [{ status: 'STUDENT' }, 'ACCEPTED', '10000'],
    [{ status: 'RETIRED' }, 'VERIFY', undefined],
  ] as const) {
    const { bank, customer, submit } = await completeApplication(t, '61234500');
    // Replaces the occupation that the sample answers gave. submit reads the version of the
    // answers afterwards, so the change does not count as made behind the customer's back.
    customer.occupation = occupation;
    await submit('a');
    bank.clock.advance(10_000);
    assert.equal(bank.state.creditApplications.at(-1)?.status, status);
    assert.equal(findCreditAccount(bank, customer.id)?.creditLimit, creditLimit);
  }
});

test('a new customer can be paid by their phone number', async (t) => {
  const { as, bank, customer, submit } = await completeApplication(t, '61234500');
  await submit('a');
  // The new customer's account has to exist before Ada looks up the number.
  bank.clock.advance(10_000);

  const identifier = 'identifier: { phoneNumber: { countryCode: "+852", number: "61234500" } }';
  // The payment has to name the lookup that found the payee, so the id is kept for the order.
  const { proxyLookupId } = (await call(as('ada'), 'preparePayment', identifier, 'proxyLookupId')).data.answer;
  const order = `requestId: "r", fromAccountId: "${mainAccountOf(bank, CAST.ada.id).id}", proxyLookupId: "${proxyLookupId}"`;
  assert.equal(
    await codeOf(
      as('ada'),
      'makePayment',
      `${order}, ${identifier}, amount: 100, currency: HKD, reviewedFee: 0`,
      'state',
    ),
    undefined,
  );
  assert.equal(balanceOf(bank, mainAccountOf(bank, customer.id).id, 'HKD').toNumber(), 100);
});

test('a retake needs a check of the customer’s own that has passed, and each check serves once', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id];
  // A function and not a constant, because the second run of the scenario brings another
  // confirmation with another id.
  const confirmation = () => `personalDetailsConfirmationId: "${ada?.personalDetailsConfirmations[0]?.id}"`;
  const retake = (check: string) => codeOf(as('ada'), 'submitRetake', `${confirmation()}, ${check}`);
  const start = (id: string) => codeOf(as('ada'), 'initIdv', `customerId: "${id}"`, 'identityVerificationId');
  // Refused because no retake has been asked of Ada yet; after the scenario the refusal is for
  // naming somebody else.
  assert.equal(await start(CAST.ada.id), 'FORBIDDEN');

  await practice.scenario('ada', 'retake');
  assert.equal(await start(CAST.iris.id), 'FORBIDDEN');
  // A retake cannot be settled by merely confirming the details on file.
  assert.equal(await codeOf(as('ada'), 'confirmPersonalDetails', confirmation()), 'FORBIDDEN');
  // Iris has photos to hand in, so she can open a check of her own, but it does not count for Ada.
  assert.equal(await retake(await scanCard(as('iris'), CAST.iris.id)), 'FORBIDDEN');
  // The minor's card ends in NOT_APPLICABLE, and the retake stays open, which keeps Ada from
  // moving money.
  assert.ok(await retake(await scanCard(as('ada'), CAST.ada.id, 'minor')));
  assert.equal(mayMoveMoney(bank, CAST.ada.id), false);

  const check = await scanCard(as('ada'), CAST.ada.id);
  assert.equal(await retake(check), undefined);
  // The name is still Ada's own: after sign-up a passed check does not write the card's details
  // over the customer's.
  assert.deepEqual([mayMoveMoney(bank, CAST.ada.id), ada?.firstName], [true, 'Ada']);
  await practice.scenario('ada', 'retake');
  // The check passed and is newer than the onboarding, but the first retake has spent it.
  assert.ok(await retake(check));
});

test('nobody is asked for new photos once the bank has decided', async (t) => {
  const { bank } = await startTestBank(t);
  const iris = bank.state.customers[CAST.iris.id] ?? assert.fail();
  // Changes nothing if a request is open already; the next line makes sure that there is one
  // either way.
  askForIdvRetry(bank, iris);
  assert.ok(pendingRetryOf(bank, iris));
  decideApplication(bank, iris, 'ACTIVE');
  assert.equal(pendingRetryOf(bank, iris), undefined);
});

test('another invitation code asks for the reward anew', async (t) => {
  const { bank } = await startTestBank(t);
  const application = bank.state.applications[createApplicant(bank, 'DEFAULT', 'HKID').id] ?? assert.fail();
  takeInvitationCode(bank, application, 'FRIEND');
  // Possible because FRIEND leads to Ada as referrer. CLUB belongs to a campaign, so both the
  // referrer and the chosen reward have to go.
  selectReferralReward(bank, application, 'ZEPHYR');
  takeInvitationCode(bank, application, 'CLUB');
  assert.equal(application.referralReward, undefined);
});
