import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

const numberOfStepsBreakpoints = { large: 12, medium: 24 };

const GAPS = { large: 5, medium: 4, small: 3 };

function sizeOf(numberOfSteps: number): keyof typeof GAPS {
  if (numberOfSteps <= numberOfStepsBreakpoints.large) return 'large';
  return numberOfSteps <= numberOfStepsBreakpoints.medium ? 'medium' : 'small';
}

function SegmentedStep({ active, first, size }: { active: boolean; first: boolean; size: keyof typeof GAPS }) {
  return <View style={[styles.step, active && styles.active, !first && { marginLeft: GAPS[size] }]} />;
}

export function SegmentedInstalmentBar({ currentStep, numberOfSteps }: { currentStep: number; numberOfSteps: number }) {
  const steps = Array.from({ length: numberOfSteps }, (_, step) => step);
  return (
    <View aria-hidden style={styles.bar}>
      {steps.map((step) => (
        <SegmentedStep key={step} active={currentStep > step} first={step === 0} size={sizeOf(numberOfSteps)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%' },
  step: { flex: 1, height: 5, borderRadius: 2.5, backgroundColor: Colors.Supporting.grey200 },
  active: { backgroundColor: Colors.Primary.brand },
});
