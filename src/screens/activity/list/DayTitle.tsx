/*
 * Draws the heading above one day's records.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetTitle } from './activitySections';

/**
 * A null timestamp belongs to the section of undated records, which gets the pending title in
 * place of a date. The heading role lets screen readers announce it as one.
 */
export function DayTitle({ timestamp }: { timestamp: string | null }) {
  const getTitle = useGetTitle();
  return (
    <View style={styles.dayTitle}>
      <Text type="Label2MediumGrey700" role="heading">
        {getTitle({ timestamp }, 'daily')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dayTitle: {
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.background,
  },
});
