/*
 * Draws the title of a statement list and, when asked to, a box about the statement that will be
 * posted to a customer whose account is closing. The box names the current month and leads to the
 * mailing address.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export function StatementListHeaderView({
  title,
  showOffboardingInsightBox,
}: {
  title: string;
  showOffboardingInsightBox: boolean;
}) {
  return (
    <View style={styles.header}>
      <Text type="H1BoldBlack" role="heading">
        {title}
      </Text>
      {showOffboardingInsightBox && <OffboardingInsightBox />}
    </View>
  );
}

/**
 * Tells the address screen which route it was entered from.
 */
const editAddress = () =>
  NavigationService.navigateIfNecessary(Routes.EditMailingAddress, { entryRoute: 'StatementList' });

/**
 * A component of its own, so that the hooks for the date run only while the box is shown.
 */
function OffboardingInsightBox() {
  const t = useTranslation();
  // The month is that of the day in Hong Kong, not on the device: at 20:00 UTC on 31 July it is
  // already August there.
  const currentMonth = useDayjsi18n().getLocalisedFormat('fullMonth', fromHongKongDay(useHongKongToday()));
  return (
    <InsightsBox
      isVisible
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      title={t('transactions.statementList.offboardingInsightBox.title', { currentMonth })}
      description={t('transactions.statementList.offboardingInsightBox.description')}
    >
      <View style={styles.button}>
        <Button
          size="SM"
          label={t('transactions.statementList.offboardingInsightBox.buttonLabel')}
          onPress={editAddress}
        />
      </View>
    </InsightsBox>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacings.M },
  // Beside it, the long text would be a narrow column.
  button: { alignItems: 'flex-start', marginTop: Spacings.SM },
});
