/*
 * Keeps the latest investment onboarding form of each customer in bank.state.investmentForms and
 * decides how long its answers may change. A form starts with the travel record of the bank
 * account application, gathers answers page by page, and closes once accountId is set. beginForm
 * reuses an open form or replaces a closed one, while openForm guards the changes in between.
 * beginForm doesn't check whether the customer qualifies; beginApplication does that before
 * calling it.
 */
import { randomUUID } from 'node:crypto';
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type {
  InvestmentEducationBackground,
  InvestmentExperienceInSecuritiesTrading,
  InvestmentFinancialSituationCashNeeds,
  InvestmentObjective,
} from '../../frame/schema.generated.ts';
import { findApplication } from '../../onboarding/applications.ts';
import { investmentAccountOf } from './investmentAccounts.ts';

export interface OnboardingForm {
  readonly id: string;
  readonly customerId: string;
  lastSubmittedPageId?: string;
  investmentBackground?: {
    investmentObjective: InvestmentObjective;
    investmentExperienceInSecuritiesTrading: InvestmentExperienceInSecuritiesTrading;
    educationBackground: InvestmentEducationBackground;
  };
  personalFinancialInformation?: { financialSituationCashNeeds: InvestmentFinancialSituationCashNeeds };
  sfcRegisteredEmployerOrLicensedInstitution?: boolean;
  usTrading?: boolean;
  termsVersion?: string;
  documentUploadId?: string;
  customerDocumentId?: string;
  /** The account that it has become. */
  accountId?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** The latest form of each customer. */
    investmentForms: Record<string, OnboardingForm>;
  }
  interface Sources {
    InvestmentOnboardingForm: OnboardingForm;
  }
}

export const findForm = (bank: Bank, customerId: string) => bank.state.investmentForms[customerId];

/**
 * Having an accountId is all that closes a form. As a type guard this also rules out undefined, so
 * callers need no second check for a missing form.
 */
export const isOpen = (form: OnboardingForm | undefined): form is OnboardingForm => !!form && !form.accountId;

/** What the customer reads before they sign. */
export function reviewedWith(bank: Bank, form: OnboardingForm) {
  // Customer details count next to the answers, so a new address after the review changes the
  // result just as a new answer does.
  const customer = bank.state.customers[form.customerId];
  return [
    form.investmentBackground,
    form.personalFinancialInformation,
    form.sfcRegisteredEmployerOrLicensedInstitution,
    form.usTrading,
    customer?.residentialAddress,
    customer?.mailingAddress,
    customer?.occupation,
    customer?.nationalities,
    customer?.taxInfo,
    customer?.usCitizenOrGreenCardHolder,
  ];
}

/** The form of the token's customer, for as long as its answers may change. */
export function openForm(context: Context, id?: string): OnboardingForm {
  const form = findForm(context.bank, currentCustomer(context).id);
  // No form, a form that has become an account and an id other than the current form's all end in
  // the same error. Without an id, the current form is taken.
  if (!isOpen(form) || (id && form.id !== id)) throw forbidden('form');
  return form;
}

/** The travel record that came with the application for the bank account counts here as well. */
function recordOfApplication(bank: Bank, customer: Customer) {
  const record = findApplication(bank, customer)?.travelRecord;
  return { documentUploadId: record?.sotrDocumentUploadId, customerDocumentId: record?.sotrCustomerDocumentId };
}

export function isApplicationOver(bank: Bank, customer: Customer): boolean {
  // A pending account blocks a second application; a rejected one doesn't, so the customer can
  // apply again.
  const status = investmentAccountOf(bank, customer.id)?.status;
  return status === 'ACTIVE' || status === 'PENDING';
}

export function beginForm(bank: Bank, customer: Customer): OnboardingForm {
  const begun = findForm(bank, customer.id);
  if (isOpen(begun)) return begun;
  const form: OnboardingForm = {
    id: randomUUID(),
    customerId: customer.id,
    ...recordOfApplication(bank, customer),
  };
  // The key is the customer's id, so a closed form is dropped here while its account stays in
  // investmentAccounts.
  bank.state.investmentForms[customer.id] = form;
  return form;
}
