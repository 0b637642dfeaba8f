/*
 * Shows the balance transfer post with its advantages listed as the steps. The hook supplies the
 * post and its loading state, and FeaturedPost receives both together with the list. An icon name
 * the app does not know becomes a tick.
 */
import { View } from 'react-native';
import { isDefined } from '#/components/strings/isDefined';
import { GRADIENT_COLORS_MAP } from '#/designKit/gradientView/gradientNames';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { useBalanceTransferFeaturedPost } from '../lendingPosts';
import { BalanceTransferFeatureLine } from './BalanceTransferFeatureLine';
import { FeaturedPost } from './FeaturedPost';

export function ApplyBalanceTransferPost({ entryId, backgroundImage }: FeaturedPostMetadata) {
  const item = useBalanceTransferFeaturedPost(entryId);
  // Joins the items of all timelines in order: two items, a missing timeline and one more item
  // give three lines. Without a post there are none.
  const features = item.featuredPost?.timelinesCollection?.items
    .flatMap((timeline) => timeline?.itemsCollection?.items ?? [])
    .filter(isDefined);

  return (
    <FeaturedPost
      item={item}
      backgroundImage={backgroundImage}
      steps={
        <View>
          {features?.map(({ title, content, iconName }) => (
            <BalanceTransferFeatureLine
              key={title}
              title={title ?? ''}
              subtitle={content ?? ''}
              iconName={isKivIcon(iconName) ? iconName : 'tick'}
              gradient={GRADIENT_COLORS_MAP.S2BluePurple}
            />
          ))}
        </View>
      }
    />
  );
}
