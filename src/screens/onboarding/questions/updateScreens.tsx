/*
 * Turns question steps into standalone screens for changing an answer, by wrapping each in the
 * same update template. The table at the end pairs each screen name with its step and, where
 * given, the icon for the left of the navigation bar. The steps are rendered without props, so
 * each must get its data by itself.
 */
import type { ComponentType } from 'react';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { EmailCorrection } from '../contact/EmailCorrection';
import { SelectAccount } from './accountType/SelectAccount';
import { AccountPurpose } from './accountUse/AccountPurpose';
import { AnticipatedLevelOfTransaction } from './accountUse/AnticipatedLevelOfTransaction';
import { SourceOfFund } from './accountUse/SourceOfFund';
import { MailingAddress } from './address/MailingAddress';
import { ResidentialAddress } from './address/ResidentialAddress';
import { UpdateOnboardingScreenTemplate } from './frame/UpdateOnboardingScreenTemplate';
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
import { AppSettings } from './preferences/AppSettings';
import { CardNamePreference } from './preferences/CardNamePreference';
import { MarketingPermissions } from './preferences/MarketingPermissions';
import { NationalitiesTaxInfo } from './tax/NationalitiesTaxInfo';

/**
 * Builds a component and renders nothing itself. It has to be called at module level, as below:
 * called during a render, it would return a new component type each time, and React would unmount
 * the step and lose its state.
 */
function updateScreenOf(Step: ComponentType, navLeftIcon?: KivIconName) {
  // Step and navLeftIcon come from the enclosing call, so the screen ignores whatever props a
  // navigator passes to it.
  return function UpdateScreen() {
    return (
      <UpdateOnboardingScreenTemplate navLeftIcon={navLeftIcon}>
        <Step />
      </UpdateOnboardingScreenTemplate>
    );
  };
}

/**
 * The screens with 'chevronBack' are the mailing address, the source of funds, the source of
 * income and its detail steps. The others pass undefined and leave the left icon to the template.
 * Each entry is created once, when the module loads.
 */
export const updateScreens = {
  UpdateApplicantEmail: updateScreenOf(EmailCorrection),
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
