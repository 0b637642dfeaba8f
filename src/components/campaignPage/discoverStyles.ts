import { StyleSheet } from 'react-native';
import { getDefaultImageHeight } from '#/designKit/campaignTemplate/imageHeights';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';
import { Theme } from '#/designKit/theme/Theme';

/** Between two items of a horizontal list. */
export const SEPARATOR_SIZE = Spacings.S;

export const baseWrapperStyles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.Supporting.background },
});

/** Room for the shadows of the cards in a list, which clips what stands over its edges. */
const SHADOW_ROOM = Spacings.M;

export const sharedStyles = StyleSheet.create({
  commonThumbContainer: { width: 264 },
  commonAltContainer: { width: 200 },
  commonAltLoadingContainer: { width: 200 },
  flatListContainer: { paddingHorizontal: Spacings.L, paddingVertical: SHADOW_ROOM },
  flatList: { marginVertical: -SHADOW_ROOM, flexGrow: 0 },
});

/** Of a campaign's banner. The page lies over its lower half. */
export function getBannerStyles(select: SelectOnScreenHeightSize) {
  const height = getDefaultImageHeight(select);
  return { header: undefined, headerImg: { width: '100%', height, marginBottom: -height / 2 } } as const;
}

/** Of pages that lie as a card over their picture. */
export const getCommonDiscoverStyles = (select: SelectOnScreenHeightSize) =>
  StyleSheet.create({
    cardContainer: { flex: 1, backgroundColor: Colors.Primary.white },
    content: { flexGrow: 1, paddingTop: getDefaultImageHeight(select), paddingBottom: Theme.bottomSpace },
    dateContainer: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
    divider: { marginVertical: Spacings.S },
    completedPillContainer: { alignSelf: 'flex-start', paddingVertical: Spacings.XXS },
  });
