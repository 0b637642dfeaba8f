import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { RdxPendingValidationRequestsDocument } from '../alerts.generated';
import { answerVerification } from './answerVerification';
import { RdxOobVerificationFlow } from './RdxOobVerificationFlow';

const bank = withLocalBank();

afterEach(() => jest.useRealTimers());

test.each([
  ['was approved in another window', true, 'Purchase approved'],
  ['nobody has answered', false, 'Time ran out'],
])('a request that %s says so when its time is up, also after a failure', async (_, isApprovedElsewhere, ending) => {
  const practice = createPracticeClient(bank.url);
  const store = await bindAs(bank, 'ada');
  await practice.scenario('ada', 'card-verification');
  const { data } = await apolloClient.query({
    query: RdxPendingValidationRequestsDocument,
    fetchPolicy: 'network-only',
  });
  const stepUpRequestId = data?.rdxPendingValidationRequests[0]?.stepUpRequestId ?? '';

  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const route = { key: 'request', name: 'RdxOobVerification', params: { stepUpRequestId } } as const;
  await renderWithApp(<RdxOobVerificationFlow route={route} />, { store });
  await waitFor(() => expect(screen.getByText('Time left')).toBeOnTheScreen());

  if (isApprovedElsewhere) await answerVerification.send({ stepUpRequestId, approve: true }, 'elsewhere');
  await practice.advanceClock({ seconds: 121 });
  await practice.addFault({ kind: 'drop', operation: 'RdxRequest' });
  await passTime(121_000);
  await waitFor(() => expect(screen.getByText('Try again')).toBeOnTheScreen());
  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Time left')).toBeNull();
  await waitFor(() => expect(screen.getByText(ending)).toBeOnTheScreen());
});
