/*
 * Lays out the account home page, from the balance down to the statements button. The queries
 * behind most cards run at the top of the screen, which passes their results down and uses their
 * loading flags to tell each `Turn` when its card has settled. The balance, main account and goals
 * stand outside that sequence. A `section` in the route makes the page scroll to the goals or the
 * time deposits once the data above them has loaded.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import { useRefetchQueries } from '#/core/graphql/useRefetchQueries';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { MAX_GOALS } from '#/domain/accounts/accountRules';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';
import { useTimeDepositAccounts } from '#/domain/deposits/useTimeDepositAccounts';
import { navigateToCasaStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { afterPaint } from '#/platform/frame/afterPaint';
import { CreateSavingSubAccountFlowType } from '../goals/CreateSavingSubAccountFlowType';
import { navigateToCreateGoal } from '../goals/navigateToCreateGoal';
import { SharedAccountsEntry } from '../sharedAccounts/home/SharedAccountsEntry';
import { BalanceBlock } from './BalanceBlock';
import { BonusBanner } from './banners/BonusBanner';
import { CurrencyExchangeBanner } from './banners/CurrencyExchangeBanner';
import { SavingSimulatorBanner } from './banners/SavingSimulatorBanner';
import { useCurrencyExchangeBanner } from './banners/useCurrencyExchangeBanner';
import { ExchangeRatesNote } from './ExchangeRatesNote';
import { GoalsModule } from './goals/GoalsModule';
import { InvestmentAccountsModule } from './investments/InvestmentAccountsModule';
import { useInvestmentAccountModule } from './investments/useInvestmentAccountModule';
import { MainAccountModule } from './mainAccount/MainAccountModule';
import { MoneyOnCreditModule } from './modules/MoneyOnCreditModule';
import { NewFundsEnrolmentModule, NewFundsEnrolmentsModule } from './modules/newFundsModules';
import { ZuzuvOvuvModule } from './modules/ZuzuvOvuvModule';
import { TimeDepositAccountsModule } from './timeDeposits/TimeDepositAccountsModule';
import { useScrollToSection } from './useScrollToSection';
import './texts';

/**
 * Needs nothing from the screen, so it lives outside the component and keeps the same identity
 * between renders.
 */
const openSavingSimulator = () => navigateToCreateGoal(CreateSavingSubAccountFlowType.SAVING_SIMULATOR);

