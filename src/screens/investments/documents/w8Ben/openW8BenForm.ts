import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentW8BenFormStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import { InvestmentW8BenFormDocument } from '../documents.generated';

const INTERVAL = 1000;
const MAX_TRIES = 20;

async function readForm() {
  const { data } = await apolloClient.query({ query: InvestmentW8BenFormDocument, fetchPolicy: 'no-cache' });
  if (!data?.investmentW8BenForm) throw new Error('There is no form.');
  return data.investmentW8BenForm;
}

type Form = Awaited<ReturnType<typeof readForm>>;

const wait = () => new Promise((resolve) => setTimeout(resolve, INTERVAL));
const isWaitingShown = () => NavigationService.getCurrentRouteName() === Routes.InvestmentsW8BenFormWaiting;

const show = (pdfBase64Data: string, entryPoint: RouteName) =>
  NavigationService.navigateWithParams(Routes.InvestmentsW8BenStack, {
    screen: Routes.InvestmentsW8BenForm,
    params: { pdfBase64Data, entryPoint },
  });

/** What failed has no form to wait for. */
function leaveWaiting(entryPoint: RouteName, error: unknown): never {
  if (isWaitingShown()) NavigationService.popTo(entryPoint);
  throw error;
}

/** Shows the waiting page while the bank prepares the form, then the form. A failure returns to `entryPoint`. */
async function waitForForm(form: Form, entryPoint: RouteName): Promise<void> {
  NavigationService.navigateWithParams(Routes.InvestmentsW8BenStack, {
    screen: Routes.InvestmentsW8BenFormWaiting,
    params: { w8BenType: form.type, entryPoint },
  });
  try {
    for (let tries = 0; form.status === InvestmentW8BenFormStatus.Preparing; tries++) {
      if (tries === MAX_TRIES) throw new Error('The form took too long.');
      await wait();
      // The customer has gone elsewhere. Whoever comes back to the waiting page asks again.
      if (!isWaitingShown()) return;
      form = await readForm();
    }
    if (!form.pdfBase64) throw new Error('The form is empty.');
    if (isWaitingShown()) show(form.pdfBase64, entryPoint);
  } catch (error) {
    leaveWaiting(entryPoint, error);
  }
}

/** Opens the form, or the page that waits for it. */
export async function openW8BenForm(entryPoint: RouteName): Promise<void> {
  const runInFront = startInFront();
  const form = await readForm().catch((error) => leaveWaiting(entryPoint, error));
  runInFront(() => {
    if (form.pdfBase64) show(form.pdfBase64, entryPoint);
    else void waitForForm(form, entryPoint);
  });
}
