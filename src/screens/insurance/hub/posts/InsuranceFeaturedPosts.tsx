import '../texts';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import type { FeaturedPostThumbnail } from '#/screens/discover/featured/formatFeaturedData';
import { useFeaturedItem } from '#/screens/discover/featured/useFeaturedItem';
import { DividedList } from '../../policies/page/DividedList';
import { drawerStyles } from '../../policies/page/drawerStyles';
import { PolicyRowContainer } from '../rows/PolicyRowContainer';

const PICTURE_SIZE = 56;

function PostBody({ slug }: { slug: string }) {
  const { featuredPost, isLoading, refetch } = useFeaturedItem({ slug });
  if (featuredPost) return <Markdown>{featuredPost.body}</Markdown>;
  return isLoading ? (
    <RectangleLoadingSkeleton width="100%" height={3 * PICTURE_SIZE} />
  ) : (
    <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
  );
}

export function InsuranceFeaturedPosts({ posts }: { posts: readonly FeaturedPostThumbnail[] }) {
  const t = useTranslation();
  const drawer = useIsVisible();
  const [chosen, setChosen] = useState<FeaturedPostThumbnail>();

  function read(post: FeaturedPostThumbnail) {
    setChosen(post);
    drawer.show();
  }

  return (
    <Module headerTitle={t('insurance.insuranceHub.posts.title')}>
      <DividedList items={posts} keyOf={({ id }) => id}>
        {(post) => (
          <PolicyRowContainer handleOnPress={() => read(post)}>
            <Image
              aria-hidden
              source={{ uri: capContentfulImageWidth(post.coverImage.uri, 3 * PICTURE_SIZE) }}
              style={styles.picture}
            />
            <View style={styles.title}>
              <Text type="Label1MediumBlack">{post.title}</Text>
            </View>
            <Icon name="chevronForward" size={16} />
          </PolicyRowContainer>
        )}
      </DividedList>
      <ScrollViewDrawer
        contentContainerStyle={drawerStyles.body}
        isVisible={drawer.isVisible}
        title={chosen?.title}
        onDismiss={drawer.hide}
        primaryBtn={{ label: t('common.gotIt'), onPress: drawer.hide }}
      >
        {chosen && <PostBody slug={chosen.slug} />}
      </ScrollViewDrawer>
    </Module>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Insurance.Background,
  },
  title: { flex: 1 },
});
