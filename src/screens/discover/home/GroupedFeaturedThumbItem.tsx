/*
 * Binds a group's thumbnail to its screen: a press passes the whole item along as thumb. The key
 * function sits beside it for whoever draws several of them.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { type GroupedFeaturedPostThumbnail, GroupedFeaturedThumb } from '../thumbs/GroupedFeaturedThumb';

export const GroupedFeaturedThumbKeyExtractor = ({ id }: GroupedFeaturedPostThumbnail) => id;

export const GroupedFeaturedThumbItem = ({ item }: { item: GroupedFeaturedPostThumbnail }) => (
  <GroupedFeaturedThumb
    item={item}
    onPress={() => NavigationService.navigateWithParams(Routes.DiscoverGroupedFeaturedPost, { thumb: item })}
  />
);
