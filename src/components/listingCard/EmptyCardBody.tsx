/*
 * Fills a card with the animated empty state, passing the caller's props through and fixing the
 * image at the module size.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Spacings } from '#/designKit/theme/Spacings';

export function EmptyCardBody(props: Omit<ComponentProps<typeof NoItemsAnimatedView>, 'imageSize'>) {
  return (
    <View style={styles.body}>
      <NoItemsAnimatedView {...props} imageSize="MODULE" />
    </View>
  );
}

/**
 * The padding is needed here because the body of `ListingCard` has none.
 */
const styles = StyleSheet.create({ body: { padding: Spacings.M } });
