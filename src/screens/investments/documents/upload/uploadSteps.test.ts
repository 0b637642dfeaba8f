/*
 * Pins down the order of the upload steps and where back leads from them, using the pure functions
 * without rendering a screen.
 */
import { InvestmentDocumentType } from '#/core/graphql/schema.generated';
import { getStepBefore, getUploadSteps, Steps } from './uploadSteps';

const { AddressProof, EmployerConsent } = InvestmentDocumentType;
/**
 * The employer comes first here, the reverse of the step order, so the first test would fail if
 * the request's order leaked through.
 */
const BOTH = [EmployerConsent, AddressProof];

test('the address is asked for first, whatever the order of the request', () => {
  expect(getUploadSteps(BOTH)).toEqual(Object.values(Steps));
  expect(getUploadSteps([EmployerConsent])).toEqual(['UPLOAD_DETAILS_EMPLOYER_CONSENT', 'CONFIRM_EMPLOYER_CONSENT']);
});

// Columns: current step, requested documents, whether a file is held (the same answer for every
// type), expected result. An empty object means leaving the flow.
test.each([
  [Steps.UPLOAD_DETAILS_ADDRESS_PROOF, BOTH, true, {}],
  [Steps.CONFIRM_ADDRESS_PROOF, BOTH, true, { step: Steps.UPLOAD_DETAILS_ADDRESS_PROOF, removes: AddressProof }],
  [Steps.UPLOAD_DETAILS_EMPLOYER_CONSENT, BOTH, true, { step: Steps.CONFIRM_ADDRESS_PROOF }],
  [Steps.UPLOAD_DETAILS_EMPLOYER_CONSENT, BOTH, false, { step: Steps.UPLOAD_DETAILS_ADDRESS_PROOF }],
  [Steps.UPLOAD_DETAILS_EMPLOYER_CONSENT, [EmployerConsent], true, {}],
])('back from %s of %p', (step, documents, hasFile, expected) => {
  expect(getStepBefore(step, documents, () => hasFile)).toEqual(expected);
});
