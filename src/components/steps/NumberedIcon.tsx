import { StyleSheet } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { circularIconStyles } from '#/designKit/iconSizes/circularIconStyles';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export interface NumberedIconProps {
  /** From 0. */
  index: number;
  /** As content names it; only "kiv_plus" has a look of its own. */
  theme?: string;
}

export function NumberedIcon({ index, theme }: NumberedIconProps) {
  const isKivPlus = theme === 'kiv_plus';
  return (
    <CircleView
      size={Spacings.ML}
      backgroundColor={isKivPlus ? Colors.Primary.transparent : Colors.Primary.black}
      style={[circularIconStyles.circle, styles.circle]}
    >
      {isKivPlus && <Gradient gradient={Gradients.KivPlus.Stroke} style={StyleSheet.absoluteFill} />}
      <Text type={isKivPlus ? 'Label2MediumBlack' : 'Label2MediumWhite'}>{index + 1}</Text>
    </CircleView>
  );
}

const styles = StyleSheet.create({ circle: { paddingTop: 2 } });
