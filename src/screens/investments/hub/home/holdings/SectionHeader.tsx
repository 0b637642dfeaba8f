import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { amountWithCurrency } from '#/components/numbers/money';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DeltaLabel } from '../../../common/DeltaLabel';
import type { SectionData } from './holdingRows';

const DELTA_BASE_FONT = 'Label1BoldGrey700';
const EXPANDED_BG_COLOR = Colors.Supporting.grey100;
const COLLAPSED_BG_COLOR = Colors.Primary.white;

const getIconStyleProps = (getResponsiveValue: (value: number) => number) => ({
  circleSize: getResponsiveValue(20),
  iconSize: getResponsiveValue(12),
});

type DataProps = {
  title: string;
  icon: KivIconName;
  summary: SectionData['summary'] | undefined;
  isExpanded: boolean;
  onPress: () => void;
};

/** What a class of assets is worth, and how it has done. Pressing it folds the list below. */
export function SectionHeader({ title, icon, summary, isExpanded, onPress }: DataProps) {
  const { getResponsiveValue } = useDimensions();
  const { circleSize, iconSize } = getIconStyleProps(getResponsiveValue);
  return (
    <PressableOpacity
      aria-expanded={isExpanded}
      onPress={onPress}
      viewStyle={[styles.header, { backgroundColor: isExpanded ? EXPANDED_BG_COLOR : COLLAPSED_BG_COLOR }]}
    >
      <CircleView size={circleSize} backgroundColor={Colors.Primary.black}>
        <Icon name={icon} size={iconSize} color={Colors.Primary.white} />
      </CircleView>
      <View style={styles.title}>
        <Text type="Label1MediumBlack">{title}</Text>
      </View>
      {summary && (
        <View style={styles.figures}>
          <Text type="Label1BoldBlack" hasTabularFigures>
            {amountWithCurrency(summary.totalValue, summary.currency)}
          </Text>
          <DeltaLabel
            delta={summary.unrealizedPnl}
            deltaPercentage={summary.unrealizedPnlPercentage}
            fontType={DELTA_BASE_FONT}
          />
        </View>
      )}
      <Icon name={isExpanded ? 'chevronUp' : 'chevronDown'} size={16} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, padding: Spacings.M },
  title: { flex: 1 },
  figures: { alignItems: 'flex-end' },
});
