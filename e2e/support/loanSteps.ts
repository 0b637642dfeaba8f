import { expect, type Page } from '@playwright/test';
import type { FaultInput } from '../../bank/frame/faults.ts';
import { button, press, see } from './controls.ts';
import type { Phone } from './stage.ts';
import { passNextStepUpBySms, stepUpDialog } from './stepUp.ts';

/** From the name step to the confirmation. Without a name, the suggested one stays. */
export async function nameAndAgree(page: Page, name?: string) {
  await see(page, 'Give your loan a name');
  if (name) await page.getByRole('textbox', { name: 'Loan name' }).fill(name);
  await press(page, 'Next');
  await see(page, 'Before you borrow');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByText('I have read the Key Facts Statement').click();
  await page.getByText('I agree to the loan terms').click();
  await press(page, 'Next');
}

/** From the purpose step to the confirmation. */
export async function fillIn(page: Page, name: string) {
  await page.getByText('Studies').click();
  await press(page, 'Next');
  await nameAndAgree(page, name);
}

/** Sends the application, and passes the step-up that new money needs. A fault meets what is sent after it. */
export async function confirmLoan(phone: Phone, fault?: FaultInput) {
  await button(phone.page, 'Confirm and apply').dblclick();
  await stepUpDialog(phone.page).waitFor();
  if (fault) await phone.practice.addFault(fault);
  await passNextStepUpBySms(phone);
}
