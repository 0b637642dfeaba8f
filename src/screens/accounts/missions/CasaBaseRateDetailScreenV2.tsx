import { View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useIsFxHubRevampEnabled } from '#/screens/foreignExchange/exchange/flags';
import { ScrollPage } from '../detail/ScrollPage';
import { BackgroundPattern } from '../goals/avatar/BackgroundPattern';
import { KivBonusTnC } from './KivBonusTnC';
import { MissionChip } from './MissionChip';
import { getOnPress } from './missionRoutes';
import { PayrollUnlockExtraSection } from './PayrollUnlockExtraSection';
import { RateDivider } from './RateDivider';
import { RateSectionV2 } from './RateSectionV2';
import { useCasaMissionBonusV2 } from './useCasaMissionBonusV2';
import './texts';
import '../rules/texts';
import { StyleSheet } from 'react-native';
import { Text } from '#/designKit/text/Text';

export function CasaBaseRateDetailScreenV2() {
  const t = useTranslation();
  const bonus = useCasaMissionBonusV2();
  const isFxHubRevampEnabled = useIsFxHubRevampEnabled();
  const newFunds = useIsVisible();
  const { values, hasKivPlus, isAllBonusActive, isPayrollBonusActive } = bonus;
  if (bonus.hasError) return <FullscreenError withNavbar refetch={bonus.refetch} />;
  if (bonus.isLoading) return <FullscreenLoadingWheel withNavbar />;

  const plan = hasKivPlus ? 'kivPlus' : 'general';
  function addMoney() {
    newFunds.hide();
    NavigationService.navigateWithParams(Routes.AddMoneyModal);
  }

  return (
    <ScrollPage title={t('accounts.deposit.missionBonus.title')}>
      <View style={styles.headline}>
        <BackgroundPattern type="KivAccount" />
        <Text type="Label1LightWhite">{t('accounts.deposit.missionBonus.currentRate.title')}</Text>
        <Text type="DisplayBoldWhite" hasTabularFigures>{`${values.currentRate}%`}</Text>
        <Text type="Label1MediumWhite">{t('accounts.deposit.missionBonus.currentRate.parts', values)}</Text>
        <Text type="Label2LightWhite">{t('accounts.deposit.missionBonus.currentRate.note', values)}</Text>
      </View>
      {isPayrollBonusActive && (
        <RateSectionV2
          headerPill={t('accounts.deposit.missionBonus.payrollUnlocked.pill')}
          title={t('accounts.deposit.missionBonus.payrollUnlocked.title', values)}
          description={t('accounts.deposit.missionBonus.payrollUnlocked.description', values)}
        />
      )}
      <RateDivider />
      <RateSectionV2
        headerPill={isAllBonusActive ? t('accounts.deposit.missionBonus.allActive') : undefined}
        title={t(`accounts.deposit.missionBonus.plan.${plan}`, values)}
        description={t('accounts.deposit.missionBonus.description', values)}
      >
        {bonus.missions.map((mission) => (
          <MissionChip
            key={mission.rewardDefinitionId}
            mission={mission}
            onPress={getOnPress(mission.rewardDefinitionId, isFxHubRevampEnabled, newFunds)}
          />
        ))}
        {!hasKivPlus && (
          <Text type="Label2LightGrey700">{t('accounts.deposit.missionBonus.kivPlusOffer', values)}</Text>
        )}
      </RateSectionV2>
      {isPayrollBonusActive && <PayrollUnlockExtraSection />}
      <KivBonusTnC />
      <ScrollViewDrawer
        isVisible={newFunds.isVisible}
        title={t('accounts.deposit.missionBonus.mission.newFund')}
        onDismiss={newFunds.hide}
        primaryBtn={{ label: t('accounts.actions.moneyIn'), onPress: addMoney }}
      >
        <Text type="Label1LightBlack" mx="L">
          {t('accounts.deposit.missionBonus.newFundsExplained')}
        </Text>
      </ScrollViewDrawer>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  headline: { gap: Spacings.XS, padding: Spacings.ML, borderRadius: Theme.borderRadius.xl, overflow: 'hidden' },
});
