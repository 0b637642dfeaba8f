/*
 * Wraps one offer card with a space below it, which isLast removes. The entry's id is part of the
 * testID, so each offer's card can be told apart.
 */
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import type { DiscoverOfferFragment } from '#/domain/content/posts/posts.generated';
import { FeaturedOfferV2 } from './FeaturedOfferV2';

export const OffersSection = ({ offer, isLast = false }: { offer: DiscoverOfferFragment; isLast?: boolean }) => (
  <View style={!isLast && styles.space} testID={`ContentfulDiscoverOfferCard-${offer.sys.id}`}>
    <FeaturedOfferV2 {...offer} />
  </View>
);

const styles = StyleSheet.create({ space: { marginBottom: Spacings.SM } });
