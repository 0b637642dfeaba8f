import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button, type ButtonProps } from '#/designKit/button/Button';

export function CancelPolicyButton({ label, ...button }: Partial<ButtonProps>) {
  const t = useTranslation();
  return (
    <View style={styles.root}>
      <Button type="secondary" size="SM" label={label ?? t('insurance.common.cancelPolicyButton')} {...button} />
    </View>
  );
}

const styles = StyleSheet.create({ root: { alignItems: 'center' } });
