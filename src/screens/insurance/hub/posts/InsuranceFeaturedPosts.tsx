/*
 * Shows featured posts as a column of banners and opens the chosen one in a drawer. A press stores
 * the post's thumbnail and shows the drawer, which takes its title from the thumbnail while
 * PostBody loads the text by slug. One drawer serves all the banners, so the chosen post lives in
 * the state of the list.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Markdown } from '#/designKit/markdown/Markdown';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FeaturedPostThumbnail } from '#/domain/content/posts/formatFeaturedData';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { drawerStyles } from '../../policies/page/drawerStyles';
import { CROSS_SALES_IMAGE_SIZE, CrossSalesBannerUi } from '../overviews/CrossSalesBannerUi';

/**
 * Banners alternate by position: the first, at index 0, has its image on the left, the second on
 * the right.
 */
const LOOKS = {
  even: { variant: 'imageLeft', backgroundColor: Colors.Insurance.Background },
  odd: { variant: 'imageRight', backgroundColor: Colors.Supporting.selection },
} as const;

function PostBody({ slug }: { slug: string }) {
  const { featuredPost, isLoading, refetch } = useFeaturedItem({ slug });
  // Checked before isLoading, so a post already at hand stays on screen during a new request. With
  // no post and no loading, the error block offers a retry, which also covers an answer without a
  // post.
  if (featuredPost) return <Markdown>{featuredPost.body}</Markdown>;
  return isLoading ? (
    <RectangleLoadingSkeleton width="100%" height={168} />
  ) : (
    <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
  );
}

export function InsuranceFeaturedPosts({ posts }: { posts: readonly FeaturedPostThumbnail[] }) {
  const t = useTranslation();
  const drawer = useIsVisible();
  // Dismissing the drawer leaves this set, so title and body do not vanish with the press that
  // hides it. Until the first choice PostBody is not mounted and requests nothing.
  const [chosen, setChosen] = useState<FeaturedPostThumbnail>();

  function read(post: FeaturedPostThumbnail) {
    setChosen(post);
    drawer.show();
  }

  // Banner images are requested at up to three times the banner's image size, which suits screens
  // with three pixels to a layout unit.
  return (
    <View style={styles.posts}>
      <Text type="H4MediumBlack" role="heading">
        {t('insurance.insuranceHub.posts.title')}
      </Text>
      {posts.map((post, index) => (
        <CrossSalesBannerUi
          key={post.id}
          title={post.title ?? ''}
          image={{ uri: capContentfulImageWidth(post.coverImage.uri, 3 * CROSS_SALES_IMAGE_SIZE) }}
          {...LOOKS[index % 2 === 0 ? 'even' : 'odd']}
          onPress={() => read(post)}
        />
      ))}
      <ScrollViewDrawer
        contentContainerStyle={drawerStyles.body}
        isVisible={drawer.isVisible}
        title={chosen?.title}
        onDismiss={drawer.hide}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: drawer.hide }}
      >
        {chosen && <PostBody slug={chosen.slug} />}
      </ScrollViewDrawer>
    </View>
  );
}

const styles = StyleSheet.create({ posts: { gap: Spacings.SM } });
