/*
 * Shows a pressable label with a chevron beside whatever value the caller passes as children.
 * Pressing the label opens the modal that explains the limit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ExposureLimitModal } from './exposureLimit';
import './texts';

/** The label of the virtual-asset limit, which explains itself when pressed, beside its value. */
export function LabelledLimit({ children }: { children: ReactNode }) {
  const t = useTranslation();
  // The modal's visibility lives here, so a caller supplies only the value and needs no state for
  // the explanation.
  const { isVisible, show, hide } = useIsVisible();

  // Only the label is pressable. The children sit outside it, so an input passed in keeps its own
  // touches.
  return (
    <View style={styles.row}>
      <PressableOpacity onPress={show} viewStyle={styles.label}>
        <Text type="Label1LightGrey700">{t('investments.profile.input.digitalAssets.limit')}</Text>
        <Icon name="chevronForward" size={24} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      {children}
      <ExposureLimitModal isVisible={isVisible} hide={hide} />
    </View>
  );
}

/**
 * Wrapping lets the value drop below the label when both do not fit on one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    marginHorizontal: Spacings.L,
  },
  label: { flexDirection: 'row', alignItems: 'center' },
});
