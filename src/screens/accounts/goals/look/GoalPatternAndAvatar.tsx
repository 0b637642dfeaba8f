/*
 * Lets the customer pick a pattern or a photo for a goal and shows the choice in the preview.
 * `LookPicker` reports a choice, the caller stores it, and the new props bring it back to both.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { GoalAvatarPreview } from '../avatar/GoalAvatarPreview';
import { CreateAccountNamePatternAndAvatar } from './CreateAccountNamePatternAndAvatar';
import { LookPicker } from './LookPicker';

type Props = {
  name: string | undefined;
  pattern: string | undefined;
  avatar?: PickedImage;
  patterns?: readonly BackgroundPatternType[];
  enableUploadAvatar?: boolean;
  /**
   * Gets only the fields that change; `avatar: undefined` is an explicit removal and must not be
   * skipped when merging.
   */
  updateSubAccountParams: (params: { backgroundPattern?: string; avatar?: PickedImage }) => void;
  onNextPress: () => void;
};

export function GoalPatternAndAvatar({ patterns, enableUploadAvatar = true, updateSubAccountParams, ...page }: Props) {
  const t = useTranslation();
  const { pattern, avatar } = page;
  // Either a pattern or a photo is enough to go on. With a photo chosen the picker marks no
  // pattern, even if one is still stored.
  return (
    <CreateAccountNamePatternAndAvatar
      {...page}
      title={t('accounts.create.look.title')}
      isNextDisabled={!pattern && !avatar}
    >
      <LookPicker
        patterns={patterns}
        pattern={avatar ? undefined : pattern}
        // A photo always wins over a pattern, so it has to go.
        onPattern={(backgroundPattern) => updateSubAccountParams({ backgroundPattern, avatar: undefined })}
        onPhoto={enableUploadAvatar ? (photo) => updateSubAccountParams({ avatar: photo }) : undefined}
      />
      {avatar && <GoalAvatarPreview image={avatar} />}
    </CreateAccountNamePatternAndAvatar>
  );
}
