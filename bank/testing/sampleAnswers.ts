import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { findApplication, newApplication } from '../onboarding/applications.ts';
import { blankAnswers } from '../onboarding/newApplicant.ts';

/** The customer is an applicant who has passed the identity check and answered nothing yet. */
export function reopenApplication(bank: Bank, customer: Customer) {
  bank.state.applications[customer.id] = newApplication('DEFAULT');
  Object.assign(customer, {
    extendedStatus: 'CREATED',
    onboardedAt: null,
    ...blankAnswers(),
  });
}

const JOB = {
  status: 'EMPLOYED',
  sector: 'EDUCATION',
  companyOrEmployer: 'Harbour School',
  avgMonthlyIncome: '25000',
  avgMonthlyIncomeCurrency: 'HKD',
};

/** Gives an applicant a plain answer to every question. */
export function answerAllQuestions(bank: Bank, customer: Customer) {
  const country = customer.idIssuingCountry;
  const place =
    country === 'HK'
      ? { subdistrict: 'WAN_CHAI', district: 'WAN_CHAI', region: 'HONG_KONG_ISLAND', postalCode: '000000' }
      : { district: 'SHENZHEN', region: 'GUANGDONG', postalCode: '518057' };
  const address = { sourceType: 'RAW', countryCodeISO2: country, unstructuredAddress: '8 Garden Road', ...place };
  Object.assign(customer, {
    residentialAddress: address,
    mailingAddress: { ...address },
    nationalities: [country],
    countryOfBirth: country,
    usCitizenOrGreenCardHolder: false,
    taxInfo: [{ country, taxId: customer.idCardNumber }],
    occupation: country === 'HK' ? JOB : { status: 'RETIRED' },
  });
  Object.assign(findApplication(bank, customer) ?? {}, {
    travelRecord: { sotrDocumentUploadId: 'sample', sotrCustomerDocumentId: 'sample' },
    answers: {
      isMailingSameAsResidential: true,
      accountPurpose: { savings: true },
      anticipatedLevelOfTransaction: { amountRange: 'UNDER_50K', volumeRange: 'UP_TO_30' },
      sourcesOfFund: ['PENSION'],
      sourcesOfIncome: ['PENSION'],
    },
  });
}
