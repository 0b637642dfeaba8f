/*
 * Shows a fixed table of how far four kinds of product can fall, with a row below it that leads to
 * more. The figures come from RANGES and depend on neither the customer nor the answer. The one
 * thing passed in is onMorePress, so the caller decides where the last row leads.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Range = {
  icon: KivIconName;
  /**
   * Doubles as the end of a text key and as the React key of the row. A new name therefore needs a
   * matching text under maximumLoss.range, and no two rows may share one.
   */
  name: 'bondFunds' | 'mixedFunds' | 'stockFunds' | 'virtualAssets';
  /** In percent. */
  fall: number;
};

/**
 * Shown in this order, from the smallest fall to the largest. The number is printed as it stands,
 * so 40 becomes "40%"; a fraction such as 0.4 would read "0.4%".
 */
const RANGES: readonly Range[] = [
  { icon: 'statement', name: 'bondFunds', fall: 10 },
  { icon: 'investmentFunds', name: 'mixedFunds', fall: 20 },
  { icon: 'Stocks', name: 'stockFunds', fall: 40 },
  { icon: 'investCrypto', name: 'virtualAssets', fall: 80 },
];

const ICON_SIZE = 20;

/**
 * How far each kind of product can fall in a year. None is greyed for the customer's answer: what they may buy goes by
 * the single product.
 */
export function ProductRiskRanges({ onMorePress }: { onMorePress: () => void }) {
  const t = useTranslation();

  return (
    <View style={styles.panel}>
      <Text type="Label1BoldBlack">{t('investments.profile.input.maximumLoss.range.title')}</Text>
      {RANGES.map(({ icon, name, fall }) => (
        <View key={name} style={styles.row}>
          <Icon name={icon} size={ICON_SIZE} color={Colors.Primary.brand} />
          <View style={styles.name}>
            <Text type="Label1MediumBlack">{t(`investments.profile.input.maximumLoss.range.${name}`)}</Text>
          </View>
          <Text type="Label1MediumBlack" hasTabularFigures>
            {`${fall}%`}
          </Text>
        </View>
      ))}
      <PressableOpacity onPress={onMorePress} viewStyle={styles.row}>
        <View style={styles.name}>
          <Text type="Label1MediumBrand">{t('investments.profile.input.maximumLoss.range.more')}</Text>
        </View>
        <Icon name="chevronForward" size={ICON_SIZE} color={Colors.Primary.brand} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The product rows and the pressable row share these styles. The name takes all the free width,
 * which pushes the figure or the chevron to the right edge and lines them up.
 */
const styles = StyleSheet.create({
  panel: {
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  name: { flex: 1 },
});
