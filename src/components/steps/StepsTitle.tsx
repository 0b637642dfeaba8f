import { StyleSheet, View } from 'react-native';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

interface StepsTitleProps {
  text?: string;
  gradient?: GradientColors;
}

export function StepsTitle({ text, gradient }: StepsTitleProps) {
  if (!text) return null;
  return (
    <View role="heading" style={styles.title}>
      {gradient ? (
        <GradientText type="H4BoldBlack" colors={gradient}>
          {text}
        </GradientText>
      ) : (
        <Text type="H4BoldBlack">{text}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ title: { alignItems: 'flex-start', marginTop: Spacings.L } });
