/*
 * Draws a small round button in two colours of the current ground: the disc takes the text colour
 * and the cross the page colour, so they swap roles with the ground. Importing `./texts` runs the
 * definition of the label's text.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import './texts';

const DISC_SIZE = 16;
const REMOVE_ICON_SIZE = 10;

/**
 * Without a `fieldLabel` the English label would be "Clear " with a trailing space, which `trim`
 * removes.
 */
export function ClearButton({ fieldLabel = '', onPress }: { fieldLabel?: string; onPress: () => void }) {
  const t = useTranslation();
  const { text, page } = useGroundColors();

  return (
    <PressableOpacity
      aria-label={t('designKit.input.clear', { field: fieldLabel }).trim()}
      onPress={() => onPress()}
      viewStyle={[styles.disc, { backgroundColor: text }]}
    >
      <KivIcon name="close" size={REMOVE_ICON_SIZE} color={page} />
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
  },
});
