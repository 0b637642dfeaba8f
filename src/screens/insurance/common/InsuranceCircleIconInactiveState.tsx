import { StyleSheet, View } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';

type Props = { iconSize?: number; circleSize?: number; withBorder?: boolean; iconName?: KivIconName };

export function InsuranceCircleIconInactiveState({
  iconSize = 24,
  circleSize = 40,
  withBorder,
  iconName = 'error',
}: Props) {
  return (
    <View style={[dynamicContainer(circleSize, Colors.Primary.white), styles.circle, withBorder && styles.border]}>
      <GradientIcon iconName={iconName} width={iconSize} height={iconSize} gradient={Gradients.Insurance.Stroke} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  border: { borderWidth: 1, borderColor: Colors.Supporting.grey200 },
});
