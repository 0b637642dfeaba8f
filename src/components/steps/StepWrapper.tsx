import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Spacings } from '#/designKit/theme/Spacings';

const ICON_SIZE = 24;

export type StepIcon = ReactElement | { name: KivIconName; gradient: GradientColors };

interface StepWrapperProps {
  icon?: StepIcon;
  lastItem?: boolean;
  children?: ReactNode;
}

export function StepWrapper({ icon, lastItem = false, children }: StepWrapperProps) {
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        {icon && 'name' in icon ? (
          <GradientIcon iconName={icon.name} gradient={icon.gradient} width={ICON_SIZE} height={ICON_SIZE} />
        ) : (
          icon
        )}
        {!lastItem && <View style={styles.line} />}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.M, marginTop: Spacings.S, marginBottom: Spacings.XS },
  rail: { alignItems: 'center', gap: Spacings.S },
  line: { flex: 1, width: 1, backgroundColor: Colors.Supporting.grey200 },
  content: { flex: 1 },
});
