/*
 * Lists all highlights, as wide thumbs or as panels depending on each one's card type, and opens
 * the one that is pressed. Loading and error pages stand in only while the list is empty. The bare
 * import above the others runs the texts module for its effect alone.
 */
import '../home/texts';
import { FlatList, StyleSheet, View } from 'react-native';
import { baseWrapperStyles } from '#/components/campaignPage/discoverStyles';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { FeaturedThumb } from '../thumbs/FeaturedThumb';
import { HighlightCardTypes } from './HighlightCardTypes';
import { HighlightPanel } from './HighlightPanel';
import { openHighlight } from './openHighlight';
import { useHighlights } from './useHighlights';

export function DiscoverV2HighlightsScreen() {
  const t = useTranslation();
  const { highlights, isLoading, hasError, refetch } = useHighlights();
  // Checked against the list as well, so that a refetch does not replace highlights already on
  // screen with a wheel.
  if (highlights.length === 0 && isLoading) return <FullscreenLoadingWheel withNavbar />;
  // Likewise, a failed refetch leaves the existing list standing.
  if (highlights.length === 0 && hasError) return <FullscreenError withNavbar refetch={refetch} />;

  // A list that loaded without entries or error ends up here and shows just the bar. Only the
  // exact featured type gets the thumb; an empty or unknown `cardType` falls through to the panel.
  // Both kinds open through `openHighlight` with the whole item.
  return (
    <View style={baseWrapperStyles.root}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('discover.home.highlights')} />
      <FlatList
        data={highlights}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) =>
          item.cardType === HighlightCardTypes.FeaturedCard ? (
            <FeaturedThumb
              title={item.title}
              backgroundImage={item.backgroundImage}
              postId={item.id}
              onPressTouchable={() => openHighlight(item)}
            />
          ) : (
            <HighlightPanel item={item} onPress={() => openHighlight(item)} />
          )
        }
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * The bottom padding lets the last card scroll clear of the space reserved at the screen's end.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.SM, padding: Spacings.L, paddingBottom: Theme.bottomSpace + Spacings.M },
});
