/*
 * Draws one add-on as a card that works as a checkbox, and a skeleton of the same build for the
 * time before offers arrive. The card keeps no state: the parent passes the selection in and hears
 * of taps through onToggle. Add-ons that the plan already includes look ticked but cannot be
 * switched, and they show no price to pay.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { choiceCardStyles } from '../../common/choiceCardStyles';
import type { TravelAddOnOfferFragment } from '../travel.generated';
import { AddOnType, useGetAddOnTypeProps } from './AddOnType';
import './texts';

const ADD_ON_CIRCLE_SIZE = Spacings.M;
/**
 * Has to stay below ADD_ON_CIRCLE_SIZE, as the icon sits inside that circle.
 */
const ADD_ON_ICON_SIZE = 10;

type Props = { offer: TravelAddOnOfferFragment; isSelected: boolean; onToggle: () => void };

export function AddOnListItem({ offer, isSelected, onToggle }: Props) {
  const t = useTranslation();
  // Undefined for a type that the app does not know. The card then leaves out badge and type name
  // but can still be chosen.
  const kind = useGetAddOnTypeProps(offer.type);
  const isIncluded = offer.type === AddOnType.INCLUDED;
  // An included add-on counts as ticked whether or not its id is among the chosen ones, so the
  // tick and aria-checked agree.
  const isTicked = isSelected || isIncluded;
  // Included add-ons get their name here because useGetAddOnTypeProps returns only an icon for
  // them.
  const kindName = isIncluded ? t('insurance.travel.addOns.included') : kind?.text;

  // The old price appears only if it is higher than the current one. A fullPrice of 80 and a price
  // of 50 show 80 struck through and then 50; 80 and 0 show 80 struck through and the word for
  // free; 50 and 50 show 50 once. Later styles win, so fixed turns the tick of an included add-on
  // grey even when it is selected too.
  return (
    <Pressable
      role="checkbox"
      aria-checked={isTicked}
      disabled={isIncluded}
      onPress={onToggle}
      style={[choiceCardStyles.card, styles.card, isSelected && choiceCardStyles.chosen]}
    >
      <View style={styles.row}>
        <View style={styles.name}>
          <Text type="BodyBoldBlack">{offer.name}</Text>
        </View>
        <View style={[styles.tick, isSelected && styles.ticked, isIncluded && styles.fixed]}>
          {isTicked && <Icon name="tickBold" size={Spacings.M} color={Colors.Primary.white} />}
        </View>
      </View>
      <Text type="Label1LightGrey700">{offer.description}</Text>
      <View style={styles.row}>
        <View style={styles.cluster}>
          {kind && (
            <View style={styles.badge}>
              <Icon name={kind.icon} size={ADD_ON_ICON_SIZE} color={Colors.Primary.white} />
            </View>
          )}
          {kindName ? <Text type="Label2MediumBrand">{kindName}</Text> : null}
        </View>
        <View style={styles.prices}>
          {offer.fullPrice > offer.price && (
            <Text type="Label2LightGrey700" textDecorationLine="line-through" hasTabularFigures aria-hidden>
              {inHkd(offer.fullPrice)}
            </Text>
          )}
          {!isIncluded && (
            <Text type="Label1BoldBlack" hasTabularFigures>
              {offer.price > 0 ? inHkd(offer.price) : t('insurance.travel.addOns.free')}
            </Text>
          )}
        </View>
      </View>
    </Pressable>
  );
}

export function AddOnListItemSkeleton() {
  // Bars as high as a line of label text keep the skeleton in step with the typography.
  const height = useFont('Label1MediumBlack').lineHeight;
  return (
    <View style={[choiceCardStyles.card, styles.card, styles.skeleton]}>
      <View style={styles.row}>
        <RectangleLoadingSkeleton width={150} height={height} borderRadius="l" />
        <RectangleLoadingSkeleton width={Spacings.L} height={height} borderRadius="m" />
      </View>
      <View style={styles.row}>
        <RectangleLoadingSkeleton width={100} height={height} borderRadius="l" />
        <RectangleLoadingSkeleton width={70} height={height} borderRadius="l" />
      </View>
    </View>
  );
}

/**
 * Half the size as radius gives a full circle. The const assertion keeps 'center' a literal type,
 * which the style types ask for; as a plain string it would not fit.
 */
const circle = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }) as const;

/**
 * In tick, borderRadius follows the spread and so replaces the radius from circle.
 */
const styles = StyleSheet.create({
  card: { padding: Spacings.M, gap: Spacings.SM, borderRadius: Spacings.SM },
  skeleton: { gap: Spacings.M, borderColor: Colors.Supporting.grey100 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: Spacings.S },
  name: { flex: 1 },
  cluster: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  prices: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: Spacings.S,
  },
  badge: { ...circle(ADD_ON_CIRCLE_SIZE), backgroundColor: Colors.Primary.brand },
  tick: { ...circle(Spacings.L), borderRadius: Spacings.S, borderWidth: 1, borderColor: Colors.Supporting.grey500 },
  ticked: { borderWidth: 0, backgroundColor: Colors.Primary.brand },
  fixed: { borderWidth: 0, backgroundColor: Colors.Supporting.grey400 },
});
