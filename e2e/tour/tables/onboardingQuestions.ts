/*
 * Lists one stop for each question of the application form, all starting from the application
 * state. Two presets differ only in the customer, so the choice of preset decides which kind of
 * applicant a question is shown to.
 */
import type { Tour } from '../Tour.ts';

const local = { from: 'application', customer: 'ben' } as const;
/**
 * Used for the source of income questions, which are visited as henry and not as ben.
 */
const mainland = { from: 'application', customer: 'henry' } as const;

/**
 * UpdateResidentialAddress is visited with both presets, and the second visit carries the name
 * 'mainland' to keep the two apart.
 */
export const tour: Tour = [
  { route: 'UpdateApplicantEmail', ...local },
  { route: 'UpdateAccountType', ...local },
  { route: 'UpdateCardNamePreference', ...local },
  { route: 'UpdateResidentialAddress', ...local, isFlagged: true },
  { route: 'UpdateMailingAddress', ...local },
  { route: 'UpdateNationalitiesTaxInfo', ...local },
  { route: 'UpdateOccupation', ...local, isFlagged: true },
  { route: 'UpdateSourceOfFund', ...local },
  { route: 'UpdateAccountPurpose', ...local },
  { route: 'UpdateAnticipatedTransaction', ...local },
  { route: 'UpdateMarketingConsent', ...local },
  { route: 'UpdateAppSettings', ...local },
  { route: 'UpdateResidentialAddress', name: 'mainland', ...mainland },
  { route: 'UpdateSourceOfIncome', ...mainland },
  { route: 'UpdateSourceOfIncomeBusinessOwnership', ...mainland },
  { route: 'UpdateSourceOfIncomeInvestment', ...mainland },
  { route: 'UpdateSourceOfIncomePreviousEmployment', ...mainland },
  { route: 'UpdateSourceOfIncomeProperty', ...mainland },
  { route: 'UpdateSourceOfIncomeSupportByFamily', ...mainland },
  { route: 'UpdateSourceOfIncomeOther', ...mainland },
];
