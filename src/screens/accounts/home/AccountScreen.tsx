import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { useRefetchQueries } from '#/core/graphql/useRefetchQueries';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useDepositAccounts } from '#/screens/accounts/data/useDepositAccounts';
import { useZuzuvOvuvAccounts } from '#/screens/accounts/data/useZuzuvOvuvAccounts';
import { CreateSavingSubAccountFlowType } from '#/screens/accounts/goals/CreateSavingSubAccountFlowType';
import { navigateToCreateGoal } from '#/screens/accounts/goals/navigateToCreateGoal';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/screens/accounts/ramplet/useCasaNewFundCampaignEnrolments';
import { navigateToCasaStatementsScreen } from '#/screens/accounts/statements/navigateToCasaStatementsScreen';
import { useTimeDepositAccounts } from '#/screens/accounts/timeDeposits/useTimeDepositAccounts';
import { MAX_GOALS } from '#/store/deposits/accountRules';
import { BalanceBlock } from './BalanceBlock';
import { CurrencyExchangeBanner } from './banners/CurrencyExchangeBanner';
import { SavingSimulatorBanner } from './banners/SavingSimulatorBanner';
import { useCurrencyExchangeBanner } from './banners/useCurrencyExchangeBanner';
import { GoalsModule } from './goals/GoalsModule';
import { InvestmentAccountsModule } from './investments/InvestmentAccountsModule';
import { useInvestmentAccountModule } from './investments/useInvestmentAccountModule';
import { MainAccountModule } from './mainAccount/MainAccountModule';
import { NewFundsEnrolmentModule, NewFundsEnrolmentsModule } from './modules/newFundsModules';
import { useCardMargin } from './modules/useCardMargin';
import { ZuzuvOvuvModule } from './modules/ZuzuvOvuvModule';
import { TimeDepositAccountsModule } from './timeDeposits/TimeDepositAccountsModule';
import './texts';

const openSavingSimulator = () => navigateToCreateGoal(CreateSavingSubAccountFlowType.SAVING_SIMULATOR);

export function AccountScreen() {
  const t = useTranslation();
  const paddingHorizontal = useCardMargin();
  const aboveTabBar = useBottomTabBarAwareStyle(Spacings.XXL);
  const { isRefetching, refetchQueries } = useRefetchQueries();

  const { customer, ...accounts } = useDepositAccounts();
  const { accounts: timeDepositAccounts, ...timeDeposits } = useTimeDepositAccounts({ includeHkdEquivalent: true });
  const enrolments = useCasaNewFundCampaignEnrolments({ statuses: CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES });
  const lockedMoney = useZuzuvOvuvAccounts();
  const investments = useInvestmentAccountModule();
  const exchange = useCurrencyExchangeBanner();

  useEffect(() => void preloadScreens(Routes.MainAccountDetail), []);

  const hasRoomForGoal = customer !== undefined && customer.subAccounts.length < MAX_GOALS;
  const EnrolmentsModule = enrolments.enrolments?.length === 1 ? NewFundsEnrolmentModule : NewFundsEnrolmentsModule;
  // What only some customers have joins the end of the page in one piece, so that nothing on it is pushed about.
  const isEndKnown = [accounts, timeDeposits, enrolments, lockedMoney, investments, exchange].every(
    ({ isLoading }) => !isLoading,
  );

  return (
    <View style={styles.screen}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('accounts.screen.title')}
        rightComponent={{ icon: 'refresh', onPress: refetchQueries, isDisabled: isRefetching }}
      />
      <PullToRefresh isRefetching={isRefetching} refetchQueries={refetchQueries}>
        <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal }, aboveTabBar]}>
          <BalanceBlock />
          <MainAccountModule {...accounts} mainAccount={customer?.mainAccount} />
          <GoalsModule {...accounts} subAccounts={customer?.subAccounts} canCreateGoal={hasRoomForGoal} />
          <TimeDepositAccountsModule {...timeDeposits} timeDepositAccounts={timeDepositAccounts} />
          {isEndKnown && (
            <>
              <EnrolmentsModule enrolmentsQuery={enrolments} />
              <ZuzuvOvuvModule {...lockedMoney} />
              <InvestmentAccountsModule {...investments} />
              {hasRoomForGoal && <SavingSimulatorBanner onPress={openSavingSimulator} />}
              {exchange.offer && <CurrencyExchangeBanner {...exchange.offer} />}
              <View style={styles.end}>
                <Button
                  type="secondary"
                  size="SM"
                  label={t('accounts.general.statement.CTA')}
                  onPress={navigateToCasaStatementsScreen}
                />
                <Text type="Label2LightGrey700" textAlign="center">
                  {t('accounts.screen.balance.exchangeRates')}
                </Text>
              </View>
            </>
          )}
        </ScrollView>
      </PullToRefresh>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L },
  end: { alignItems: 'center', gap: Spacings.M, paddingHorizontal: Spacings.L },
});
