/*
 * Draws a sector's name above its percentage change in a bordered box, from its two props alone.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { DeltaLabel } from '../../common/DeltaLabel';

type Props = { percentageChange?: number; industry: string };

/** How a sector has moved today. Nothing while that is not known, or when it has not moved. */
export function SectorPerformanceModule({ percentageChange, industry }: Props) {
  // Zero is falsy and is treated like undefined: 0 draws nothing, while -0.4 draws the box. An
  // empty `industry` hides it too, so no figure appears without a name.
  if (!percentageChange || !industry) return null;
  return (
    <View style={styles.box}>
      <Text type="Label2LightGrey700">{industry}</Text>
      <DeltaLabel deltaPercentage={percentageChange} fontType="H4BoldGrey700" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    minHeight: 80,
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
});
