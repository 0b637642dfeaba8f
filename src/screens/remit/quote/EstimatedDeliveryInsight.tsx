/*
 * Turns the time between a quote and its estimated delivery into a rounded wait in minutes, hours
 * or days, and shows it in a box. The wording comes from a plain function that takes the
 * translator as an argument, so it can be used without this component. The line about estimates
 * appears only if a handler for it is given.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { getDateDiff } from '#/components/dates/comparisons';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const MINUTES_PER_HOUR = 60;
const HOURS_PER_DAY = 24;

export function getEstimatedDeliveryTimeDiff(t: TranslationFunction, estimatedDelivery: string, from: string): string {
  // A difference below 2 is raised to 2, so the plural wording fits even when arrival is a minute
  // away.
  const minutes = Math.max(Math.round(getDateDiff(estimatedDelivery, from, 'minute', true)), 2);
  // Rounded up: 61 minutes become 2 hours, while 60 give 1 and stay in minutes.
  const hours = Math.ceil(minutes / MINUTES_PER_HOUR);
  if (hours < 2) return t('remit.eta.minute', { count: minutes });
  // 24 still reads as hours. 25 becomes 2 days, so a count of 1 does not occur here either.
  return hours <= HOURS_PER_DAY
    ? t('remit.eta.hour', { count: hours })
    : t('remit.eta.day', { count: Math.ceil(hours / HOURS_PER_DAY) });
}

type Props = { estimatedDelivery: string; quotedAt: string; showEtaDisclaimer?: () => void };

export function EstimatedDeliveryInsight({ estimatedDelivery, quotedAt, showEtaDisclaimer }: Props) {
  const t = useTranslation();
  const time = <Text type="Label1BoldBrand">{getEstimatedDeliveryTimeDiff(t, estimatedDelivery, quotedAt)}</Text>;
  return (
    <InsightsBoxView type="white" isVisible hasPointer={false} borderRadius={Theme.borderRadius.xl}>
      <Text type="Label1BoldBlack" textAlign="center">
        {translateWithJsx(t('remit.inputScreen.insightBox.label'), { time })}
      </Text>
      {showEtaDisclaimer && (
        <View style={styles.line}>
          <Text type="Label2LightGrey700">{t('remit.inputScreen.insightBox.eta.description')}</Text>
          <InfoButton onPress={showEtaDisclaimer} size={16} paddingLeft={Spacings.XS} />
        </View>
      )}
    </InsightsBoxView>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });
