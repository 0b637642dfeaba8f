import { useRef, useState } from 'react';
import type { GoNextHandlerType } from '#/components/flowController/useFlow';
import { resizeImage } from '#/core/files/resizeImage';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { postAvatar } from '#/domain/accounts/avatar/avatarStore';
import { setAvatarId } from '#/domain/accounts/depositsSlice';
import { useAvatarSpec } from '../look/useAvatarSpec';
import { createGoal } from './createGoal';
import type { SubAccountParams } from './subAccountParams';
import { forceUnwrapConfirmedSubAccountParams } from './subAccountParams';

const TAGS = { squad: Squad.PFM, journey: Journey.CREATE_SUB_ACCOUNT };

export function useCreateGoal(params: SubAccountParams) {
  const dispatch = useTypedDispatch();
  const { maxImageSize } = useAvatarSpec();
  const [goalId, setGoalId] = useState<string>();
  const outcomes = useRef<GoNextHandlerType[]>([]);

  // The goal exists by now: a photo that fails leaves it with its pattern.
  async function storePhoto(accountId: string) {
    if (!params.avatar) return;
    try {
      const { avatarId } = await postAvatar(accountId, await resizeImage(params.avatar, maxImageSize));
      dispatch(setAvatarId({ accountId, avatarId }));
    } catch (error) {
      Logger.error(error, {}, TAGS);
    }
  }

  const submission = useSubmission(createGoal, {
    onDone({ id }) {
      void storePhoto(id);
      setGoalId(id);
      outcomes.current[0]?.();
    },
    onProcessing(goal) {
      if (goal) void storePhoto(goal.id);
      outcomes.current[1]?.();
    },
    onRefused(error) {
      Logger.error(error, {}, TAGS);
      outcomes.current[2]?.();
    },
  });

  /** Takes the confirmation's ways on: summary, pending, error. */
  function onConfirmed(handlers: GoNextHandlerType[]) {
    outcomes.current = handlers;
    submission.submit(forceUnwrapConfirmedSubAccountParams(params));
  }

  return { submission, goalId, onConfirmed };
}
