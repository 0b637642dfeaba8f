import { apolloClient } from '#/core/graphql/apolloClient';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { CancelOffboardingDocument, InitOffboardingDocument } from './offboarding.generated';
import { rereadOffboarding, submitOffboardingReasons } from './serverActions';

const bank = withLocalBank();

test('a closure that another phone begins or cancels is followed', async () => {
  const store = await bindAs(bank, 'frankie');
  const idHere = () => store.getState().offboarding.currentOffboarding?.id;

  const { data } = await apolloClient.mutate({ mutation: InitOffboardingDocument });
  const offboardingId = data?.initOffboarding.id ?? '';
  await store.dispatch(rereadOffboarding());
  expect(offboardingId).not.toBe('');
  expect(idHere()).toBe(offboardingId);

  await apolloClient.mutate({ mutation: CancelOffboardingDocument, variables: { offboardingId } });
  await store.dispatch(submitOffboardingReasons({ customReason: 'Moving' }));
  expect(idHere()).toBeUndefined();
});
