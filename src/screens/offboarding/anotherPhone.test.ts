import { apolloClient } from '#/core/graphql/apolloClient';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import {
  BlockOffboardingCardDocument,
  CancelOffboardingDocument,
  InitOffboardingDocument,
  SubmitOffboardingDocument,
  UpdateOffboardingDocument,
} from './offboarding.generated';
import { rereadOffboarding, submitOffboardingReasons } from './serverActions';

const bank = withLocalBank();

const begin = async () =>
  (await apolloClient.mutate({ mutation: InitOffboardingDocument })).data?.initOffboarding.id ?? '';

test('a closure that another phone begins, cancels or completes is followed', async () => {
  const store = await bindAs(bank, 'frankie');
  const idHere = () => store.getState().offboarding.currentOffboarding?.id;

  let offboardingId = await begin();
  await store.dispatch(rereadOffboarding());
  expect(offboardingId).not.toBe('');
  expect(idHere()).toBe(offboardingId);

  await apolloClient.mutate({ mutation: CancelOffboardingDocument, variables: { offboardingId } });
  await store.dispatch(submitOffboardingReasons({ customReason: 'Moving' }));
  expect(idHere()).toBeUndefined();

  offboardingId = await begin();
  const input = { offboardingId, reason: { customReason: 'Moving' } };
  await apolloClient.mutate({ mutation: UpdateOffboardingDocument, variables: { input } });
  await apolloClient.mutate({ mutation: BlockOffboardingCardDocument, variables: { offboardingId } });
  const variables = { offboardingId, reviewedCashback: 38.6 };
  await apolloClient.mutate({ mutation: SubmitOffboardingDocument, variables });
  await store.dispatch(rereadOffboarding());
  expect(store.getState().auth.extendedStatus).toBe('CLOSED');
});
