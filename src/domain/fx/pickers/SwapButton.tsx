import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';

export function SwapButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <View style={styles.upright}>
      <IconButton
        icon="switch"
        aria-label={t('accounts.fx.exchange.swap')}
        color={Colors.Primary.brand}
        backgroundColor={Colors.Supporting.selection}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ upright: { transform: [{ rotate: '90deg' }] } });
