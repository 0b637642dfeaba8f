import { press, see } from '../support/controls.ts';
import type { Phone } from '../support/stage.ts';

/** From the approval of the credit to the page after the payout. Needs the option `clock`. */
export async function takeSignUpLoan(phone: Phone, checkCalculator: () => Promise<void>) {
  const { page } = phone;
  await press(page, 'Continue to my loan');
  await page.getByTestId('debt-secured').getByText('No', { exact: true }).click();
  await page.getByTestId('debt-unsecured').getByText('No', { exact: true }).click();
  await press(page, 'Next');
  await phone.passTimeUntil(page.getByTestId('loanIllustration'));
  await checkCalculator();
  await press(page, 'Next');
  await page.getByText('Studies').click();
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Loan name' }).fill('First loan');
  await press(page, 'Next');
  await page.getByText('I have read the Key Facts Statement').click();
  await page.getByText('I agree to the loan terms').click();
  await press(page, 'Next');
  await press(page, 'Confirm and apply');
  await phone.passTimeUntil(page.getByText('The money is in your account'));
  await press(page, 'Done');
  await see(page, 'You’re all set');
}
