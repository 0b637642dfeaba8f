/*
 * Pins the hub's decision rules by calling its plain functions directly, without rendering a hook
 * or a screen. Navigation is checked through a spy on NavigationService and texts through their
 * keys, so a change of wording breaks nothing here, while a change of precedence does.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { getLatestApplication } from '#/domain/credit/creditApplications';
import { LoanProductType } from '#/domain/credit/lendingTypes';
import { getCashLocNavigationFunction } from './getCashLocNavigationFunction';
import { getPersonalLoanApplicationInfoItem, getPersonalLoanProductInfoItem } from './headerItems';
import { mapDocumentReuploadReasonMessages } from './mapDocumentReuploadReasonMessages';

test('each type of document gives one message, with its listed reasons before a single one', () => {
  // INCOME_PROOF occurs twice and gives one message: the first document's list wins over its
  // OUTDATED, and the second's empty list falls back to INCOMPLETE. ADDRESS_PROOF drops out
  // because its reason has no text, and the document without a type is passed over.
  const messages = mapDocumentReuploadReasonMessages({
    requiredDocuments: [
      { documentType: 'INCOME_PROOF', reuploadReasons: ['UNCLEAR'], reuploadReason: 'OUTDATED' },
      { documentType: 'ADDRESS_PROOF', reuploadReasons: ['NO_SUCH_REASON'] },
      { documentType: 'AUM_PROOF', reuploadReasons: ['INFECTED'] },
      { reuploadReason: 'UNCLEAR' },
      { documentType: 'INCOME_PROOF', reuploadReasons: [], reuploadReason: 'INCOMPLETE' },
    ],
  });
  expect(messages).toEqual([
    {
      documentType: 'lending.credit.documentUpload.category.incomeProof',
      reuploadReasons: [
        'lending.credit.documentUpload.reason.unclear',
        'lending.credit.documentUpload.reason.incomplete',
      ],
    },
    {
      documentType: 'lending.credit.documentUpload.category.assetProof',
      reuploadReasons: ['lending.credit.documentUpload.reason.unsafeFile'],
    },
  ]);
});

test('the newest application is the first of those with the latest readable time', () => {
  // The ids are the indexes 0 to 3. 08:00 at +08:00 is midnight UTC, so 2 and 3 are the same
  // moment and the earlier in the list wins; 'never' can't be parsed.
  const times = ['never', '2026-01-01T00:00:00Z', '2026-03-01T08:00:00+08:00', '2026-03-01T00:00:00Z'];
  expect(getLatestApplication(times.map((applicationTimestamp, id) => ({ applicationTimestamp, id })))?.id).toBe(2);
});

test.each([
  [true, ['PENDING_CASH_LOAN_UNDER_REVIEW'], 'LoanOnCardErrorScreen', { reason: 'CASH_LOAN_EXISTING_APPLICATION' }],
  [false, ['TOO_MANY_LOANS'], 'LoanOnCardErrorScreen', { reason: 'TOO_MANY_LOANS' }],
  [false, ['OVERDUE'], 'LoanOnCardErrorScreen', { reason: 'CASH_LOAN_INELIGIBILE', obstacles: ['OVERDUE'] }],
  [true, [], 'CashLoc', { onCompleteJourney: expect.any(Function) }],
])('the cash loan’s tile, eligible %s with codes %j, opens %s', (loanEligibility, rejectionCodes, route, params) => {
  // The mock keeps the real navigation from running. Calls can pile up across rows, so the last
  // one is compared.
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation(() => undefined);
  getCashLocNavigationFunction({ loanEligibility, rejectionCodes })();
  expect(navigate).toHaveBeenLastCalledWith(route, params);
});

test.each([
  ['review', true, false],
  [undefined, true, true],
  [undefined, false, false],
] as const)('with an application at %s and eligibility %s, the advert shows: %s', (progress, isEligible, isShown) => {
  // The application is the same in each row; `progress` alone decides whether an item exists.
  const application = getPersonalLoanApplicationInfoItem({
    personalLoanApplication: { applicationId: 'a', loanProductType: LoanProductType.PersonalLoanInstalmentLoan },
    progress,
    isReupload: false,
    isDocumentUploadCaseActive: false,
  });
  // `String` returns the key unchanged, which is enough of a translator here.
  const advert = getPersonalLoanProductInfoItem({
    personalLoanApplicationInfoItem: application,
    isBalanceConsolidationEnabled: true,
    isEligibleForBalanceConsolidation: isEligible,
    t: String,
  });
  expect(advert !== undefined).toBe(isShown);
});
