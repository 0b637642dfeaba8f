/*
 * Draws the grid of Lumen offers on the hub, with a skeleton in its place while they load. The
 * offers come from useLumenExclusiveOffers, and a press hands the slug of the offer to the detail
 * screen, which fetches the offer again by it. Failure, absence and loading are told apart before
 * anything is drawn.
 */
import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useLumenExclusiveOffers } from './lumenContent';

/**
 * Also the number of skeleton tiles, so the placeholder fills exactly one row of the grid.
 */
const COLUMNS = 2;
const PICTURE_RADIUS = 20;

/**
 * The count serves as both the number of tiles and the number of columns, so they stand in a
 * single row: 2 gives the data [0, 1] in two columns.
 */
export const ExclusiveOfferLoading = ({ count }: { count: number }) => (
  <NonScrollableList
    data={Array.from({ length: count }, (_, index) => index)}
    keyExtractor={({ item }) => item}
    columns={count}
    gap={Spacings.SM}
    renderItem={() => (
      <Card borderRadius="m" disableShadow fullWidth px="XS" py="SM">
        <View style={styles.loadingTile}>
          <CircleLoadingSkeleton radius={PICTURE_RADIUS} />
          <RectangleLoadingSkeleton width={100} height={14} />
          <RectangleLoadingSkeleton width={100} height={14} />
        </View>
      </Card>
    )}
  />
);

/** Shows nothing while there are none. */
export function ExclusiveOffers() {
  const t = useTranslation();
  const { offers, isLoading, hasError, refetch } = useLumenExclusiveOffers();
  // Comes before the test for emptiness, because offers falls back to an empty list on failure
  // too, and the way to try again would vanish with the section.
  if (hasError) return <DiscoverSectionError refetch={refetch} />;
  // The list is empty during loading as well, so the length alone does not prove that there are no
  // offers.
  if (!isLoading && offers.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text type="H3MediumBlack" role="heading">
        {t('discover.lumen.offers')}
      </Text>
      {isLoading ? (
        <ExclusiveOfferLoading count={COLUMNS} />
      ) : (
        <NonScrollableList
          data={offers}
          keyExtractor={({ item }) => item.id}
          columns={COLUMNS}
          isGrid
          gap={Spacings.SM}
          renderItem={({ item: { slug, title, coverImage } }) => (
            <Card
              borderRadius="l"
              fullWidth
              fullHeight
              onPress={() => NavigationService.navigateWithParams(Routes.LumenOfferDetail, { slug })}
            >
              <Image source={coverImage} resizeMode="cover" aria-hidden style={styles.picture} />
              <Text type="Label1MediumBlack" mx="SM" my="SM">
                {title}
              </Text>
            </Card>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.M },
  loadingTile: { alignItems: 'center', gap: Spacings.S, overflow: 'hidden' },
  picture: { width: '100%', height: 96 },
});
