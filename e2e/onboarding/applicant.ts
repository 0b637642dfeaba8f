import { CAST, type CastName } from '../../bank/customer/cast.ts';
import type { Application } from '../../bank/onboarding/applications.ts';
import { answerAllQuestions, reopenApplication } from '../../bank/testing/sampleAnswers.ts';
import { logIn } from '../support/signIn.ts';
import type { Phone } from '../support/stage.ts';

/** Makes the customer of a phone at its login screen an applicant who left off at this step, and logs them in. */
export async function resumeAt(phone: Phone, name: CastName, currentState: string, answer?: typeof answerAllQuestions) {
  const customer = phone.bank.state.customers[CAST[name].id];
  if (!customer) throw new Error(`The bank does not know ${name}.`);
  reopenApplication(phone.bank, customer);
  answer?.(phone.bank, customer);

  const position = {
    currentState,
    stateHistory: [],
    isInConfirmation: currentState === 'CONFIRMATION_SCREEN',
    journeyType: phone.bank.state.applications[customer.id]?.journeyType,
    idDocumentType: customer.idType,
  };
  await phone.page.evaluate((stored) => localStorage.setItem('kiv.app.ONBOARDING', stored), JSON.stringify(position));
  await logIn(phone);
  return customer;
}

/** Iris stands at the review, with the phone number that chooses her story. */
export const reviewAsIris = (phone: Phone, ending: string, application?: Partial<Application>) =>
  resumeAt(phone, 'iris', 'CONFIRMATION_SCREEN', (bank, iris) => {
    answerAllQuestions(bank, iris);
    Object.assign(iris, { nickname: 'Iris', phoneNumber: { countryCode: '+852', number: `612345${ending}` } });
    Object.assign(bank.state.applications[iris.id] ?? {}, { accepted: { terms: '1' } }, application);
    bank.state.identityChecks.push({
      id: 'check',
      customerId: iris.id,
      createdAt: '',
      documentType: 'HKID',
      result: 'PASSED',
    });
  });
