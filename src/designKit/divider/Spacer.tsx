/*
 * Leaves an empty gap of `size`: a width when horizontal, otherwise a height.
 */
import { View } from 'react-native';
import type { LineDirection } from './DashedLine';

type Props = { direction?: LineDirection; size?: number };

export function Spacer({ direction, size = 0 }: Props) {
  return <View style={direction === 'horizontal' ? { width: size } : { height: size }} />;
}
