/*
 * Lists the hub's links to other payment screens, one row for each entry in a table. A row needs
 * only a name, an icon and a route. FPS settings are the exception, as they also take
 * `onFpsSettingsClose`, which lets the hub refresh what may have changed there.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';

export function MoreModule({ onFpsSettingsClose }: { onFpsSettingsClose: () => void }) {
  const t = useTranslation();
  // Called below without its service in front, so it has to work without `this`.
  const open = NavigationService.navigateWithParams;
  // `name` is both the React key and the end of the text key: 'rules' is shown as
  // 'payment.actionHub.more.rules'. A new entry needs a text to match. `as const` keeps the names
  // as literal types, so the compiler can check the keys built from them.
  const entries = [
    { name: 'rules', icon: 'recurringPayment', onPress: () => open(Routes.PaymentRules) },
    { name: 'bills', icon: 'billSwitch', onPress: () => open(Routes.BillPaymentActionScreen) },
    { name: 'request', icon: 'borrow', onPress: () => open(Routes.RequestPaymentFlow) },
    { name: 'pullFunds', icon: 'topUp', onPress: () => open(Routes.PullFundsFlow) },
    { name: 'remit', icon: 'Remit', onPress: () => open(Routes.RemitActions) },
    { name: 'limits', icon: 'security', onPress: () => open(Routes.SettingsLimits) },
    { name: 'fps', icon: 'settings', onPress: () => open(Routes.SettingsFps, { closeAction: onFpsSettingsClose }) },
  ] as const;

  return (
    <Module headerTitle={t('payment.actionHub.more.title')} moduleBodyStyle={styles.body}>
      <DividedRows>
        {entries.map(({ name, icon, onPress }) => (
          <ListItem
            key={name}
            leftIcon={icon}
            rightIcon="chevronForward"
            title={t(`payment.actionHub.more.${name}`)}
            onPress={onPress}
          />
        ))}
      </DividedRows>
    </Module>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 0, paddingVertical: Spacings.XS, overflow: 'hidden' } });
