/*
 * Draws a gradient strip with an icon, a centred label and, by default, a chevron.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Coordinates } from '#/designKit/gradientView/gradientDirections';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { GradientText } from '#/designKit/text/GradientText';
import { Spacings } from '#/designKit/theme/Spacings';

const ICON_SIZE = { leadIcon: Spacings.L, chevronIcon: Spacings.M };
const { Td, TDSpecialOfferIcon, TDSpecialOfferText } = Gradients.Deposit;

/**
 * isZephyr only takes away the chevron; the rest of the strip stays the same.
 */
type Props = { label: string; iconName?: KivIconName; isZephyr?: boolean };

/** A slim promotion strip. Whoever places it handles its press. */
export function TimeDepositBanner({ label, iconName = 'newYearsEve', isZephyr }: Props) {
  // A label that is empty or only spaces draws nothing at all, so callers can pass a text that may
  // be blank without checking it. A pressable around the strip would then have no content.
  if (!label.trim()) return null;
  const { leadIcon, chevronIcon } = ICON_SIZE;

  return (
    <GradientView colors={Td} start={Coordinates.left} end={Coordinates.right} style={styles.strip}>
      <GradientIcon iconName={iconName} width={leadIcon} height={leadIcon} gradient={TDSpecialOfferIcon} />
      <View style={styles.label}>
        <GradientText type="Label1MediumBlack" colors={TDSpecialOfferText} textAlign="center">
          {label}
        </GradientText>
      </View>
      {!isZephyr && (
        <GradientIcon
          iconName="chevronForward"
          width={chevronIcon}
          height={chevronIcon}
          gradient={TDSpecialOfferText}
        />
      )}
    </GradientView>
  );
}

/**
 * The cap of 70% leaves room for the icons on both sides when the label is long; without it a long
 * text could crowd them out.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: Spacings.S },
  label: { maxWidth: '70%', marginLeft: Spacings.XS, marginRight: Spacings.S, overflow: 'hidden' },
});
