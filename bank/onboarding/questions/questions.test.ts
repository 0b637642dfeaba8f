/*
 * Answers the onboarding questions through the API of a test bank, then checks the stored customer
 * and the list of missing answers. Each test starts a bank and reopens one cast member's
 * application, and its steps build on each other, so their order matters. Besides refusals, the
 * tests follow how one answer affects another and how a travel record moves from upload to
 * acceptance.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { CAST, type CastName } from '../../customer/cast.ts';
import { answerAllQuestions, reopenApplication } from '../../testing/sampleAnswers.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { missingAnswers } from './missingAnswers.ts';

/**
 * Maps the end of a mutation's name to its input type, since the types follow no single pattern:
 * Address and TaxInfo have Onboarding in theirs, the others do not.
 */
const INPUTS = {
  Address: 'OnboardingAddressInput',
  AccountPurpose: 'AccountPurposeInput',
  BirthplaceNationalitiesUsPerson: 'BirthplaceNationalitiesUsPersonInput',
  Occupation: 'OccupationInput',
  SourceOfFund: 'SourceOfFundInput',
  SourceOfIncome: 'SourceOfIncomeInput',
  TaxInfo: 'OnboardingTaxInfoInput',
};
type Question = keyof typeof INPUTS;

/**
 * The returned customer is the object held in the bank state, so a test sees what a mutation wrote
 * without another query and can set fields directly. Calling `missing` computes the list anew.
 */
async function startApplicant(t: TestContext, name: CastName) {
  const started = await startTestBank(t);
  const customer = started.bank.state.customers[CAST[name].id];
  assert.ok(customer);
  reopenApplication(started.bank, customer);
  const api = started.as(name);
  // Hands the error back instead of throwing it, so undefined means that the answer was accepted.
  const answer = async (question: Question, input: object) =>
    (
      await api.send(`mutation($input: ${INPUTS[question]}!) { setOnboarding${question}(input: $input) { id } }`, {
        input,
      })
    ).error;
  return { ...started, api, customer, answer, missing: () => missingAnswers(started.bank, customer) };
}

const home = (address: object, addressType = 'RESIDENTIAL') => ({
  addressType,
  address: { sourceType: 'RAW', ...address },
});
const listed = (buildingId: string) => ({ sourceType: 'KIV_DATASET', countryCodeISO2: 'HK', buildingId });
const SHENZHEN = {
  countryCodeISO2: 'CN',
  region: 'GUANGDONG',
  district: 'SHENZHEN',
  postalCode: '518057',
  unstructuredAddress: '科苑路66號',
};
const [FLAT, OFFICE, HALL] = [listed('address-21'), listed('address-25'), listed('address-31')];
const JOB = { status: 'EMPLOYED', sector: 'MEDIA', avgMonthlyIncome: 0, companyOrEmployer: 'Studio' };
const origin = (birthplace: object, nationalities = ['HK']) => ({ birthplace, nationalities, isUsCitizen: false });

