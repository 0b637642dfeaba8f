/*
 * Draws a grey circle with a gallery icon that calls `onPress` and has no selected state. It
 * shares `CIRCLE_SIZE` with the pattern circles, so the spacing computed for a row of them holds
 * for it too.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { CIRCLE_SIZE } from './circleSizes';
import './texts';

/** The choice of a photo in place of a pattern. */
export function AvatarCircleOption({ onPress }: { onPress: () => void }) {
  const t = useTranslation();

  return (
    <PressableOpacity aria-label={t('accounts.avatar.choosePhoto')} onPress={onPress}>
      <CircleView size={CIRCLE_SIZE} backgroundColor={Colors.Supporting.grey100}>
        <Icon name="photoGallery" size={40} color={Colors.Supporting.grey700} />
      </CircleView>
    </PressableOpacity>
  );
}
