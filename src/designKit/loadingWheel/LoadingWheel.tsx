/*
 * Shows a ring in the middle of a square and announces it to screen readers as loading progress.
 * The colour passes through the ground's ink before it reaches the ring.
 */
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { useInk } from '#/designKit/styleThemes/ground';
import { WHEEL_ANIMATION } from './getAnimation';
import { loadingStyles, WHEEL_SIZE } from './loadingStyles';
import { Ring } from './Ring';

/**
 * The ring's share of the side: a wheel of 40 holds a ring of 32.
 */
const RING_SHARE = 0.8;

type Props = { size?: number; color?: string; testID?: string };

export function LoadingWheel({ size, color = WHEEL_ANIMATION.color, testID }: Props) {
  const t = useTranslation();
  const ink = useInk(color);
  // A size of 0 also falls back to the standard one.
  const side = size || WHEEL_SIZE;

  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('common.loading')}
      style={[loadingStyles.wheel, { width: side, height: side }]}
      testID={testID}
    >
      <Ring animation={{ ...WHEEL_ANIMATION, color: ink }} size={Math.round(side * RING_SHARE)} />
    </View>
  );
}
