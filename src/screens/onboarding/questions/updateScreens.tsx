import type { ComponentType } from 'react';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { UpdateOnboardingScreenTemplate } from './frame/UpdateOnboardingScreenTemplate';
import { AccountPurpose } from './accountUse/AccountPurpose';
import { SelectAccount } from './accountType/SelectAccount';
import { ResidentialAddress } from './address/ResidentialAddress';
import { MarketingPermissions } from './preferences/MarketingPermissions';
import { Occupation } from './income/Occupation';
import { AnticipatedLevelOfTransaction } from './accountUse/AnticipatedLevelOfTransaction';
import { NationalitiesTaxInfo } from './tax/NationalitiesTaxInfo';
import { CardNamePreference } from './preferences/CardNamePreference';
import { AppSettings } from './preferences/AppSettings';
import { MailingAddress } from './address/MailingAddress';
import { SourceOfFund } from './accountUse/SourceOfFund';
import { SourceOfIncome } from './income/SourceOfIncome';
import { SourceOfIncomeBusinessOwnership, SourceOfIncomeInvestment, SourceOfIncomePreviousEmployment, SourceOfIncomeProperty, SourceOfIncomeSupportByFamily, SourceOfIncomeOther } from './income/detailSteps';

function updateScreenOf(Step: ComponentType, navLeftIcon?: KivIconName) {
  return function UpdateScreen() {
    return (
      <UpdateOnboardingScreenTemplate navLeftIcon={navLeftIcon}>
        <Step />
      </UpdateOnboardingScreenTemplate>
    );
  };
}

export const updateScreens = {
  UpdateAccountPurpose: updateScreenOf(AccountPurpose),
  UpdateAccountType: updateScreenOf(SelectAccount),
  UpdateResidentialAddress: updateScreenOf(ResidentialAddress),
  UpdateMarketingConsent: updateScreenOf(MarketingPermissions),
  UpdateOccupation: updateScreenOf(Occupation),
  UpdateAnticipatedTransaction: updateScreenOf(AnticipatedLevelOfTransaction),
  UpdateNationalitiesTaxInfo: updateScreenOf(NationalitiesTaxInfo),
  UpdateCardNamePreference: updateScreenOf(CardNamePreference),
  UpdateAppSettings: updateScreenOf(AppSettings),
  UpdateMailingAddress: updateScreenOf(MailingAddress, 'chevronBack'),
  UpdateSourceOfFund: updateScreenOf(SourceOfFund, 'chevronBack'),
  UpdateSourceOfIncome: updateScreenOf(SourceOfIncome, 'chevronBack'),
  UpdateSourceOfIncomeBusinessOwnership: updateScreenOf(SourceOfIncomeBusinessOwnership, 'chevronBack'),
  UpdateSourceOfIncomeInvestment: updateScreenOf(SourceOfIncomeInvestment, 'chevronBack'),
  UpdateSourceOfIncomePreviousEmployment: updateScreenOf(SourceOfIncomePreviousEmployment, 'chevronBack'),
  UpdateSourceOfIncomeProperty: updateScreenOf(SourceOfIncomeProperty, 'chevronBack'),
  UpdateSourceOfIncomeSupportByFamily: updateScreenOf(SourceOfIncomeSupportByFamily, 'chevronBack'),
  UpdateSourceOfIncomeOther: updateScreenOf(SourceOfIncomeOther, 'chevronBack'),
};
