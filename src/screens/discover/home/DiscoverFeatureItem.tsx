/*
 * Draws one featured post as a thumbnail that opens the post when pressed, and the placeholder
 * that stands in for it during loading. Both use the same container style, so they take their
 * place in a list alike.
 */
import { View } from 'react-native';
import { sharedStyles } from '#/components/campaignPage/discoverStyles';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { FeaturedPostThumbnail } from '#/domain/content/posts/formatFeaturedData';
import { FeaturedThumb, FeaturedThumbLoading } from '../thumbs/FeaturedThumb';

export function DiscoverFeatureItem({ item }: { item: FeaturedPostThumbnail }) {
  const { id, title, coverImage, slug } = item;
  // The title and cover image travel along with the id and slug, so the post screen receives what
  // the thumbnail already had.
  const open = () =>
    NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
      featuredPostMetadata: { title, backgroundImage: coverImage, entryId: id, slug },
      navAnimation: NavigationAnimation.FromBottom,
      source: 'Discover',
    });
  return (
    <View style={sharedStyles.commonThumbContainer}>
      <FeaturedThumb title={title} backgroundImage={coverImage} postId={id} onPressTouchable={open} />
    </View>
  );
}

export const DiscoverFeatureLoading = () => (
  <View style={sharedStyles.commonThumbContainer}>
    <FeaturedThumbLoading />
  </View>
);
