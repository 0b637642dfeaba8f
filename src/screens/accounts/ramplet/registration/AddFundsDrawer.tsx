import '../texts';
import { StyleSheet } from 'react-native';
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function AddFundsDrawer({ drawer }: { drawer: Visibility }) {
  const t = useTranslation();

  function open(route: 'PullFundsFlow' | 'SettingsFps') {
    drawer.hide();
    NavigationService.navigateWithParams(route, {});
  }

  return (
    <ScrollViewDrawer
      title={t('accounts.newFunds.registration.addFunds')}
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      contentContainerStyle={styles.body}
    >
      <Text type="Label1LightGrey700" mb="S">
        {t('accounts.newFunds.addFunds.description')}
      </Text>
      <OptionItemView
        iconName="bank"
        label={t('accounts.newFunds.addFunds.pull')}
        onPress={() => open(Routes.PullFundsFlow)}
      />
      <OptionItemView
        iconName="mobile"
        label={t('accounts.newFunds.addFunds.fps')}
        onPress={() => open(Routes.SettingsFps)}
      />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.L } });
