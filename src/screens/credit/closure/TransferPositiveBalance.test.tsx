import { fireEvent, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { TransferPositiveBalanceDocument } from './closure.generated';
import { TransferPositiveBalanceFlow } from './TransferPositiveBalanceFlow';

const bank = withLocalBank();

test('what another phone has moved out of Kiv Credit is not offered again', async () => {
  await createPracticeClient(bank.url).scenario('grace', 'credit-overpaid');
  const store = await bindAs(bank, 'grace');
  await renderWithApp(<TransferPositiveBalanceFlow />, { store });
  await screen.findByText(/^Move 500.00/);

  await apolloClient.mutate({
    mutation: TransferPositiveBalanceDocument,
    variables: { input: { amount: 500, currency: CurrencyCode.HKD } },
    context: { requestId: 'elsewhere' },
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await screen.findByText(/^Move 0.00/);
});
