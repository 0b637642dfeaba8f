/*
 * Shows the live balance at the top of the account page, with the time it was taken and a way to
 * the monthly average. The balance query decides between the figures and an error with a retry
 * button. A tooltip about total assets can open in two ways, by pressing its icon or by itself as
 * an introduction, and one handler closes both.
 */
import '#/domain/accounts/balance/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { useTooltip } from '#/components/tutorialTooltip/useTooltip';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { TooltipKey } from '#/core/state/TooltipKey';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CENTERED_BALANCE_HEIGHT, CenteredBalance } from '#/domain/accounts/balance/CenteredBalance';
import { TotalAssetsTooltip } from '#/domain/accounts/balance/TotalAssetsTooltip';
import { useShowTotalAsset } from '#/domain/accounts/balance/useShowTotalAsset';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';
import './texts';

/**
 * Counted into the minimum height of the block, so the cards below stay in place when the
 * timestamp arrives after the balance.
 */
const TIMESTAMP_HEIGHT = 32;

type Props = {
  /** Explains itself to a customer who is new here. Not on a page that opens further down, where nobody sees it. */
  introducesItself: boolean;
};

export function BalanceBlock({ introducesItself }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { balance, assets, timestamp, isLoading, hasError, refetch } = useLiveBalance();
  const { isKivPlusTotalAssetEnabled, shouldShowTotalAssetTooltip } = useShowTotalAsset();
  // Covers just the opening by hand. The introduction is worked out on each render and is not
  // stored here.
  const tooltip = useIsVisible();
  const introduction = useTooltip({
    tooltipType: TooltipKey.KIV_PLUS_TOTAL_ASSET_TITLE,
    dependentTooltips: [TooltipKey.APP_V2_TUTORIAL],
  });
  // Each condition can hold the introduction back: the page opened further down, the tooltip does
  // not apply, the balance is still loading, the record of shown tooltips is still null, or the
  // hook says not to show it.
  const isIntroduced =
    introducesItself &&
    shouldShowTotalAssetTooltip &&
    !isLoading &&
    introduction.alreadyShownTooltips !== null &&
    introduction.showTooltip;
  const { hasHiddenAccountBalance, hideAccountBalance } = useHideAccountBalance();

  // Both steps are needed. `tooltip.hide` ends an opening by hand but has no effect on
  // `isIntroduced`, which depends on the introduction being recorded as shown. Closing a tooltip
  // that was opened by hand records it too.
  function hideTooltip() {
    tooltip.hide();
    void introduction.setTooltipWasShown();
  }

  // This return has to stay below the hooks, as React needs them to run in the same order on each
  // render. An error takes precedence over figures that may still be at hand. `allSettled` absorbs
  // a rejected retry, so it does not surface as an unhandled rejection.
  if (hasError) {
    return (
      <View style={[styles.block, styles.failure]}>
        <Text type="Label1MediumBlack" role="alert">
          {t('accounts.screen.balance.failed')}
        </Text>
        <Button
          type="secondary"
          size="SM"
          label={t('common.tryAgain')}
          onPress={() => Promise.allSettled([refetch()])}
        />
      </View>
    );
  }

  // Without a timestamp the lower row is left out, together with the tooltip icon and the link to
  // the monthly average. The icon is also absent when total assets are disabled, and merely
  // invisible while its tooltip does not apply.
  return (
    <View style={styles.block} testID="AccountBalance">
      <TotalAssetsTooltip isVisible={tooltip.isVisible || isIntroduced} hideTooltip={hideTooltip}>
        <CenteredBalance
          balance={balance}
          asset={assets}
          showAsset={isKivPlusTotalAssetEnabled}
          isHidden={hasHiddenAccountBalance}
          onToggleHidden={hideAccountBalance}
          isLoading={isLoading}
          amountOptions={{ fontSize: 'l' }}
        />
      </TotalAssetsTooltip>
      {timestamp && (
        <View style={styles.timestamp}>
          {isKivPlusTotalAssetEnabled && (
            <View style={!shouldShowTotalAssetTooltip && styles.awaited}>
              <TouchableIcon
                iconName="moreInfo"
                accessibilityLabel={t('accounts.general.liveBalance.totalAsset.tooltip.title')}
                size={Spacings.M}
                color={Colors.Supporting.grey700}
                onPress={tooltip.show}
              />
            </View>
          )}
          <Text type="Label2LightGrey700">
            {t('accounts.screen.balance.timestamp', { time: dates.getLocalisedFormat('timeDayMonth', timestamp) })}
          </Text>
          <IconButton
            icon="barChart"
            aria-label={t('accounts.screen.monthlyAverageBalance')}
            size={Spacings.M}
            padding={Spacings.XS + Spacings.XXS}
            color={Colors.Primary.brand}
            backgroundColor={Colors.Supporting.selection}
            onPress={() => NavigationService.navigateWithParams(Routes.MonthlyAverageBalance)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The failure view uses `block` as well, so an error takes up at least the same height as the
 * balance.
 */
const styles = StyleSheet.create({
  block: {
    minHeight: CENTERED_BALANCE_HEIGHT + TIMESTAMP_HEIGHT,
    marginTop: Spacings.L,
    marginBottom: Spacings.S,
    alignItems: 'center',
  },
  failure: { justifyContent: 'center', gap: Spacings.S },
  // Its place is kept, or it would move the button at the other end.
  awaited: { opacity: 0, pointerEvents: 'none' },
  timestamp: { minHeight: TIMESTAMP_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
