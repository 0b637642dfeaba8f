import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Rect } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { ContentLoader } from '#/designKit/skeleton/ContentLoader';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = { height: number; width: number; styles?: StyleProp<ViewStyle> };

/**
 * The loader fills the outer view, which has the given width. Vertical padding comes on top of
 * `height`, and `styles` is applied last so it can override both.
 */
export function LoadingCell({ height, width, styles }: Props) {
  return (
    <View style={[{ width, paddingVertical: Spacings.XS }, styles]}>
      <ContentLoader width="100%" height={height} primaryColor={Colors.Supporting.grey200} opacity={0.76}>
        <Rect width={width} height={height} rx={Theme.borderRadius.l} />
      </ContentLoader>
    </View>
  );
}
