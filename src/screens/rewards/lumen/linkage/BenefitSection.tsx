/*
 * Lists what a Lumen account brings, for the start of account linkage, together with a skeleton of
 * the same shape. The rows come from a fixed table whose ids lead to their texts, so nothing is
 * fetched. List and skeleton share the row styles and the thumbnail size, which keeps rows from
 * shifting sideways if one replaces the other.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Each id completes two text keys: points becomes cards.lumen.accountLinkage.benefit.points.title
 * and the same with description, so a new row needs both texts. The const assertion keeps ids and
 * icons as literal types, without which the keys would widen to plain strings and could not be
 * checked.
 */
const BENEFITS = [
  { id: 'points', icon: 'Lumen' },
  { id: 'offers', icon: 'gift' },
  { id: 'free', icon: 'tick' },
] as const;
/**
 * Half the width of the round thumbnail: 35 gives a box of 70 by 70, in which the icon of 28 has
 * 21 on either side. The skeleton's circle takes the same radius.
 */
const THUMBNAIL_RADIUS = 35;

export function BenefitSection() {
  const t = useTranslation();
  return (
    <View style={styles.section}>
      <Text type="H4BoldBlack" role="heading">
        {t('cards.lumen.accountLinkage.entry.benefits')}
      </Text>
      <NonScrollableList
        data={BENEFITS}
        keyExtractor={({ item }) => item.id}
        gap={2 * Spacings.SM}
        rowSeparator={<Divider />}
        renderItem={({ item: { id, icon } }) => (
          <View style={styles.row}>
            <View style={styles.thumbnail}>
              <KivIcon name={icon} size={28} color={Colors.Primary.brand} />
            </View>
            <View style={styles.texts}>
              <Text type="Label1BoldBlack">{t(`cards.lumen.accountLinkage.benefit.${id}.title`)}</Text>
              <Text type="Label1LightGrey700">{t(`cards.lumen.accountLinkage.benefit.${id}.description`)}</Text>
            </View>
          </View>
        )}
      />
    </View>
  );
}

/** Stands for as many rows as are on their way. Nothing uses it yet. */
export const LoadingBenefitList = ({ count }: { count: number }) => (
  <NonScrollableList
    data={Array.from({ length: count }, (_, index) => index)}
    keyExtractor={({ item }) => item}
    gap={2 * Spacings.SM}
    rowSeparator={<Divider />}
    renderItem={() => (
      <View testID="skeleton" style={styles.row}>
        <CircleLoadingSkeleton radius={THUMBNAIL_RADIUS} />
        <View style={styles.texts}>
          <RectangleLoadingSkeleton width="90%" height={12} containerStyle={styles.firstBar} />
          <RectangleLoadingSkeleton width="100%" height={12} containerStyle={styles.secondBar} />
          <RectangleLoadingSkeleton width="80%" height={12} />
        </View>
      </View>
    )}
  />
);

/**
 * The texts column takes the width that the thumbnail leaves, so long descriptions wrap instead of
 * running off the row. The margins of the bars add to the column's own gap and set the first bar
 * apart like a title.
 */
const styles = StyleSheet.create({
  section: { gap: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  texts: { flex: 1, gap: Spacings.XXS },
  thumbnail: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 2 * THUMBNAIL_RADIUS,
    height: 2 * THUMBNAIL_RADIUS,
    borderRadius: THUMBNAIL_RADIUS,
    borderWidth: 1,
    borderColor: Colors.Primary.brand,
  },
  firstBar: { marginBottom: Spacings.M },
  secondBar: { marginBottom: Spacings.S },
});
