import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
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

function OffboardingInsightBox() {
  const t = useTranslation();
  const currentMonth = useDayjsi18n().getLocalisedFormat('fullMonth', fromHongKongDay(useHongKongToday()));
  return (
    <InsightsBox
      isVisible
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      title={t('transactions.statementList.offboardingInsightBox.title', { currentMonth })}
      description={t('transactions.statementList.offboardingInsightBox.description')}
      primaryBtn={{
        label: t('transactions.statementList.offboardingInsightBox.buttonLabel'),
        onPress: () =>
          NavigationService.navigateIfNecessary(Routes.EditMailingAddress, { entryRoute: 'StatementList' }),
      }}
    />
  );
}

const styles = StyleSheet.create({ header: { gap: Spacings.M } });
