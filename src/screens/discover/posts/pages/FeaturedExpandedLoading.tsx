/*
 * Draws grey bars in the shape of a title, a rule and a few lines of text, sized from the width of
 * the window. It sets the page's side margins itself, so a parent that has them already must
 * cancel them, as FeaturedPost does.
 */
import { View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

/** Stands in for a post or a campaign while it loads. */
export function FeaturedExpandedLoading() {
  // The bars have fixed widths, so both margins are taken off first. If 300 remain, the title bars
  // are 100 and 200 wide, and the text lines run from 300 through 200 down to 100. The shares also
  // serve as keys and must differ.
  const width = useDimensions().width - 2 * Spacings.L;
  return (
    <View style={{ marginHorizontal: Spacings.L }} testID="FeaturedExpandedLoading">
      <RectangleLoadingSkeleton width={width / 3} height={16} borderRadius="l" />
      <RectangleLoadingSkeleton
        width={width / 1.5}
        height={24}
        borderRadius="l"
        containerStyle={{ marginTop: Spacings.S, marginBottom: Spacings.M }}
      />
      <RectangleLoadingSkeleton
        width={width}
        height={2}
        borderRadius="s"
        containerStyle={{ marginBottom: Spacings.M }}
      />
      {[1, 1.15, 1.35, 1.5, 2, 3].map((share) => (
        <RectangleLoadingSkeleton
          key={share}
          width={width / share}
          height={14}
          borderRadius="m"
          containerStyle={{ marginBottom: Spacings.SM }}
        />
      ))}
    </View>
  );
}
