import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

interface CardFooterProps {
  label?: string;
  buttonProps?: ButtonProps;
}

/** Nothing uses it yet. */
export function CardFooter({ label, buttonProps }: CardFooterProps) {
  return (
    <View style={styles.footer}>
      <View style={styles.label}>{label ? <Text type="Label2LightGrey700">{label}</Text> : null}</View>
      {buttonProps && <Button {...buttonProps} size="SM" />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.L,
  },
  label: { flexShrink: 1 },
});
