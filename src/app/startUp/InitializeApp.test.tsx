import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DaonService } from '#/auth/authenticator/DaonService';
import { initApolloGraphqlService } from '#/auth/session/initApolloGraphqlService';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { InitializeApp } from './InitializeApp';
import { startUp } from './startUp';

const bank = withLocalBank();

test.each([
  [{ minimumVersion: '1.0.0' }, 'Try again'],
  [{ minimumVersion: '99.0.0' }, 'Update now'],
])('a start that fails in a version of which the bank says %j offers "%s"', async (release, button) => {
  await createPracticeClient(bank.url).setRelease(release);
  DaonService.isInitialized = false;
  jest.spyOn(RNDaon, 'init').mockResolvedValueOnce(false);
  const store = createTestStore();
  initApolloGraphqlService(store);
  await store.dispatch(startUp());

  await renderWithApp(
    <InitializeApp>
      <Text>The app</Text>
    </InitializeApp>,
    { store },
  );
  expect(await screen.findByText(button)).toBeVisible();
});
