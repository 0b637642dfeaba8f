import { View } from 'react-native';
import { AnimationType, getAnimation } from './getAnimation';
import { loadingStyles } from './loadingStyles';
import { Ring } from './Ring';

const SIZES = { LG: 24, M: 24, SM: 16 };

type Props = { color?: 'brand' | 'grey'; size: keyof typeof SIZES };

/** The small indicator inside a control. The control itself tells screen readers that it is busy. */
export function LoadingIndicator({ color, size }: Props) {
  const type = color === 'brand' ? AnimationType.LoadingIndicatorBrand : AnimationType.LoadingIndicatorGrey;

  return (
    <View aria-hidden style={loadingStyles.indicator} testID={type}>
      <Ring animation={getAnimation(type)} size={SIZES[size]} />
    </View>
  );
}
