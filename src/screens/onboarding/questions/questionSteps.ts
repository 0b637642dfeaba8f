import type { ComponentType } from 'react';
import type { OnboardingStates } from '#/store/onboarding/OnboardingStates';
import { SelectAccount } from './accountType/SelectAccount';
import { TravelRecord } from '../identity/travelRecord/travelRecordSteps';
import { TravelRecordStatus } from '../identity/travelRecord/travelRecordSteps';
import { CardNamePreference } from './preferences/CardNamePreference';
import { ResidentialAddress } from './address/ResidentialAddress';
import { MailingAddress } from './address/MailingAddress';
import { BirthplaceNationality } from './tax/BirthplaceNationality';
import { TaxInputContainer } from './tax/TaxInputContainer';
import { Occupation } from './income/Occupation';
import { SourceOfIncome } from './income/SourceOfIncome';
import { SourceOfFund } from './accountUse/SourceOfFund';
import { AccountPurpose } from './accountUse/AccountPurpose';
import { AnticipatedLevelOfTransaction } from './accountUse/AnticipatedLevelOfTransaction';
import { MarketingPermissions } from './preferences/MarketingPermissions';
import { SourceOfIncomeBusinessOwnership, SourceOfIncomeInvestment, SourceOfIncomePreviousEmployment, SourceOfIncomeProperty, SourceOfIncomeSupportByFamily, SourceOfIncomeOther } from './income/detailSteps';

export const questionSteps = {
  ACCOUNT_TYPE: SelectAccount,
  TRAVEL_RECORD: TravelRecord,
  TRAVEL_RECORD_STATUS: TravelRecordStatus,
  CARD_NAME_PREFERENCE: CardNamePreference,
  RESIDENTIAL_ADDRESS: ResidentialAddress,
  MAILING_ADDRESS: MailingAddress,
  BIRTHPLACE_NATIONALITIES: BirthplaceNationality,
  TAX_INFO: TaxInputContainer,
  OCCUPATION: Occupation,
  SOURCE_OF_INCOME: SourceOfIncome,
  SOURCE_OF_INCOME_BUSINESS_OWNERSHIP: SourceOfIncomeBusinessOwnership,
  SOURCE_OF_INCOME_INVESTMENT: SourceOfIncomeInvestment,
  SOURCE_OF_INCOME_PREVIOUS_EMPLOYMENT: SourceOfIncomePreviousEmployment,
  SOURCE_OF_INCOME_PROPERTY: SourceOfIncomeProperty,
  SOURCE_OF_INCOME_SUPPORT_BY_FAMILY: SourceOfIncomeSupportByFamily,
  SOURCE_OF_INCOME_OTHER: SourceOfIncomeOther,
  SOURCE_OF_FUND: SourceOfFund,
  ACCOUNT_PURPOSE: AccountPurpose,
  ANTICIPATED_LEVEL_OF_TRANSACTION: AnticipatedLevelOfTransaction,
  MARKETING_PERMISSIONS: MarketingPermissions,
} satisfies Partial<Record<OnboardingStates, ComponentType>>;
