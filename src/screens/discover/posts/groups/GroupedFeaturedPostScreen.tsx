/*
 * Shows a group's cover with its title, and below it the sections that useGroupedSections loads by
 * the group's slug. The cover comes complete with the route, so it is drawn while the sections are
 * still on their way and a placeholder stands in for them. Pulling down asks for the sections
 * again and leaves the cover as it was. A failed load and an empty group each replace the whole
 * page.
 */
import { ScrollView, View } from 'react-native';
import { DiscoverDetailTopBar } from '#/components/campaignPage/DiscoverDetailTopBar';
import { DetailedErrorPage } from '#/components/errorPages/DetailedErrorPage';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ContentNotFound } from '../ContentNotFound';
import { FeaturedExpandedLoading } from '../pages/FeaturedExpandedLoading';
import { GroupedFeaturedPostSection } from './GroupedFeaturedPostSection';
import { GroupedFeaturedPostTitleBlock } from './GroupedFeaturedPostTitleBlock';
import { keyExtractor } from './GroupedItem';
import { HeaderBackgroundView } from './HeaderBackgroundView';
import { useGroupedSections } from './useGroupedSections';

/**
 * A least height only: a long title or description makes the header grow instead of being cut off.
 */
const HEADER_HEIGHT = 364;
/** From the picture into the page. It is light enough for black texts before they begin. */
const BAND = {
  colors: [0, 0.9, 1].map((opacity) => colorOfOpacity(Colors.Supporting.background, opacity)),
  locations: [0, 0.3, 1],
} as const;
/**
 * Falls from 45 percent black at the upper edge of the cover to nothing, over the top 40 percent
 * of its height.
 */
const TOP_SHADE = [colorOfOpacity(Colors.Primary.black, 0.45), Colors.Primary.transparent];

/** The posts of a group, under the cover that the customer pressed. */
export function GroupedFeaturedPostScreen({ route }: ScreenProps<'DiscoverGroupedFeaturedPost'>) {
  const { thumb } = route.params;
  const styles = useStyles();
  const { data: sections, isLoading, hasError, refetch } = useGroupedSections(thumb.slug);
  const refresh = usePullToRefresh([refetch]);

  // Only a failure with nothing loaded takes the page away; when a later refresh fails, the
  // sections already there stay.
  if (!sections && hasError) return <DetailedErrorPage refetch={refetch} backIconType="back" />;
  // This has to follow the check for errors, or a failed first load would read as content that
  // does not exist. Waiting for the load to end keeps it from flashing up before the answer.
  if (!isLoading && !sections?.length) return <ContentNotFound />;

  return (
    <View style={styles.page}>
      <DiscoverDetailTopBar onPressBack={NavigationService.goBack} backIcon="chevronBack" />
      <PullToRefresh {...refresh}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.header}>
            <HeaderBackgroundView uri={thumb.coverImageUrl} />
            <SafeLinearGradient colors={TOP_SHADE} style={styles.topShade} />
            <SafeLinearGradient {...BAND} style={styles.band}>
              <GroupedFeaturedPostTitleBlock title={thumb.headerTitle} description={thumb.headerSubtitle} />
            </SafeLinearGradient>
          </View>
          {sections ? (
            <NonScrollableList
              data={sections}
              keyExtractor={keyExtractor}
              renderItem={({ item }) => <GroupedFeaturedPostSection item={item} />}
              gap={Spacings.XL}
              style={styles.sections}
            />
          ) : (
            <FeaturedExpandedLoading />
          )}
        </ScrollView>
      </PullToRefresh>
    </View>
  );
}

/**
 * The header pushes its band to the bottom and cuts off whatever reaches beyond its edges. The
 * band's upper padding gives the fade room above the title: its colour is 90 percent opaque at 30
 * percent of its height, so in a band 200 high that is 60 from its top.
 */
const useStyles = createDynamicStyleSheet(() => ({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L, paddingBottom: Theme.bottomSpace + Spacings.M },
  header: { minHeight: HEADER_HEIGHT, justifyContent: 'flex-end', overflow: 'hidden' },
  topShade: { position: 'absolute', top: 0, left: 0, right: 0, height: '40%' },
  band: { paddingTop: 2 * Spacings.XXL, paddingHorizontal: Spacings.L },
  sections: { marginHorizontal: Spacings.L },
}));
