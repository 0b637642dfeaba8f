/*
 * Offers a row of patterns and, if the caller takes photos, an option to pick one. A chosen
 * pattern goes out at once, whereas a photo first has to pass through `resizeImage`. The selection
 * is not kept here but comes from `pattern`.
 */
import './texts';
import { View } from 'react-native';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { FileErrorCodes } from '#/core/files/FileErrors';
import { FileSource } from '#/core/files/PickedFile';
import { resizeImage } from '#/core/files/resizeImage';
import { useFilePicker } from '#/core/files/useFilePicker';
import { useTranslation } from '#/core/texts/useTranslation';
import type { PickedImage } from '#/domain/accounts/avatar/avatarStore';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { AvatarCircleOption } from '../avatar/AvatarCircleOption';
import { PatternPaletteCarousel } from '../avatar/PatternPaletteCarousel';

/**
 * Used unless the caller passes its own list.
 */
export const GOAL_PATTERNS: readonly BackgroundPatternType[] = [
  'Circle1',
  'Circle2',
  'Ring1',
  'Ring2',
  'Woosh1',
  'Woosh2',
];

type Props = {
  patterns?: readonly BackgroundPatternType[];
  /** Absent while a photo is chosen. */
  pattern: string | undefined;
  onPattern: (pattern: BackgroundPatternType) => void;
  /** Without it, no photo is offered. */
  onPhoto?: (photo: PickedImage) => void;
};

export function LookPicker({ patterns = GOAL_PATTERNS, pattern, onPattern, onPhoto }: Props) {
  const t = useTranslation();
  const { pick, errorAlert } = useFilePicker();
  const { errorAlert: damageAlert, openErrorAlert } = useErrorAlert();

  // The caller receives the result of `resizeImage`, not the picked file. The failure handler is
  // the second argument of `then`, so an error thrown by `onPhoto` itself is not reported as an
  // unreadable file.
  async function pickPhoto() {
    const photo = await pick(FileSource.Photos);
    if (!photo) return;
    // A damaged one would show as nothing, and the goal would be without it.
    await resizeImage(photo, Infinity).then(onPhoto, () =>
      openErrorAlert({ errorCodeToTranslate: FileErrorCodes.unreadable }),
    );
  }

  // `find` narrows the string to an offered type; a pattern outside the list selects nothing.
  return (
    <View>
      <PatternPaletteCarousel
        aria-label={t('accounts.create.look.title')}
        patterns={patterns}
        selectedPattern={patterns.find((offered) => offered === pattern)}
        onSelect={onPattern}
        photoOption={onPhoto && <AvatarCircleOption onPress={pickPhoto} />}
      />
      {errorAlert}
      {damageAlert}
    </View>
  );
}
