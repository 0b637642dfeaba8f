import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';

export function ScrollIndicator({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  const arrow = <Icon name="chevronDown" size={16} color={Colors.Primary.white} />;
  return (
    <PressableOpacity
      onPress={onPress}
      aria-label={t('loanOnCard.cashloc.calculator.scrollDown')}
      rootStyle={styles.root}
      viewStyle={[styles.pill, Shadows.moduleShadow]}
    >
      <View style={styles.upper}>{arrow}</View>
      {arrow}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  root: { position: 'absolute', bottom: 56, alignSelf: 'center' },
  pill: {
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.SM,
    borderRadius: 24,
    backgroundColor: Colors.Primary.black,
  },
  upper: { opacity: 0.6, marginBottom: -10 },
});
