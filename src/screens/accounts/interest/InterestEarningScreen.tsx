/*
 * Shows what the customer's Hong Kong dollars earn: this month's interest, the base rate, a
 * mission bonus and ways to further rates. The screen loads the total balance first and draws
 * nothing else until it has one. That balance is then passed down to the tier drawer, while the
 * tile for the rate reads its own hook. Each of the two drawers is opened by a visibility state
 * held in the component that renders it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import { InfoTile } from '#/components/pressableCard/InfoTile';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { ListItem } from '#/designKit/listItem/ListItem';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import { ScrollPage } from '../detail/ScrollPage';
import { MissionBonusCard } from '../missions/MissionBonusCard';
import { InterestRateFcyDrawer } from './InterestRateFcyDrawer';
import { InterestRateTierDrawer } from './InterestRateTierDrawer';
import { useEffectiveInterestRate } from './useEffectiveInterestRate';
import { useTotalCurrencyBalance } from './useTotalCurrencyBalance';

/**
 * Used for the balance, the rate, the amount format and the tier drawer, which all have to be in
 * the same currency.
 */
const { HKD } = CurrencyCode;

export function InterestEarningScreen() {
  const t = useTranslation();
  const fcyDrawer = useIsVisible();
  // `earned` may still be undefined when `value` is known; the screen doesn't wait for it.
  const { value, earned, hasError, refetch } = useTotalCurrencyBalance(HKD);
  // Checked before the missing value, or a failed first load would show the wheel for good. The
  // arrow function keeps arguments of the press from reaching refetch.
  if (hasError) return <FullscreenError withNavbar refetch={() => refetch()} />;
  // Compares with undefined because a balance of 0 is a valid result and must not look like
  // loading.
  if (value === undefined) return <FullscreenLoadingWheel withNavbar />;

  return (
    <ScrollPage title={t('accounts.interest.title')}>
      <InterestRateTierInfo balance={value} earned={earned} />
      <MissionBonusCard />
      <Card disableShadow py="XS">
        <ListItem
          title={t('accounts.interest.fcy.title')}
          leftIcon="currencies"
          rightIcon="chevronForward"
          onPress={fcyDrawer.show}
        />
        <ListItem
          title={t('accounts.interest.allTiers')}
          leftIcon="barChart"
          rightIcon="chevronForward"
          onPress={() =>
            NavigationService.navigateWithParams(Routes.CasaBaseRateDetail, { source: 'Interest earning' })
          }
        />
      </Card>
      <InterestRateFcyDrawer isVisible={fcyDrawer.isVisible} hide={fcyDrawer.hide} />
    </ScrollPage>
  );
}

/**
 * Keeps the tier drawer's state beside the tile whose info button opens it, so opening it doesn't
 * render the whole screen again. The drawer gets the balance from here and needn't work out its
 * own total.
 */
function InterestRateTierInfo({ balance, earned }: { balance: number; earned: number | undefined }) {
  const t = useTranslation();
  const show = useShownAmount();
  const drawer = useIsVisible();
  const rate = useEffectiveInterestRate(HKD);
  return (
    <Card disableShadow>
      <View style={styles.tiles}>
        <View style={styles.tile}>
          <InfoTile
            top={t('accounts.interest.thisMonth')}
            middle={show(earned, HKD)}
            bottom={t('accounts.interest.thisMonth.note')}
          />
        </View>
        <View style={styles.tile}>
          <InfoTile
            top={t('accounts.interest.baseRate')}
            middle={floatToPercentage(rate)}
            bottom={t('accounts.interest.perYear')}
            onInfoPress={drawer.show}
          />
        </View>
      </View>
      <InterestRateTierDrawer
        isVisible={drawer.isVisible}
        hide={drawer.hide}
        currency={HKD}
        totalBalanceValue={balance}
      />
    </Card>
  );
}

/**
 * Equal flex gives both tiles half the width, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', paddingVertical: Spacings.L },
  tile: { flex: 1, marginHorizontal: Spacings.S },
});
