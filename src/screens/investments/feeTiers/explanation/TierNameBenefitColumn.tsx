/*
 * Writes the tier names below one another, each in a cell styled by the caller so that it can line
 * up with a table.
 */
import '../texts';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { TIER_NAMES } from '../tiers';

/**
 * On a width of 390 the column takes 78.
 */
const SHARE_OF_SCREEN = 0.2;

/** The names beside a table of fees. `cellStyle` is that of the table's own cells. */
export function TierNameBenefitColumn({ cellStyle }: { cellStyle: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const { width } = useDimensions();
  // Names follow the order of the entries in TIER_NAMES, which has to match the order of the
  // table's rows.
  return (
    <View style={{ width: width * SHARE_OF_SCREEN }}>
      {[...TIER_NAMES].map(([tier, { tierName }]) => (
        <View key={tier} style={cellStyle}>
          <Text type="Label2LightGrey700" numberOfLines={1}>
            {t(tierName)}
          </Text>
        </View>
      ))}
    </View>
  );
}
