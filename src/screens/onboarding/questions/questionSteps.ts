import type { ComponentType } from 'react';
import type { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { TravelRecord, TravelRecordStatus } from '../identity/travelRecord/travelRecordSteps';
import { SelectAccount } from './accountType/SelectAccount';
import { AccountPurpose } from './accountUse/AccountPurpose';
import { AnticipatedLevelOfTransaction } from './accountUse/AnticipatedLevelOfTransaction';
import { SourceOfFund } from './accountUse/SourceOfFund';
import { MailingAddress } from './address/MailingAddress';
import { ResidentialAddress } from './address/ResidentialAddress';
import {
  SourceOfIncomeBusinessOwnership,
  SourceOfIncomeInvestment,
  SourceOfIncomeOther,
  SourceOfIncomePreviousEmployment,
  SourceOfIncomeProperty,
  SourceOfIncomeSupportByFamily,
} from './income/detailSteps';
import { Occupation } from './income/Occupation';
import { SourceOfIncome } from './income/SourceOfIncome';
import { CardNamePreference } from './preferences/CardNamePreference';
import { MarketingPermissions } from './preferences/MarketingPermissions';
import { BirthplaceNationality } from './tax/BirthplaceNationality';
import { TaxInputContainer } from './tax/TaxInputContainer';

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