export function AccountScreen({ route }: ScreenProps<'AccountHome'>) {
  const t = useTranslation();
  const paddingHorizontal = useCardMargin();
  const aboveTabBar = useBottomTabBarAwareStyle(Spacings.XXL);
  const { isRefetching, refetchQueries } = useRefetchQueries();

  // What is left in `accounts` is the state of the query, which the main account and the goals
  // both receive. They come from one answer, so they load and fail together.
  const { customer, ...accounts } = useDepositAccounts();
  // The list is taken out and renamed because `accounts` is already in use here; the rest is
  // spread into the time deposit card as its query state.
  const { accounts: timeDepositAccounts, ...timeDeposits } = useTimeDepositAccounts({ includeHkdEquivalent: true });
  const enrolments = useCasaNewFundCampaignEnrolments({ statuses: CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES });
  const lockedMoney = useZuzuvOvuvAccounts();
  const investments = useInvestmentAccountModule();
  const exchange = useCurrencyExchangeBanner();
  // Just the loading flag is read, to time the turn of the money-on-credit card. The balance block
  // calls the same hook for the figures.
  const { isLoading: isBalanceLoading } = useLiveBalance();
  // Holds back the turn of the bonus banner until the campaign is known. Whether the banner
  // appears in that turn depends on the enrolment count below.
  const { isLoading: areCampaignsLoading } = useCasaNewFundCampaign();

  const section = route.params?.section;
  // The section is withheld while either query loads, since cards filled by them stand above the
  // target and can still change height. A scroll made earlier could end at the wrong place.
  const { scrollRef, contentRef, sectionRef } = useScrollToSection(
    accounts.isLoading || timeDeposits.isLoading ? undefined : section,
  );

  // Waits for a paint first, so that preloading the detail screen does not compete with showing
  // this one. `void` makes the effect return undefined, because React would take a returned
  // promise for a cleanup function.
  useEffect(() => void afterPaint().then(() => preloadScreens(Routes.MainAccountDetail)), []);

  // False until the customer is known, so neither the goals card nor the simulator banner offers a
  // new goal too early. The limit itself is excluded: a customer who already has `MAX_GOALS`
  // sub-accounts has no room.
  const hasRoomForGoal = customer !== undefined && customer.subAccounts.length < MAX_GOALS;
  // Most customers have no enrolment, and the single module shows no skeleton that would vanish again.
  const enrolmentCount = enrolments.enrolments?.length;
  // A first load has no count and takes the single module. Once loaded, 1 stays with it, while 0
  // or 2 takes the other. A reload with 2 already known keeps the module for several, so the card
  // is not swapped during a refresh.
  const isSingle = enrolmentCount === 1 || (enrolments.isLoading && !enrolmentCount);
  // The capital letter matters: JSX would read a lower-case name as a native element. Both modules
  // take the same `enrolmentsQuery` prop, and a switch from one to the other mounts a new
  // component.
  const EnrolmentsModule = isSingle ? NewFundsEnrolmentModule : NewFundsEnrolmentsModule;

  // The `sectionRef` goes to at most one of the two wrapping views, the one that the route names.
  // The bonus banner needs a count of exactly 0, so an unknown count shows no banner. Optional
  // banners sit inside their `Turn` rather than around it, which keeps the turn in the sequence
  // even when it has nothing to show.
  return (
    <View style={styles.screen}>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('accounts.screen.title')}
        rightComponent={{ icon: 'refresh', onPress: refetchQueries, isDisabled: isRefetching }}
      />
      <PullToRefresh isRefetching={isRefetching} refetchQueries={refetchQueries}>
        <ScrollView ref={scrollRef}>
          <View ref={contentRef} style={[styles.content, { paddingHorizontal }, aboveTabBar]}>
            <BalanceBlock introducesItself={!section} />
            <MainAccountModule {...accounts} mainAccount={customer?.mainAccount} />
            <View ref={section === 'goals' ? sectionRef : undefined}>
              <GoalsModule {...accounts} subAccounts={customer?.subAccounts} canCreateGoal={hasRoomForGoal} />
            </View>
            <CardsInTurn>
              <Turn isSettled={!accounts.isLoading && !timeDeposits.isLoading}>
                <View ref={section === 'timeDeposits' ? sectionRef : undefined}>
                  <TimeDepositAccountsModule {...timeDeposits} timeDepositAccounts={timeDepositAccounts} />
                </View>
              </Turn>
              <Turn isSettled={!enrolments.isLoading}>
                <EnrolmentsModule enrolmentsQuery={enrolments} />
              </Turn>
              <Turn isSettled={!lockedMoney.isLoading}>
                <ZuzuvOvuvModule {...lockedMoney} />
              </Turn>
              <Turn isSettled={!isBalanceLoading}>
                <MoneyOnCreditModule />
              </Turn>
              <Turn isSettled asksAhead>
                <SharedAccountsEntry />
              </Turn>
              <Turn isSettled={!investments.isLoading}>
                <InvestmentAccountsModule {...investments} />
              </Turn>
              <Turn isSettled={!areCampaignsLoading}>{enrolmentCount === 0 && <BonusBanner />}</Turn>
              <Turn isSettled>{hasRoomForGoal && <SavingSimulatorBanner onPress={openSavingSimulator} />}</Turn>
              <Turn isSettled={!exchange.isLoading}>
                {exchange.offer && <CurrencyExchangeBanner {...exchange.offer} />}
              </Turn>
              <Turn isSettled>
                <View style={styles.end}>
                  <Button
                    type="secondary"
                    size="SM"
                    label={t('accounts.general.statement.CTA')}
                    onPress={navigateToCasaStatementsScreen}
                  />
                  <ExchangeRatesNote />
                </View>
              </Turn>
            </CardsInTurn>
          </View>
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
