/*
 * Renders the statement screens against a local bank and checks what they show when accounts
 * cannot be read and when a credit line is closed.
 */
import { screen } from '@testing-library/react-native';
import { AccountType } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { CreditStatement } from './credit/CreditStatement';
import { StatementListScreen } from './StatementListScreen';

const bank = withLocalBank();

test('nobody reads that they have no automatic repayment when the accounts could not be read', async () => {
  // The fault is set before the screen renders and lasts for 100 calls, so repeated reads fail as
  // well.
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'Accounts', times: 100 });
  const store = await bindAs(bank, 'ada');
  await renderWithApp(<StatementListScreen accountType={AccountType.Credit} showOffboardingInsightBox={false} />, {
    store,
  });
  // Waiting for texts that do appear comes first; on a screen still loading, the absence checked
  // at the end would prove nothing.
  await screen.findByText('Repayment rules', {}, { timeout: 10_000 });
  await screen.findByText('Next statement date');
  expect(screen.queryByText('No automatic repayment yet')).toBeNull();
});

test('the statements of a closed credit line stand beside those of the accounts', async () => {
  await createPracticeClient(bank.url).scenario('ada', 'credit-closed');
  const store = await bindAs(bank, 'ada');
  await renderWithApp(<StatementListScreen accountType={AccountType.Casa} showOffboardingInsightBox={false} />, {
    store,
  });
  await screen.findByText('Credit statements', {}, { timeout: 10_000 });
  // The first screen is removed so that the button found next can only come from the second. The
  // pattern accepts a name such as "5 March 2024".
  await screen.unmount();
  await renderWithApp(<CreditStatement showOffboardingInsightBox={false} />, { store });
  await screen.findByRole('button', { name: /^\d+ \w+ 20\d\d$/ }, { timeout: 10_000 });
});
