/*
 * Draws grey placeholders in the shape of text that is still loading, one for bulleted lists and
 * one for article sections. Both repeat their bars by count and work without props.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Turns a count into keys to map over: 3 gives `[0, 1, 2]`, and 0 gives an empty array.
 */
const placesOf = (count: number) => Array.from({ length: count }, (_, place) => place);

/** Stands in for a list with bullets. */
export function BulletListLoadingSkeleton({ numSections = 4 }: { numSections?: number }) {
  return (
    <View style={styles.sections}>
      {placesOf(numSections).map((place) => (
        <View key={place} style={styles.item}>
          <RectangleLoadingSkeleton width="90%" height={14} borderRadius="m" />
          <RectangleLoadingSkeleton width="80%" height={14} borderRadius="m" />
        </View>
      ))}
    </View>
  );
}

type SectionProps = { numBodyLines?: number; marginBottom?: keyof typeof Spacings };

/** Stands in for a section of an article: its title and text. */
export function ArticleSectionLoadingSkeletonSection({ numBodyLines = 5, marginBottom }: SectionProps) {
  // Without `marginBottom` the style is `undefined`, which React Native accepts. The comparison
  // with 0 yields `false`, which renders nothing, whereas a bare 0 would be rendered as text
  // outside a `Text`. It also drops the body's top margin when there are no lines.
  return (
    <View style={marginBottom && { marginBottom: Spacings[marginBottom] }}>
      <RectangleLoadingSkeleton width="90%" height={30} borderRadius="l" />
      {numBodyLines > 0 && (
        <View style={styles.body}>
          {placesOf(numBodyLines).map((place) => (
            <RectangleLoadingSkeleton key={place} width="100%" height={16} borderRadius="l" />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Spacings.M },
  item: { gap: Spacings.S },
  body: { gap: Spacings.M, marginTop: 2 * Spacings.M },
});
