import { StyleSheet, View } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import './texts';

export const STEP_MARK_SIZE = 20;

interface StepMarkProps {
  isCompleted?: boolean;
  ringColor: string;
  tickColor?: string;
  number?: number;
}

export function ProgressCircle({ isCompleted, ringColor, tickColor = Colors.Primary.white, number }: StepMarkProps) {
  const t = useTranslation();
  return (
    <View
      accessible
      role="img"
      aria-label={t(isCompleted ? 'progressStep.completed' : 'progressStep.pending')}
      style={[styles.mark, isCompleted ? styles.completed : { borderColor: ringColor }]}
    >
      {isCompleted && <Icon name="tick" size={12} color={tickColor} />}
      {!isCompleted && number !== undefined && <Text type="Label2MediumBlack">{number}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { ...dynamicContainer(STEP_MARK_SIZE), alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  completed: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
});
