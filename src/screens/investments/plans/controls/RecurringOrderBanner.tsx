/*
 * Draws a blue box with an icon, two lines of text and a chevron button. Only the button reacts to
 * a press, by calling `onPress`; the box around it is plain content, and what follows is up to the
 * caller. The import of `./texts` runs the call that defines both banner texts.
 */
import './texts';
import '../../stockOrders/form/texts';
import { StyleSheet, View } from 'react-native';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/** Offers a monthly plan for a stock that the customer has just bought. */
export function RecurringOrderBanner({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  // The button shows just an icon, so the title doubles as its accessible name.
  return (
    <InsightsBoxView isVisible type="blue" hasPointer={false} borderRadius={Theme.borderRadius.xl}>
      <View style={styles.row}>
        <GradientCircleIcon
          iconName="recurringPayment"
          iconSize={24}
          circleSize={40}
          backgroundGradient="Gradients.Investments.Stock.Fill"
        />
        <View style={styles.texts}>
          <Text type="Label2BoldBlack">{t('investments.order.recurringOrderBanner.title')}</Text>
          <Text type="Label2LightBlack">{t('investments.order.recurringOrderBanner.description')}</Text>
        </View>
        <IconButton
          icon="chevronForward"
          aria-label={t('investments.order.recurringOrderBanner.title')}
          onPress={onPress}
        />
      </View>
    </InsightsBoxView>
  );
}

/**
 * `flex: 1` gives the texts the width left between icon and button, so a long translation wraps
 * inside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  texts: { flex: 1 },
});
