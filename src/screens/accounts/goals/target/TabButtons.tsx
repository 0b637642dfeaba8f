/*
 * Draws the two tabs that switch between picking a date and entering a duration. The component
 * keeps no state: the caller passes the open mode and gets the pressed one back, including a press
 * on the tab that is already open.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * `as const` keeps the values as literal text keys, which lets `t` check them, instead of widening
 * them to string.
 */
const LABELS = {
  CALENDAR: 'common.input.calendarDuration.tab.calendar.label',
  DURATION: 'common.input.calendarDuration.tab.duration.label',
} as const;
/**
 * Derived from the labels, so a new tab starts with a new entry there.
 */
export type Mode = keyof typeof LABELS;

export function TabButtons({ mode, onPressButton }: { mode: Mode; onPressButton: (mode: Mode) => void }) {
  const t = useTranslation();
  return (
    <View role="tablist" style={styles.row}>
      {safeGetObjectKeys(LABELS).map((tab) => (
        <PressableOpacity
          key={tab}
          role="tab"
          aria-selected={tab === mode}
          onPress={() => onPressButton(tab)}
          viewStyle={[styles.tab, tab === mode && styles.active]}
        >
          <Text type={tab === mode ? 'H4BoldBlack' : 'H4LightBlack'}>{t(LABELS[tab])}</Text>
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The inactive tab has a transparent border of the same width, so its label does not shift when
 * the tab becomes active.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 30, marginBottom: Spacings.ML },
  tab: { paddingVertical: Spacings.XS, borderBottomWidth: 3, borderBottomColor: 'transparent' },
  active: { borderBottomColor: Colors.Primary.brand },
});
