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
  name: 'bondFunds' | 'mixedFunds' | 'stockFunds' | 'virtualAssets';
  /** In percent. */
  fall: number;
};

const RANGES: readonly Range[] = [
  { icon: 'statement', name: 'bondFunds', fall: 10 },
  { icon: 'investmentFunds', name: 'mixedFunds', fall: 20 },
  { icon: 'Stocks', name: 'stockFunds', fall: 40 },
  { icon: 'investCrypto', name: 'virtualAssets', fall: 80 },
];

const ICON_SIZE = 20;

/** How far each kind of product can fall in a year. Those beyond the chosen share are greyed. */
export function ProductRiskRanges({ percentage, onMorePress }: { percentage: number; onMorePress: () => void }) {
  const t = useTranslation();

  return (
    <View style={styles.panel}>
      <Text type="Label1BoldBlack">{t('investments.profile.input.maximumLoss.range.title')}</Text>
      {RANGES.map(({ icon, name, fall }) => {
        const isWithin = fall <= percentage;
        return (
          <View key={name} style={styles.row}>
            <Icon name={icon} size={ICON_SIZE} color={isWithin ? Colors.Primary.brand : Colors.Supporting.grey700} />
            <View style={styles.name}>
              <Text type={isWithin ? 'Label1MediumBlack' : 'Label1LightGrey700'}>
                {t(`investments.profile.input.maximumLoss.range.${name}`)}
              </Text>
            </View>
            <Text type={isWithin ? 'Label1MediumBlack' : 'Label1LightGrey700'} hasTabularFigures>
              {`${fall}%`}
            </Text>
          </View>
        );
      })}
      <PressableOpacity onPress={onMorePress} viewStyle={styles.row}>
        <View style={styles.name}>
          <Text type="Label1MediumBrand">{t('investments.profile.input.maximumLoss.range.more')}</Text>
        </View>
        <Icon name="chevronForward" size={ICON_SIZE} color={Colors.Primary.brand} />
      </PressableOpacity>
    </View>
  );
}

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
