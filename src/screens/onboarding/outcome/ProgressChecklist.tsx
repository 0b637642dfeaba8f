/*
 * Draws a vertical list of steps, each with a marker on the left, its texts on the right and a
 * line leading down to the next marker. The list works out the position, badge number and title
 * font of each item and leaves the choice of marker to Marker. Nothing is kept between renders:
 * progress shows only through the flags the caller sets on the items.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

/**
 * Shared by the loading wheel and the drawn markers, so a step keeps its place when its wheel
 * turns into a tick.
 */
export const ICON_CONTAINER_SIZE = 20;

export type ChecklistItem = {
  title: string;
  description?: string;
  isHighlighted?: boolean;
  isLoading?: boolean;
  showCircle?: boolean;
  hasError?: boolean;
  /** Not drawn, but still counted. */
  hide?: boolean;
  titleFontType?: FontType;
  descriptionFontType?: FontType;
  descriptionGradient?: GradientColors;
};

type Props = {
  items: readonly ChecklistItem[];
  verticalLineHidden?: boolean;
  layoutDensity?: 'cosy';
  hollowCircleStrokeWidth?: number;
  /**
   * Used for items that bring no title font of their own.
   */
  titleFontType?: FontType;
  showBadge?: boolean;
};

/**
 * The first match wins: badge, loading wheel, empty circle, then a filled circle with an icon. An
 * error changes the colour of the last two and the icon of the filled one, but does not show on a
 * badge or a wheel.
 */
function Marker({ item, badge, strokeWidth }: { item: ChecklistItem; badge?: number; strokeWidth: number }) {
  // Badge numbers start at 1, so this is false only when the list shows no badges.
  if (badge) {
    return (
      <View style={[styles.marker, { backgroundColor: Colors.Primary.black }]}>
        <Text type="Label2BoldWhite">{badge}</Text>
      </View>
    );
  }
  if (item.isLoading) return <LoadingWheel size={ICON_CONTAINER_SIZE} />;

  const color = item.hasError ? Colors.State.negative : Colors.Primary.brand;
  if (item.showCircle) return <View style={[styles.marker, { borderWidth: strokeWidth, borderColor: color }]} />;
  return (
    <View style={[styles.marker, { backgroundColor: color }]}>
      <Icon name={item.hasError ? 'exclamation' : 'tickBold'} size={12} color={Colors.Primary.white} />
    </View>
  );
}

function Description({
  description,
  descriptionFontType: type = 'Label2LightGrey700',
  descriptionGradient,
}: ChecklistItem) {
  if (!description) return null;
  return descriptionGradient ? (
    <GradientText type={type} colors={descriptionGradient}>
      {description}
    </GradientText>
  ) : (
    <Text type={type}>{description}</Text>
  );
}

export function ProgressChecklist({ items, hollowCircleStrokeWidth = 2, ...list }: Props) {
  const isCosy = list.layoutDensity === 'cosy';

  return (
    <View role="list" style={isCosy && { gap: Spacings.S }}>
      {items.map((item, index) => {
        // The index counts hidden items as well: with the second of three hidden, the badges read
        // 1 and 3.
        if (item.hide) return null;
        const isLast = index === items.length - 1;
        // A font set for the whole list comes before the highlight, so isHighlighted then no
        // longer changes the title.
        const titleType =
          item.titleFontType ?? list.titleFontType ?? (item.isHighlighted ? 'Label1BoldBlack' : 'Label1LightBlack');
        // The title serves as the React key and must therefore be unique within one list.
        return (
          <View key={item.title} role="listitem" style={[styles.item, { gap: isCosy ? Spacings.SM : Spacings.S }]}>
            <View style={styles.rail}>
              <Marker
                item={item}
                badge={list.showBadge ? index + 1 : undefined}
                strokeWidth={hollowCircleStrokeWidth}
              />
              {!isLast && !list.verticalLineHidden && <View style={styles.line} />}
            </View>
            <View style={styles.texts}>
              <Text type={titleType}>{item.title}</Text>
              <Description {...item} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The rail is as tall as the texts beside it, because a row stretches its children, and the line
 * grows to fill what the marker leaves. With short texts it still takes 16: a minimum of 10 plus a
 * margin of 3 above and below.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  rail: { alignItems: 'center' },
  marker: {
    width: ICON_CONTAINER_SIZE,
    height: ICON_CONTAINER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON_CONTAINER_SIZE / 2,
  },
  line: { flexGrow: 1, width: 1, minHeight: 10, marginVertical: 3, backgroundColor: Colors.Primary.brand },
  texts: { flex: 1 },
});
