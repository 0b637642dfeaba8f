/*
 * Provides grey placeholders for full-width campaign cards and section titles, singly or put
 * together as a section.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * A fixed height, whereas the real card's follows from its width and texts.
 */
export const LOADING_HEIGHT = 230;

/**
 * All props are spacing, so they go whole to the container and leave the rectangle's size alone.
 */
export const CampaignCardLoading = (spacing: SpacingProps) => (
  <RectangleLoadingSkeleton
    width="100%"
    height={LOADING_HEIGHT}
    borderRadius="xl"
    containerStyle={getSpacingStyle(spacing)}
  />
);

export const SectionTitleLoading = () => (
  <RectangleLoadingSkeleton width={200} height={28} borderRadius="circular" containerStyle={styles.title} />
);

/** Stands for a section of campaigns. */
export const Loading = () => (
  <View style={styles.section}>
    <SectionTitleLoading />
    <CampaignCardLoading marginBottom="L" />
    <CampaignCardLoading marginBottom="L" />
  </View>
);

/**
 * The last card's bottom margin adds to the section's own padding, which leaves twice L at the
 * end.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  title: { marginBottom: Spacings.M },
});
