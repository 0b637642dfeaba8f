/*
 * Puts a customer into a chosen stage of the investment sign-up by writing to the bank's state
 * directly. The three sign-up scenarios first clear what the customer had and then build their
 * stage with the functions that the real application uses, but without its eligibility checks. The
 * scenario for new terms just sets a flag and leaves accounts and forms alone.
 */
import { setCustomerFlag } from '../../base/flags.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Scenario } from '../../frame/domain.ts';
import { requestDocuments } from '../documents/additionalDocuments.ts';
import { saveAnswers } from '../profile/answers.ts';
import { rejectInvestmentAccount } from './approveInvestmentAccount.ts';
import { beginForm } from './forms.ts';
import { addInvestmentAccount } from './investmentAccounts.ts';

/**
 * Removes the customer's accounts in any status as well as the form. Without this, beginForm would
 * hand back a half-filled form, and an older account would stay in the list. Saved answers are not
 * touched.
 */
function leaveInvestments(bank: Bank, customerId: string) {
  bank.state.investmentAccounts = bank.state.investmentAccounts.filter((account) => account.customerId !== customerId);
  delete bank.state.investmentForms[customerId];
}

export const scenarios: readonly Scenario[] = [
  {
    name: 'new-terms',
    group: 'Investments',
    description: 'Has to agree to the latest terms before investing goes on.',
    apply: (bank, { id }) => setCustomerFlag(bank, id, 'invest_force_review_updated_tnc', true),
  },
  {
    name: 'invest-halfway',
    group: 'Investments',
    description: 'Has begun an application for an investment account, up to the US tax declaration.',
    apply(bank, customer) {
      leaveInvestments(bank, customer.id);
      const form = beginForm(bank, customer);
      saveAnswers(bank, customer.id, [
        { question: 'INVESTMENT_OBJECTIVE', answer: 'GROW_MY_CAPITAL', version: 1 },
        { question: 'LIQUIDITY', answer: 'YES', version: 1 },
      ]);
      if (!form) return;
      // Changes the stored form in place. usTrading and termsVersion stay unset, so the customer
      // stands before the US tax declaration and opening an account would still be refused.
      Object.assign(form, {
        lastSubmittedPageId: 'W8BEN',
        investmentBackground: {
          investmentObjective: 'GROW_MY_CAPITAL',
          investmentExperienceInSecuritiesTrading: 'LESS_THAN_1_YEAR',
          educationBackground: 'SECONDARY_OR_ABOVE',
        },
        personalFinancialInformation: { financialSituationCashNeeds: 'INVESTMENT_AS_ADDITIONAL_SOURCE' },
        sfcRegisteredEmployerOrLicensedInstitution: false,
      });
    },
  },
  {
    name: 'invest-submitted',
    group: 'Investments',
    description:
      'Has applied for an investment account; the bank asks for proof of address and the employer’s consent.',
    // The account is made without a form and has to be PENDING, since the default is ACTIVE. Both
    // documents are then requested for it.
    apply(bank, { id }) {
      leaveInvestments(bank, id);
      requestDocuments(bank, addInvestmentAccount(bank, id, { status: 'PENDING' }), [
        'ADDRESS_PROOF',
        'EMPLOYER_CONSENT',
      ]);
    },
  },
  {
    name: 'invest-rejected',
    group: 'Investments',
    description: 'The application for an investment account was turned down.',
    // A pending account is created first because the rejection needs one to work on.
    apply(bank, { id }) {
      leaveInvestments(bank, id);
      rejectInvestmentAccount(bank, addInvestmentAccount(bank, id, { status: 'PENDING' }), 'DETAILS_UNCONFIRMED');
    },
  },
];
