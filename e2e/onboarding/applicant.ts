import { CAST, type CastName } from '../../bank/customer/cast.ts';
import { type answerAllQuestions, reopenApplication } from '../../bank/onboarding/questions/sampleAnswers.ts';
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
    journeyType: 'DEFAULT',
    idDocumentType: customer.idType,
  };
  await phone.page.evaluate((stored) => localStorage.setItem('kiv.app.ONBOARDING', stored), JSON.stringify(position));
  await logIn(phone);
  return customer;
}
