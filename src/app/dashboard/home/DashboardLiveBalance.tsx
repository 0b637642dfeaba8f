/*
 * Shows the customer's balance at the top of the dashboard, or a line of text when there is none
 * to show. The amount, the choice to hide it and the theme come from separate hooks and meet in
 * CenteredBalance.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CENTERED_BALANCE_HEIGHT, CenteredBalance } from '#/domain/accounts/balance/CenteredBalance';
import { useIsTotalAssetEnabled } from '#/domain/accounts/balance/useIsTotalAssetEnabled';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { useTutorialAnchor } from '../tutorial/useTutorialAnchor';
import { useDashboardTheme } from './useDashboardTheme';
import { useHomeBalance } from './useHomeBalance';
import './texts';

/**
 * Used in the dark theme only. In the light one nothing is spread in, and CenteredBalance falls
 * back on its own fonts.
 */
const DARK_FONTS = { fontType: 'H3BoldWhite', currencyFontType: 'H3LightWhite' } as const;

export function DashboardLiveBalance() {
  const t = useTranslation();
  const theme = useDashboardTheme();
  const { balance, assets, isLoading } = useHomeBalance();
  const { hasHiddenBalance, hideBalance } = useHideBalance();
  const showAsset = useIsTotalAssetEnabled();

  // The wrapping view is what the tutorial points at; collapsable={false} stops Android from
  // removing it from the native tree, where it could not be measured. The text stands in only when
  // loading is over and the balance is undefined, so a balance of 0 still shows as an amount.
  return (
    <View ref={useTutorialAnchor(1)} collapsable={false} style={styles.frame}>
      {isLoading || balance !== undefined ? (
        <CenteredBalance
          balance={balance}
          asset={assets}
          showAsset={showAsset}
          isLoading={isLoading}
          isHidden={hasHiddenBalance}
          onToggleHidden={hideBalance}
          amountOptions={{ fontSize: 'm', theme, ...(theme === 'dark' && DARK_FONTS), testID: 'DashboardLiveBalance' }}
          balanceTitleGradient={theme === 'dark' ? Gradients.KivPlus.Stroke : undefined}
        />
      ) : (
        <Text type={theme === 'dark' ? 'Label1LightGrey200' : 'Label1LightGrey700'} textAlign="center">
          {t('dashboard.balanceUnavailable')}
        </Text>
      )}
    </View>
  );
}

/**
 * The height is the same for the amount, its loading state and the text, so what lies below does
 * not jump between them.
 */
const styles = StyleSheet.create({
  frame: {
    height: CENTERED_BALANCE_HEIGHT,
    justifyContent: 'center',
    marginTop: Spacings.S,
    marginHorizontal: Spacings.M,
  },
});
