/*
 * Hands its props to a PressableCard with an overlay opacity of zero, so a press lays no tint over
 * the children.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressableCard } from '#/designKit/card/PressableCard';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Shrinks a little under the finger. */
export const TouchableScale = (props: Props) => <PressableCard overlayOpacity={0} {...props} />;
