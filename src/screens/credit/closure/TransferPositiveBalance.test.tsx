import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { generateRequestId } from '#/core/graphql/generateRequestId';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { CloseCreditAccountFlow } from './CloseCreditAccountFlow';
import { TransferPositiveBalanceDocument } from './closure.generated';
import { TransferPositiveBalanceFlow } from './TransferPositiveBalanceFlow';

const bank = withLocalBank();

const moveElsewhere = () =>
  apolloClient.mutate({
    mutation: TransferPositiveBalanceDocument,
    variables: { input: { amount: 500, currency: CurrencyCode.HKD } },
    context: { requestId: generateRequestId() },
  });

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

async function open(flow: ReactElement) {
  await createPracticeClient(bank.url).scenario('grace', 'credit-overpaid');
  const store = await bindAs(bank, 'grace');
  await renderWithApp(<NavigationContainer>{flow}</NavigationContainer>, { store });
}

test('what another phone has moved out of Kiv Credit is not offered again', async () => {
  await open(<TransferPositiveBalanceFlow />);
  await screen.findByText(/^Move 500.00/);
  await moveElsewhere();
  await press('Next');
  await screen.findByText(/^Move 0.00/);
});

test('the closing goes on once another phone has moved out what stood in its way', async () => {
  const Stack = createNativeStackNavigator();
  await open(
    <Stack.Navigator>
      <Stack.Screen name="Closing" component={CloseCreditAccountFlow} />
    </Stack.Navigator>,
  );
  await press('Yes, continue');
  await press('Move out 500.00 HKD');
  await moveElsewhere();
  await press('Back');
  await screen.findByText('Before you go');
});
