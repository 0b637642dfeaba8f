/*
 * Turns one table of keys, error codes and sentences into the refusal function that the onboarding
 * code throws from. A caller names a key, as in refusal('outsideHongKong'), and so never writes a
 * code or a sentence itself.
 */
import { refusals } from '../frame/BankError.ts';

/**
 * Callers hold the keys as string literals, so a renamed key has to change with them. Details can
 * go along as a second argument: submitApplication sends the names of the missing parts with
 * incomplete.
 */
export const refusal = refusals({
  codeMissing: ['ERR_ONB_101', 'The code is missing.'],
  phoneNumberMissing: ['ERR_ONB_102', 'No valid phone number was given.'],
  alreadySubmitted: ['ERR_ONB_103', 'The application has been submitted.'],
  phoneNumberTaken: ['ERR_ONB_104', 'The phone number belongs to another customer.'],
  incomplete: ['ERR_ONB_105', 'The application is not complete.'],
  outsideHongKong: ['ERR_ONB_106', 'The applicant must be in Hong Kong.'],
  outdatedDocument: ['ERR_ONB_107', 'This is not the current version of the document.'],
  homeNotPermanent: ['ERR_ONB_108', 'Credit needs a permanent home.'],
  phoneNumberOfCustomer: ['ERR_ONB_109', 'The phone number stands on a customer’s record.'],
  invitationCodeInvalid: ['ERR_RDM_101', 'This cannot be an invitation code.'],
  invitationCodeNotFound: ['ERR_RDM_104', 'There is no such invitation code.'],
  invitationCodeAlreadySet: ['ERR_RDM_102', 'The code is registered already.'],
  invitationCodeForApplicants: ['ERR_RDM_105', 'The code is for new customers.'],
  invitationCodeNotInDateRange: ['ERR_RDM_207', 'The campaign is not running.'],
  invitationCodeQuotaReached: ['ERR_RDM_209', 'All places are taken.'],
  invitationCodePaused: ['ERR_RDM_205', 'The invitation code is switched off.'],
});
