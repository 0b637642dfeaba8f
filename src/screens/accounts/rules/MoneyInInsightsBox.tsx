/*
 * Shows a hint with the short account's name and a button that leads to the menu for adding money.
 */
import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { getAccountName, type NamedAccount } from '#/domain/accounts/data/getAccountName';
import './texts';

/** Says which account lacked the money for a saving rule, if one did. */
export function MoneyInInsightsBox({ shortAccount }: { shortAccount: NamedAccount | null | undefined }) {
  const t = useTranslation();
  // Null and undefined both hide the box. It stays mounted and is hidden through `isVisible`, so
  // its description is built even without an account, and the name is looked up only when there is
  // one.
  return (
    <InsightsBox
      isVisible={Boolean(shortAccount)}
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      description={t('accounts.rules.unsuccessful.disclaimer', {
        account: shortAccount ? getAccountName(t, shortAccount) : '',
      })}
      secondaryBtn={{
        label: t('accounts.actions.moneyIn'),
        // The menu opens on top of this screen and then gives way to the flow that is chosen
        // there.
        onPress: () => NavigationService.navigateWithParams(Routes.AddMoneyModal),
      }}
      containerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { marginTop: Spacings.L } });