test('each answer is checked again, and a refused one changes nothing', async (t) => {
  const { answer, customer } = await startApplicant(t, 'ben');
  // Has to be a deep copy: the customer is changed in place, and a plain reference would equal
  // itself whatever happened.
  const before = structuredClone(customer);
  // Among these are a region that does not fit its district, a postal code one digit short, a
  // nationality given twice and a negative income.
  const refused: [Question, object][] = [
    ['Address', home(OFFICE)],
    ['Address', home(listed('nowhere'))],
    ['Address', home({ countryCodeISO2: 'HK', unstructuredAddress: '1 Main Street', subdistrict: 'ATLANTIS' })],
    ['Address', home({ countryCodeISO2: 'GB', unstructuredAddress: 'P.O. Box 12' })],
    ['Address', home({ ...SHENZHEN, region: 'HUBEI' })],
    ['Address', home({ ...SHENZHEN, postalCode: '51805' })],
    ['BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'HK' }, ['HK', 'HK'])],
    ['BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'ZZ' })],
    ['Occupation', { ...JOB, avgMonthlyIncome: -1 }],
    ['Occupation', { ...JOB, sector: 'FINANCE' }],
    ['Occupation', { ...JOB, companyOrEmployer: '工作室' }],
    ['AccountPurpose', { savings: false, others: ' ' }],
    ['SourceOfFund', { sources: [] }],
  ];
  for (const [question, input] of refused) {
    assert.equal((await answer(question, input))?.errorCode, 'UNKNOWN_ERROR', JSON.stringify(input));
  }
  // One comparison after the loop is enough, as a partial write by a refused input would still
  // show here.
  assert.deepEqual(customer, before);

  const taxInfo = [
    { country: 'HK', taxId: 'B234567(1)' },
    { country: 'US', taxId: '12-34' },
    { country: 'GB', taxId: '' },
  ];
  // Both faulty entries are reported together by country, so the applicant need not correct them
  // one at a time.
  assert.deepEqual((await answer('TaxInfo', { taxInfo })).additionalData, {
    validationErrors: [{ countryId: 'US' }, { countryId: 'GB' }],
  });
  assert.equal(await answer('Occupation', JOB), undefined);

  customer.extendedStatus = 'SUBMITTED';
  // The separate code shows that the submitted status stops this answer, not its content.
  assert.equal((await answer('Occupation', { status: 'RETIRED' })).errorCode, 'ERR_ONB_103');
});

test('a home takes the post until the applicant says otherwise, and with credit it must be permanent', async (t) => {
  const { answer, api, bank, customer, missing } = await startApplicant(t, 'ben');
  const mailing = async () =>
    (await api.read('{ customer { mailingAddress { fullAddress } } }')).customer.mailingAddress?.fullAddress;

  // The building's name comes from the data set: 'Made Up' is ignored, while the flat is taken
  // from the input.
  await answer('Address', home({ ...FLAT, flat: 'C', buildingName: 'Made Up' }, 'RESIDENTIAL_AND_MAILING'));
  assert.equal(await mailing(), 'Flat C, Lotus Building, 86 Argyle Street, Mong Kok, Kowloon');
  // 'Room 1203' keeps its own wording, whereas the bare 'C' above was written out as 'Flat C'.
  await answer('Address', home({ ...FLAT, flat: 'Room 1203', floor: '12' }, 'RESIDENTIAL_AND_MAILING'));
  assert.match(await mailing(), /^Room 1203, 12\/F, Lotus/);
  // Sending the home alone withdraws it as mailing address, so the copy is dropped and that
  // question opens again.
  assert.equal(await answer('Address', home(HALL)), undefined);
  assert.ok(missing().includes('mailingAddress'));

  await answer('Address', home(SHENZHEN, 'MAILING'));
  // This time the post has an address of its own and isMailingSameAsResidential is false, so a new
  // home leaves it untouched.
  await answer('Address', home(FLAT));
  assert.match(await mailing(), /^科苑路66號, Shenzhen, Guangdong, 518057, /);

  Object.assign(bank.state.applications[customer.id] ?? {}, { creditConsent: true });
  // The same hall was accepted as a home above; the credit consent is what makes the difference.
  assert.ok(await answer('Address', home(HALL)));
});

test('a place of birth lasts as long as its country, and a second tax residency needs one', async (t) => {
  const { answer, bank, customer, missing } = await startApplicant(t, 'ben');
  answerAllQuestions(bank, customer);
  // With this entry there are at least two tax residencies, from which point a place of birth is
  // required.
  await answer('TaxInfo', { taxInfo: [...customer.taxInfo, { country: 'GB', taxId: 'QQ 12 34 56 C' }] });

  await answer('BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'GB', placeOfBirth: 'London' }));
  await answer('BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'GB' }));
  assert.deepEqual([customer.placeOfBirth, missing()], ['London', []]);
  await answer('BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'FR' }));
  assert.deepEqual([customer.placeOfBirth, missing()], [null, ['placeOfBirth']]);
});

test('a home abroad and being a US person ask for a tax residency there, or why it gave no number', async (t) => {
  const { answer, bank, customer, missing } = await startApplicant(t, 'ben');
  answerAllQuestions(bank, customer);
  // The move costs two answers: the mailing copy of the old home goes, and China has no tax
  // residency declared yet.
  await answer('Address', home(SHENZHEN));
  assert.deepEqual(missing(), ['mailingAddress', 'taxInfo']);
  await answer('Address', home(FLAT, 'RESIDENTIAL_AND_MAILING'));
  assert.deepEqual(missing(), []);
  // The US nationality is enough here, although `origin` sends isUsCitizen as false.
  await answer('BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'HK' }, ['HK', 'US']));
  assert.deepEqual(missing(), ['taxInfo']);
  const taxInfo = [...customer.taxInfo, { country: 'US', reason: 'Applied for' }];
  await answer('TaxInfo', { taxInfo });
  // The place of birth is sent along because the US entry brings the residencies to two or more.
  await answer('BirthplaceNationalitiesUsPerson', origin({ countryOfBirth: 'HK', placeOfBirth: 'Hong Kong' }, ['US']));
  assert.deepEqual(missing(), []);
});

test('a mainland applicant without work describes each source of income', async (t) => {
  const { answer, bank, customer, missing } = await startApplicant(t, 'henry');
  answerAllQuestions(bank, customer);
  const property = { location: 'CN', totalAnnualRentalIncome: 'UNDER_200K' };

  await answer('SourceOfIncome', { sources: ['PROPERTY'], details: { property } });
  // No details are sent this time, yet the answer stays complete because those stored for PROPERTY
  // are merged in.
  await answer('SourceOfIncome', { sources: ['PROPERTY', 'PENSION'] });
  assert.deepEqual(missing(), []);
  // Leaving PROPERTY out discards its details, so naming it again on the next line finds nothing
  // to reuse.
  await answer('SourceOfIncome', { sources: ['PENSION'] });
  await answer('SourceOfIncome', { sources: ['PROPERTY'] });
  assert.deepEqual(missing(), ['sourcesOfIncome']);
  // With the flag off the question is no longer asked, and the same incomplete answer stops
  // blocking.
  bank.state.flags.global.customer_mcv_c_rating = false;
  assert.deepEqual(missing(), []);
});

test('a travel record counts only once it is accepted, and only for its owner', async (t) => {
  const { api, as, customer, practice, missing } = await startApplicant(t, 'henry');
  // The number ends in the digits of FIRST_RECORD_FAILS; the first upload below fails and the
  // second is accepted.
  customer.phoneNumber = { countryCode: '+86', number: '13800000009' };
  const { id: onboardingContextId } = (await api.read('{ onboardingContext { id } }')).onboardingContext;
  const UPDATE = 'mutation($input: UpdateOnboardingContextInput!) { updateOnboardingContext(input: $input) { id } }';
  const STATUS = 'query($id: ID!) { customer { documentUpload(documentUploadId: $id) { status customerDocumentId } } }';
  const update = (input: object) => api.errorCode(UPDATE, { input: { onboardingContextId, ...input } });

  async function upload() {
    // Size and digest describe the four bytes '%PDF' posted below, so a change to that content has
    // to be made here too.
    const file = {
      fileName: 'a.pdf',
      fileType: 'application/pdf',
      fileSize: 4,
      fileMd5: createHash('md5').update('%PDF').digest('hex'),
    };
    const { createDocumentUpload: form } = await api.read(
      'mutation($input: CreateDocumentUploadInput!) { createDocumentUpload(input: $input) { documentUploadId uploadLink formData { key value } } }',
      { input: { file, requestContext: { boundedContext: 'onboarding', userJourney: 'mcv-ntb-onboarding' } } },
    );
    const id = form.documentUploadId;
    // Links the upload before its file arrives, which lets a later update name the customer
    // document alone.
    await update({ sotrDocumentUploadId: id });
    const body = new FormData();
    for (const { key, value } of form.formData) body.append(key, value);
    body.append('file', new Blob(['%PDF']));
    await fetch(form.uploadLink, { method: 'POST', body });
    // A minute is well past the four seconds of processing, so the status read next is final.
    await practice.advanceClock({ minutes: 1 });
    return { id, ...(await api.read(STATUS, { id })).customer.documentUpload };
  }

  const first = await upload();
  assert.deepEqual([first.status, first.customerDocumentId], ['FAILED', null]);
  // An upload's id is not a document id, and a failed upload has no document to accept.
  assert.equal(await update({ sotrCustomerDocumentId: first.id }), 'FORBIDDEN');

  const second = await upload();
  assert.equal(await as('ada').errorCode(STATUS, { id: second.id }), 'FORBIDDEN');
  // A linked and completed upload is not enough; the question closes once the applicant hands in
  // the document's id.
  assert.ok(missing().includes('travelRecord'));
  assert.equal(await update({ sotrCustomerDocumentId: second.customerDocumentId }), undefined);
  assert.ok(!missing().includes('travelRecord'));
});
