/*
 * Shows a label followed by a date in gradient colours, or nothing when there is no date. The
 * caller works out the day; the format and the wording follow the app's language.
 */
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

/** The last day of a list's campaigns. */
export function Hint({ lastDay, withBackground = true }: { lastDay?: Date; withBackground?: boolean }) {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();
  // Callers may pass an unknown day as it is. The return has to stay below the hooks, which React
  // needs to run in the same order on each render.
  if (!lastDay) return null;
  return (
    <View style={[styles.row, withBackground && styles.ground]}>
      <Text type="Label1MediumBlack" textAlignVertical="center">
        {t('discover.groupedCampaigns.screen.hint')}
      </Text>
      <GradientText type="Label1MediumBlack" textAlign="center" colors={Gradients.Text.T1BlueGreen}>
        {t('discover.groupedCampaigns.screen.hint.withGradient', { date: getLocalisedFormat('dayMonthYear', lastDay) })}
      </GradientText>
    </View>
  );
}

/**
 * The row wraps, so a long date moves below its label instead of being cut off.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
    padding: Spacings.SM,
  },
  ground: { borderRadius: 44, backgroundColor: Colors.Supporting.selection },
});
