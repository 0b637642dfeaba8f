import { NavigationContainer } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Text } from '#/designKit/text/Text';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { WithRepaymentSources } from './WithRepaymentSources';

const bank = withLocalBank();

test('the outcome of a repayment stays when the accounts cannot be read again after it', async () => {
  await renderWithApp(
    <NavigationContainer>
      <WithRepaymentSources>{() => <Text type="H4BoldBlack">Repayment made</Text>}</WithRepaymentSources>
    </NavigationContainer>,
    { store: await bindAs(bank, 'ada') },
  );
  await waitFor(() => screen.getByText('Repayment made'), { timeout: 10_000 });
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'Accounts', times: 99 });
  await act(refetchActivitiesAndBalances);
  screen.getByText('Repayment made');
});
