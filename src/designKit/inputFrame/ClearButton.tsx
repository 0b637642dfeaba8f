import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import './texts';

const DISC_SIZE = 16;
const REMOVE_ICON_SIZE = 10;

export function ClearButton({ fieldLabel = '', onPress }: { fieldLabel?: string; onPress: () => void }) {
  const t = useTranslation();
  return (
    <PressableOpacity
      aria-label={t('designKit.input.clear', { field: fieldLabel }).trim()}
      onPress={() => onPress()}
      viewStyle={styles.disc}
    >
      <Icon name="close" size={REMOVE_ICON_SIZE} color={Colors.Primary.white} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Primary.black,
  },
});
