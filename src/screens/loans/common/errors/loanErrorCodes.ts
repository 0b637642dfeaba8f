export const LoanOnCardErrorCodes = {
  DPD21: 'ERR_LOC_103_001',
  MaxAmmountOfActiveLoansReached: 'ERR_LOC_103_002',
  MaxAmmountOfActiveLoansPerDayReached: 'ERR_LOC_103_003',
  CashLoanFeatureNotAvailable: 'ERR_LOC_103_004',
  AppliedAlready: 'ERR_LOC_103_005',
  OutsideRange: 'ERR_LOC_102_001',
  PriceChanged: 'ERR_LOC_102_002',
  NotAgreed: 'ERR_LOC_102_003',
  NameTaken: 'ERR_LOC_102_004',
  NotSplittable: 'ERR_LOC_102_005',
} as const;

export const CreditBoostErrorCodes = { LoanAboveLineNotFound: 'ERR_LOC_201_001' } as const;

export const haveTermsChanged = (errorCode: string | undefined) =>
  errorCode === LoanOnCardErrorCodes.OutsideRange ||
  errorCode === LoanOnCardErrorCodes.PriceChanged ||
  errorCode === LoanOnCardErrorCodes.NotSplittable;

/** The texts that say what the bank refused. Nothing for a code that no loan of the line has words for. */
export function refusalReasonOf(errorCode: string | undefined) {
  if (errorCode === LoanOnCardErrorCodes.MaxAmmountOfActiveLoansReached) return 'tooManyLoans';
  if (errorCode === LoanOnCardErrorCodes.MaxAmmountOfActiveLoansPerDayReached) return 'tooManyLoansPerDay';
  if (errorCode === LoanOnCardErrorCodes.CashLoanFeatureNotAvailable) return 'cashLoanFeatureNotAvailable';
  if (errorCode === LoanOnCardErrorCodes.NotAgreed) return 'notAgreed';
  if (errorCode === LoanOnCardErrorCodes.NameTaken) return 'nameTaken';
  if (errorCode === LoanOnCardErrorCodes.AppliedAlready) return 'appliedAlready';
  if (errorCode === LoanOnCardErrorCodes.NotSplittable) return 'notSplittable';
  return haveTermsChanged(errorCode) ? 'termsChanged' : undefined;
}
