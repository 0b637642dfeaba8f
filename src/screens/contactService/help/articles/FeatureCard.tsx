/*
 * Draws a help centre feature as a gradient card with a faint category emblem behind the title and
 * an icon that tells video from text. While loading, a skeleton of similar size takes its place.
 * The card does not navigate by itself: openFeature is exported for owners to pass as onPress.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { HelpCentreFeatureItem } from './featureItems';

const ROW_HEIGHT = 80;
/**
 * The row's height plus its top and bottom margins, so the layout hardly moves when the card
 * replaces the skeleton.
 */
const LOADING_HEIGHT = ROW_HEIGHT + 2 * Spacings.SM;
const LOADING_WIDTH = 160;

/**
 * Keyed by plain strings because categories arrive as data; one that is not listed gets the help2
 * icon.
 */
const EMBLEMS = new Map<string, KivIconName>([
  ['paying', 'moneyMove'],
  ['saving', 'goals'],
  ['safety', 'security'],
]);

/**
 * The whole feature becomes the route's params. HelpCentreFeatureScreen reads its id, title,
 * category and chat flag from there, so those fields have to stay on the item.
 */
export const openFeature = (feature: HelpCentreFeatureItem) =>
  NavigationService.navigateWithParams(Routes.HelpCentreFeature, feature);

/**
 * marginRight is the name of a spacing, not a number. horizontal gives the card a fixed width for
 * use in a sideways row; otherwise it fills the width it is given.
 */
type Props = {
  feature: HelpCentreFeatureItem;
  onPress?: (feature: HelpCentreFeatureItem) => void;
  marginRight?: keyof typeof Spacings;
  horizontal?: boolean;
  isLoading?: boolean;
};

export function FeatureCard({ feature, onPress, marginRight, horizontal = false, isLoading = false }: Props) {
  // The skeleton takes over the right margin, so neighbouring cards keep their distance, and it
  // ignores onPress.
  if (isLoading) {
    return (
      <RectangleLoadingSkeleton
        width={horizontal ? LOADING_WIDTH : '100%'}
        height={LOADING_HEIGHT}
        borderRadius="l"
        containerStyle={marginRight && { marginRight: Spacings[marginRight] }}
      />
    );
  }

  // onPress is wrapped only when given, so Card can tell a card without an action from one that
  // can be pressed.
  return (
    <Card
      disableShadow
      borderRadius={14}
      gradient={Gradients.Main[feature.gradient]}
      gradientDirection="topLeftToBottomRight"
      mr={marginRight}
      onPress={onPress && (() => onPress(feature))}
    >
      <View aria-hidden style={styles.emblem}>
        <Icon name={EMBLEMS.get(feature.category) ?? 'help2'} size={ROW_HEIGHT} color={Colors.Primary.white} />
      </View>
      <View style={styles.row}>
        <View style={[styles.title, horizontal ? styles.narrow : styles.wide]}>
          <Text type="Label1BoldWhite" numberOfLines={4} adjustsFontSizeToFit>
            {feature.title}
          </Text>
        </View>
        <Icon name={feature.hasVideo ? 'videoPlay' : 'statement'} size={Spacings.L} color={Colors.Primary.white} />
      </View>
    </Card>
  );
}

/**
 * The emblem is taken out of the layout and pushed past the bottom right corner by its negative
 * offsets, so it does not take room from the title.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    gap: Spacings.S,
    marginVertical: Spacings.SM,
    marginHorizontal: Spacings.M,
  },
  emblem: { position: 'absolute', right: -Spacings.SM, bottom: -Spacings.M, opacity: 0.16 },
  title: { justifyContent: 'flex-end' },
  narrow: { width: 96 },
  wide: { flex: 1 },
});
