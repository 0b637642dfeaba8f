/*
 * Looks up a goal's photo in an effect and gives the view its address, together with whether the
 * answer is still awaited. The address stays in local state, while the photo's id goes to the
 * deposits state that the effect depends on.
 */
import { useEffect, useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { files } from '#/platform/files/files';
import { setAvatarId } from '../depositsSlice';
import { getAvatar } from './avatarStore';

async function findPhoto(accountId: string, avatar: string | null | undefined) {
  try {
    const photo = await getAvatar(accountId, avatar);
    return photo && { avatarId: photo.avatarId, sourceUri: files.addressOf(photo.path) };
  } catch (error) {
    Logger.warn(error, {}, { squad: Squad.FX_AND_DEPOSITS, journey: Journey.SAVING_GOALS });
    return undefined;
  }
}

/** A goal's photo. One that cannot be read counts as none. */
export function useAvatar(accountId: string | undefined, avatar: string | null | undefined) {
  const dispatch = useTypedDispatch();
  // Changes when a new photo is stored, and so makes every avatar of the goal look again.
  const storedId = useTypedSelector((state) => accountId && state.deposits.accountIdAvatarId[accountId]);
  const [found, setFound] = useState<{ accountId: string; sourceUri?: string }>();

  useEffect(() => {
    if (!accountId) return;
    // Cleared by the cleanup, so that a slow answer for an earlier goal or address cannot
    // overwrite a later one.
    let isCurrent = true;
    void findPhoto(accountId, avatar).then((photo) => {
      if (!isCurrent) return;
      setFound({ accountId, sourceUri: photo?.sourceUri });
      // storedId is a dependency of this effect, so the comparison is what ends the cycle: once
      // both ids are equal, the next pass dispatches nothing.
      if (photo && photo.avatarId !== storedId) dispatch(setAvatarId({ accountId, avatarId: photo.avatarId }));
    });
    return () => {
      isCurrent = false;
    };
  }, [accountId, avatar, storedId, dispatch]);

  // A result that belongs to another goal counts as not found, so a switch from one goal to the
  // next reports loading and does not show the earlier photo. Without an accountId nothing is
  // loading.
  const isFound = found?.accountId === accountId;
  return { isLoading: Boolean(accountId) && !isFound, sourceUri: isFound ? found?.sourceUri : undefined };
}
