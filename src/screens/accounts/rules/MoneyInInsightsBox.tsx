import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';

export function MoneyInInsightsBox({ isVisible }: { isVisible: boolean }) {
  const t = useTranslation();
  return (
    <InsightsBox
      isVisible={isVisible}
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      description={t('accounts.rules.unsuccessful.disclaimer')}
      secondaryBtn={{
        label: t('accounts.actions.moneyIn'),
        onPress: () => NavigationService.navigateWithParams(Routes.AddMoneyModal),
      }}
      containerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { marginTop: Spacings.L } });
