/*
 * Shows a note under the schedule explaining why the last instalment differs, with a pointer
 * placed from the right edge of the window.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

const POINTER_FROM_RIGHT = 78;

/** Points up at the amount of the last instalment. */
export function LocInstalmentAmountNote({ isVisible }: { isVisible: boolean }) {
  const t = useTranslation();
  // The position depends on the window width, so it is worked out while rendering. At a width of
  // 390 it is 390 - 78 = 312, less Spacings.L.
  const { width } = useDimensions();
  return (
    <View style={styles.note}>
      <InsightsBox
        hasPointer
        isVisible={isVisible}
        description={t('loanOnCard.instalment.note2')}
        pointerPositionX={width - POINTER_FROM_RIGHT - Spacings.L}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { marginHorizontal: Spacings.L, marginBottom: Spacings.L } });
