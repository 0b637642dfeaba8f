import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

interface CardHeaderProps {
  label: string;
  /** Stands right after the label. */
  icon?: KivIconName;
  /** Stands at the row's end. */
  children?: ReactNode;
}

export function CardHeader({ label, icon, children }: CardHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.label}>
        <Text type="H4MediumBlack" role="heading">
          {label}
        </Text>
        {icon && <Icon name={icon} size={16} color={Colors.Supporting.grey700} />}
      </View>
      {children ? <View>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingTop: Spacings.L,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.M,
  },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Spacings.S },
});
