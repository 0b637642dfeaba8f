import { resizeImage } from '#/core/files/resizeImage';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import { deleteAvatar, postAvatar } from '#/domain/accounts/avatar/avatarStore';
import { UpdateGoalAccountDocument } from '../goals.generated';
import type { Target } from '../target/TargetFields';

/** What it leaves out stays as it is at the bank. A target that is `undefined` is taken away. */
export type GoalUpdate = Target & {
  id: string;
  name?: string;
  backgroundPattern?: string;
  avatar?: PickedImage;
  removeAvatar?: boolean;
};

/** `bankPhoto` is the address of the photo that the bank holds for the goal. */
export async function updateSubAccountWithAvatar(input: GoalUpdate, maxImageSize: number, bankPhoto: string | null) {
  const { id, name, backgroundPattern, targetAmount = null, goalEndDate, avatar, removeAvatar } = input;
  // First, so that a photo that cannot be used does not cost the old one.
  const resized = avatar && (await resizeImage(avatar, maxImageSize));
  if (removeAvatar) await deleteAvatar(id, bankPhoto);
  const stored = resized && (await postAvatar(id, resized));

  const { data } = await apolloClient.mutate({
    mutation: UpdateGoalAccountDocument,
    variables: {
      input: {
        id,
        name,
        backgroundPattern,
        ...('targetAmount' in input && { targetAmount }),
        ...('goalEndDate' in input && { goalEndDate: goalEndDate?.toISOString() ?? null }),
      },
    },
  });
  if (!data?.updateGoalAccount) throw new Error('The bank did not confirm the change.');
  return { avatarId: stored?.avatarId };
}
