/*
 * Takes a customer from the first eligibility check to an investment account. beginApplication
 * hands out a form, and openInvestmentAccount later turns that form into an account, once the
 * answers, consents, signature and reviewed version have passed. The account starts as PENDING and
 * then either waits for the employer's consent or goes straight to approval. Sending the same form
 * again returns the account that exists.
 */
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { checkReviewed } from '../../frame/reviewedVersion.ts';
import type { CreateInvestmentAccountInput } from '../../frame/schema.generated.ts';
import { requestDocuments } from '../documents/additionalDocuments.ts';
import { answersOf } from '../profile/answers.ts';
import { firstOf, reasonsAgainst } from './applicants.ts';
import { approveInvestmentAccount } from './approveInvestmentAccount.ts';
import { beginForm, findForm, isApplicationOver, type OnboardingForm, reviewedWith } from './forms.ts';
import { addInvestmentAccount, type InvestmentAccount, investmentAccountOf } from './investmentAccounts.ts';

/**
 * The data URL prefix may be missing, but at least 40 base64 characters must follow, so an empty
 * signature fails.
 */
const IMAGE = /^(data:image\/[a-z+]+;base64,)?[A-Za-z0-9+/]{40,}={0,2}$/;

const refusalFor = (reason: string) =>
  new BankError('ERR_IAMS_131', 'The investment account cannot be opened.', { reason });

/** Whoever can't have an account is not offered one either. */
export function checkApplicant(bank: Bank, customer: Customer): void {
  const reason = firstOf(reasonsAgainst(bank, customer));
  if (reason) throw refusalFor(reason);
}

/** Whoever can't have an account hears it before the first question. */
export function beginApplication(bank: Bank, customer: Customer): OnboardingForm | null {
  // This comes before the eligibility check, so a customer with an active or pending account gets
  // null rather than a refusal, even if they would no longer qualify.
  if (isApplicationOver(bank, customer)) return null;
  checkApplicant(bank, customer);
  return beginForm(bank, customer);
}

function checkApplication(bank: Bank, customer: Customer, form: OnboardingForm, input: CreateInvestmentAccountInput) {
  // This has an error code of its own and goes first, so a missing travel record is reported
  // before anything in the list below.
  if (customer.idType === 'CNID' && !form.customerDocumentId)
    throw new BankError('ERR_IAMS_130', 'A mainland identity card needs a travel record.');

  const answers = answersOf(bank, customer.id);
  // A key is the reason sent to the client, and true means that it applies. Two answers are
  // compared with undefined because false is a valid answer: "not licensed" and "no US trading"
  // must not count as missing.
  const failures = {
    CUSTOMER_NOT_ACTIVE: customer.extendedStatus !== 'ACTIVE',
    ...reasonsAgainst(bank, customer),
    ANSWERS_MISSING:
      !form.investmentBackground ||
      !form.personalFinancialInformation ||
      form.sfcRegisteredEmployerOrLicensedInstitution === undefined ||
      form.usTrading === undefined ||
      !answers.INVESTMENT_OBJECTIVE,
    DECLARATION_MISSING: customer.idType === 'CNID' && !answers.SOURCE_OF_FUNDS_CONFIRMATION,
    TERMS_NOT_ACCEPTED:
      !form.termsVersion ||
      !input.acknowledgementOfRiskApplicableToOurServicesAndProducts ||
      !input.acknowledgementOfAccountOpeningForm ||
      !input.acknowledgementOfCustomerAndDisclaimlerAgreement ||
      !input.acknowledgementOfUtiliseDepositInfo,
    NOT_SIGNED: !IMAGE.test(input.esignature),
  };
  const reason = firstOf(failures);
  if (reason) throw refusalFor(reason);
}

export function openInvestmentAccount(context: Context, input: CreateInvestmentAccountInput): InvestmentAccount {
  const { bank } = context;
  const customer = currentCustomer(context);
  const form = findForm(bank, customer.id);
  // Without a form the left side is undefined, which never equals the id sent, so this covers both
  // a missing form and somebody else's.
  if (form?.id !== input.onboardingFormId) throw forbidden('form');
  // A repeated request ends here, before any check, so it succeeds even if the answers or the
  // review would fail by now.
  const opened = form.accountId ? investmentAccountOf(bank, customer.id) : null;
  if (opened) return opened;
  // Completeness goes before the reviewed version, so an unfinished form is refused for what it
  // lacks and not for an outdated review.
  checkApplication(bank, customer, form, input);
  checkReviewed(input.reviewedVersion, reviewedWith(bank, form));

  const isSfcRegistered = form.sfcRegisteredEmployerOrLicensedInstitution;
  // The status has to be given, as addInvestmentAccount would otherwise open the account as
  // ACTIVE.
  const account = addInvestmentAccount(bank, customer.id, {
    status: 'PENDING',
    usTrading: form.usTrading,
    onboardingData: {
      investmentBackground: form.investmentBackground,
      personalFinancialInformation: form.personalFinancialInformation,
      isSfcRegisteredEmployerOrLicensedInstitution: isSfcRegistered,
    },
  });
  // This closes the form: openForm refuses it from now on, and a repeated request finds the
  // account through it.
  form.accountId = account.id;
  // Whoever works in the trade needs the employer's consent first.
  if (isSfcRegistered) requestDocuments(bank, account, ['EMPLOYER_CONSENT']);
  else approveInvestmentAccount(bank, account);
  return account;
}
