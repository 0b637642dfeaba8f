/*
 * Draws one item of a group, either as a merchant's card or as the thumb of a post. The check of
 * itemType narrows the union, so whatever is not a featured post is passed on as a merchant. A
 * post leads to its deeplink when it has one, through the launcher that the popup shares, and to
 * its own page otherwise.
 */
import { View } from 'react-native';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { SelectedMerchantItem } from '../../merchants/list/SelectedMerchantItem';
import { FeaturedThumb } from '../../thumbs/FeaturedThumb';
import { type GroupedItem, type GroupedPost, ItemType } from './GroupedItem';

export function GroupedFeaturedPostItem({ item }: { item: GroupedItem }) {
  if (item.itemType === ItemType.featuredPost) return <GroupedFeaturedPostPost item={item} />;
  return (
    <View testID="SelectedMerchantCard">
      <SelectedMerchantItem merchant={item} size="LG" />
    </View>
  );
}

export function GroupedFeaturedPostPost({ item }: { item: GroupedPost }) {
  const launcher = useLaunchUrl();
  const backgroundImage = { uri: item.coverImageUrl ?? '' };

  // The title and the picture travel along, so the page has them before the post has loaded. The
  // entry's id goes with the slug, as a post without a slug passes an empty one.
  const open = () =>
    NavigationService.navigateWithParams(Routes.DiscoverFeatured, {
      featuredPostMetadata: {
        title: item.title ?? undefined,
        backgroundImage,
        entryId: item.id,
        slug: item.slug ?? '',
      },
      navAnimation: NavigationAnimation.FromBottom,
    });

  return (
    <View>
      <FeaturedThumb
        backgroundImage={backgroundImage}
        title={item.title ?? ''}
        postId={item.id}
        onPressTouchable={item.deeplinkUrl ? launcher.onPressCta(item.deeplinkUrl) : open}
      />
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}
