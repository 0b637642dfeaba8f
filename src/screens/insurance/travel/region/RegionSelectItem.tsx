/*
 * Draws one region as a card with two separate targets: a radio button that selects it and a link
 * that opens its places. Whether it is selected follows from the props, so the card keeps no state
 * and changes once the parent passes a new `groupValue`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { choiceCardStyles } from '../../common/choiceCardStyles';
import { TravelRegions } from './TravelRegions';

/**
 * What the list supplies for each card; `onSelect` is added by the group, as it is the same for
 * all cards.
 */
export type RegionSelectGroupItemProps = {
  title: string;
  subtitle: string;
  value: TravelRegions;
  /** The region that is chosen at present. */
  groupValue: TravelRegions | undefined;
  numberOfCountriesText: string;
  onPressHyperlink: () => void;
};
export type RegionSelectItemProps = RegionSelectGroupItemProps & { onSelect: (region: TravelRegions) => void };

export function RegionSelectItem({ value, groupValue, onSelect, ...region }: RegionSelectItemProps) {
  // With no region chosen `groupValue` is undefined, which equals no `value`, so the card stays
  // unselected.
  const isSelected = value === groupValue;
  // The link stands beside the `Pressable`, not inside it, so a press on the link opens the places
  // without selecting the region.
  return (
    <View style={[choiceCardStyles.card, styles.card, isSelected && choiceCardStyles.chosen]}>
      <Pressable role="radio" aria-checked={isSelected} onPress={() => onSelect(value)} style={styles.choice}>
        <Icon
          name={value === TravelRegions.ASIA ? 'location' : 'language'}
          size={Spacings.XL}
          color={isSelected ? Colors.Primary.brand : Colors.Supporting.grey700}
        />
        <Text type="BodyBoldBlack" textAlign="center">
          {region.title}
        </Text>
        <Text type="Label2LightGrey700" textAlign="center">
          {region.subtitle}
        </Text>
      </Pressable>
      <PressableOpacity onPress={region.onPressHyperlink} viewStyle={styles.link}>
        <Text type="Label2MediumBrand" textAlign="center" textDecorationLine="underline">
          {region.numberOfCountriesText}
        </Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * `flexGrow` lets the radio part take the spare height, which keeps the links level at the bottom
 * when one card has longer text than the other.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: Spacings.L },
  choice: {
    flexGrow: 1,
    alignItems: 'center',
    gap: Spacings.XS,
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.S,
  },
  link: { paddingTop: Spacings.SM, paddingBottom: Spacings.M },
});
