import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { GetMainCardDocument } from '../cards.generated';
import { readMainCardAgain, refetchCardInfo } from './cardQueries';

const bank = withLocalBank();

test('a reading that began before the card was locked neither answers for a later one nor undoes it', async () => {
  await bindAs(bank, 'ada');
  const send = globalThis.fetch;
  const hasAnswered = Promise.withResolvers<void>();
  const isLocked = Promise.withResolvers<void>();
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await send(...request);
    hasAnswered.resolve();
    await isLocked.promise;
    return answer;
  });
  const opening = refetchCardInfo();
  await hasAnswered.promise;

  await createPracticeClient(bank.url).scenario('ada', 'card-blocked');
  expect(await readMainCardAgain()).toMatchObject({ isBlocked: true });
  isLocked.resolve();
  await opening;
  await waitFor(() =>
    expect(apolloClient.readQuery({ query: GetMainCardDocument })?.customer.mainCard?.isBlocked).toBe(true),
  );
});
