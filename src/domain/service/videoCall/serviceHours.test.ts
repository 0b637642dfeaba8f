import { apolloClient } from '#/core/graphql/apolloClient';
import { createTestStore } from '#testing/createTestStore';
import { requireVideoServiceHour } from './serviceHours';
import { VideoCallErrorCodes } from './VideoCallErrors';

test('a call needs an agent now, whatever was found earlier', async () => {
  const { dispatch } = createTestStore();
  const answer = (isServiceHour: boolean) =>
    jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { twilioVideoServiceHour: { isServiceHour } } });
  answer(true);
  await dispatch(requireVideoServiceHour());
  answer(false);
  await expect(dispatch(requireVideoServiceHour())).rejects.toMatchObject({
    errorCode: VideoCallErrorCodes.OutOfServiceHour,
  });
});
