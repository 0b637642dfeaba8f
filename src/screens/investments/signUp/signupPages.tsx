/*
 * Links each state of the investments signup to an analytics screen name and to the component that
 * draws it. Both tables are keyed by the same state type, so a state added to that type fails type
 * checking until each table has an entry for it. Rendering goes through the component table, while
 * the names are exported as a table of their own.
 */
import type { ComponentType } from 'react';
import { InvestmentsScreens } from '#/core/analytics/AnalyticsScreen';
import type { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { CurrentCompany } from './pages/CurrentCompany';
import { FinancialSituation } from './pages/FinancialSituation';
import { InvestmentBackground } from './pages/InvestmentBackground';
import { OnboardingChineseMainlandDeclaration } from './pages/OnboardingChineseMainlandDeclaration';
import { OnboardingConfirmation } from './pages/OnboardingConfirmation';
import { OnboardingESignature } from './pages/OnboardingESignature';
import { OnboardingESignatureTips } from './pages/OnboardingESignatureTips';
import { OnboardingLoadingCustomerData } from './pages/OnboardingLoadingCustomerData';
import { OnboardingW8Ben } from './pages/OnboardingW8Ben';

/**
 * The values are typed as plain strings: the compiler checks that no state lacks a name, but not
 * that a name belongs to the right page.
 */
export const STATE_SCREEN_MAPPING: Record<InvestmentsSignupState, string> = {
  INVESTMENT_BACKGROUND: InvestmentsScreens.OnboardingInvestmentBackground,
  FINANCIAL_SITUATION: InvestmentsScreens.OnboardingFinancialSituation,
  CURRENT_COMPANY: InvestmentsScreens.OnboardingCurrentCompany,
  CHINESE_MAINLAND_DECLARATION: InvestmentsScreens.OnboardingChineseMainlandDeclaration,
  W8BEN: InvestmentsScreens.OnboardingW8Ben,
  LOADING_CUSTOMER_DATA: InvestmentsScreens.OnboardingLoadingCustomerData,
  E_SIGNATURE_TIPS: InvestmentsScreens.OnboardingESignatureTips,
  E_SIGNATURE: InvestmentsScreens.OnboardingESignature,
  CONFIRMATION: InvestmentsScreens.OnboardingConfirmation,
};

/**
 * A page is rendered without props, so it has to get its data and callbacks by itself.
 */
const PAGES: Record<InvestmentsSignupState, ComponentType> = {
  INVESTMENT_BACKGROUND: InvestmentBackground,
  FINANCIAL_SITUATION: FinancialSituation,
  CURRENT_COMPANY: CurrentCompany,
  CHINESE_MAINLAND_DECLARATION: OnboardingChineseMainlandDeclaration,
  W8BEN: OnboardingW8Ben,
  LOADING_CUSTOMER_DATA: OnboardingLoadingCustomerData,
  E_SIGNATURE_TIPS: OnboardingESignatureTips,
  E_SIGNATURE: OnboardingESignature,
  CONFIRMATION: OnboardingConfirmation,
};

/**
 * A null state draws nothing. The key ties the page instance to its state, so local state would
 * not carry over even if two states shared one component.
 */
export function renderCurrentInput(state: InvestmentsSignupState | null) {
  const Page = state && PAGES[state];
  return Page ? <Page key={state} /> : null;
}
