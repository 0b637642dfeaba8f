/*
 * Checks how requested documents are merged or thinned out, and how picked files become upload
 * records. The first two tests run the same requests through both functions to show where they
 * differ.
 */
import { formatCreditDocumentsForUpload } from '#/screens/credit/documents/formatCreditDocumentsForUpload';
import { getCreditUploadRequiredDocuments, mapCreditUploadRequiredDocuments } from './requiredDocuments';

// Fixed answers stand in for reading real files, so the expected hash and size are known.
jest.mock('#/platform/filePicker/pickedFiles', () => ({
  pickedFiles: { md5Of: async (uri: string) => `md5 of ${uri}`, sizeOf: async () => 7 },
}));

/**
 * The first three ask for the same two papers; only the second lists them in another order.
 */
const requiredDocuments = [
  { documentType: 'INCOME_PROOF', acceptedProofs: ['PAYSLIP', 'BANK_STATEMENT'], reuploadReason: 'UNCLEAR' },
  {
    documentType: 'INCOME_PROOF',
    acceptedProofs: ['BANK_STATEMENT', 'PAYSLIP'],
    reuploadReasons: ['UNCLEAR', 'OUTDATED'],
  },
  { documentType: 'INCOME_PROOF', acceptedProofs: ['PAYSLIP', 'BANK_STATEMENT'], reuploadReason: 'INCOMPLETE' },
  { documentType: 'ADDRESS_PROOF', acceptedProofs: [] },
  { documentType: 'OTHER_PROOF', acceptedProofs: ['', 'NEW_PAPER'], active: false },
] as const;

test('requests for the same papers are merged with their reasons, whatever their order', () => {
  // The empty proof is dropped and NEW_PAPER, which is no known subtype, becomes UNKNOWN. The
  // empty list for the address takes the defaults.
  expect(getCreditUploadRequiredDocuments(requiredDocuments)).toMatchObject([
    { documentSubTypes: ['PAYSLIP', 'BANK_STATEMENT'], reuploadReasons: ['UNCLEAR', 'OUTDATED', 'INCOMPLETE'] },
    {
      documentSubTypes: ['BANK_STATEMENT', 'UTILITY_BILL', 'MOBILE_TELECOM_BILL'],
      requiredDocumentId: '',
      active: true,
    },
    { documentSubTypes: ['UNKNOWN'], active: false },
  ]);
});

test('the journey drops only exact repeats, with their reasons', () => {
  // The third request repeats the first exactly, so its INCOMPLETE goes with it.
  const reasons = mapCreditUploadRequiredDocuments({ requiredDocuments }).map((each) => each.reuploadReasons);
  expect(reasons).toEqual([['UNCLEAR'], ['UNCLEAR', 'OUTDATED'], [], []]);
});

test('a skipped document shares the files just before it, in one record', async () => {
  const records = await formatCreditDocumentsForUpload([
    { documentType: 'OTHER_PROOF', requiredDocumentId: '0', files: [], isSkipped: true },
    { documentType: 'INCOME_PROOF', requiredDocumentId: '1', files: [{ uri: 'file:///100%.pdf' }] },
    { documentType: 'ADDRESS_PROOF', requiredDocumentId: '2', files: [], isSkipped: true },
    { documentType: 'AUM_PROOF', requiredDocumentId: '3', files: [], isSkipped: true },
  ]);
  // The first skipped document has no files before it, and the last follows another skipped one,
  // so neither appears. The record carries the id of the document that joined, 2.
  expect(records).toMatchObject([
    {
      documentTypes: ['INCOME_PROOF', 'ADDRESS_PROOF'],
      requiredDocumentId: '2',
      fileMd5: 'md5 of file:///100%.pdf',
      fileSize: 7,
      filename: '',
    },
  ]);
});
