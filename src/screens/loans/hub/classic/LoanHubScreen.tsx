/*
 * Decides whether a customer sees this hub or is sent elsewhere, and lays out the hub itself. The
 * outer component runs the queries and hands their joint state to a gate, together with a
 * destination if the customer has no credit account. The inner one keeps the chosen view and
 * passes it to the navbar and the header, which must agree on it. Below them come the loans card,
 * the credit bar, a possible personal application, the products and the consent reminder.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { PersonalLoanApplicationStatus, PersonalLoanStatus } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { Routes } from '#/core/navigation/routes';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { Colors } from '#/designKit/colors/Colors';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useOpenPersonalLoanApplications } from '../../borrowings/useOpenPersonalLoanApplications';
import { useGetCreditAccountUseCase, usePersonalLoanAccountsUseCase } from '../accountUseCases';
import { HeaderBanner } from '../banners';
import { HubGate } from '../HubGate';
import type { HeaderItem } from '../headerItems';
import { useLoanNoticeStatus } from '../usePendingLoan';
import { usePersonalLoanApplicationItem } from '../usePersonalLoanApplicationItem';
import { CARD_HEIGHT, YourLoansCard } from '../YourLoansCard';
import { CreditBar } from './CreditBar';
import { CreditAnimatedNavbar, CreditNavbar, LoanHubBackgroundHeader } from './LoanHubBackgroundHeader';
import { LoanProducts } from './LoanProducts';
import { PhoneCallsConsentReminder } from './PhoneCallsConsentReminder';

/**
 * Used twice, and both uses must match: the header gains this much padding and the cards move up
 * by as much. With a card height of 120, both would be 60.
 */
const BORROWING_CARD_OFFSET = CARD_HEIGHT / 2;

type Props = {
  notice: ReturnType<typeof useLoanNoticeStatus>['notice'];
  personalApplication: HeaderItem | undefined;
};

function LoanHubScreenBase({ notice, personalApplication }: Props) {
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);
  // Kept here because the navbar changes it and the header, its sibling, shows it. The hub opens
  // on loans.
  const [view, setView] = useState<CreditNavbar>(CreditNavbar.LOAN);
  const switchView = () => setView(view === CreditNavbar.LOAN ? CreditNavbar.CREDIT : CreditNavbar.LOAN);
  return (
    <View style={styles.page}>
      <AnimatedTopNavBarController isTopNavBarFloating>
        <CreditAnimatedNavbar view={view} onSwitch={switchView} />
        <GeneralPullToRefresh loadingWheelPaddingTop={Theme.useNavBarHeight()}>
          <AnimatedTopNavBarAwareScrollView showsVerticalScrollIndicator={false} contentContainerStyle={clearOfTabBar}>
            <LoanHubBackgroundHeader view={view} notice={notice} borrowingCardOffset={BORROWING_CARD_OFFSET} />
            <View style={styles.straddling}>
              <YourLoansCard />
              <CreditBar />
            </View>
            {personalApplication && (
              <View style={styles.application}>
                <HeaderBanner headerItem={personalApplication} />
              </View>
            )}
            <LoanProducts />
            <PhoneCallsConsentReminder />
          </AnimatedTopNavBarAwareScrollView>
        </GeneralPullToRefresh>
      </AnimatedTopNavBarController>
    </View>
  );
}

/** The older hub, which offers loans on the credit line alone. Who has only personal ones, or asked for one, sees a list. */
export function LoanHubScreen() {
  const { data, ...credit } = useGetCreditAccountUseCase();
  // True only after an answer without error. A query that is loading or has failed says nothing
  // about the account, and must not lead to a redirect.
  const lacksAccount = !credit.isLoading && !credit.hasError && !data.hasCreditAccount;
  // This query and the next matter only for choosing a destination, so they are held back from
  // account holders. Mind the opposite flags: one takes enabled, the other skip.
  const { data: personal, ...accounts } = usePersonalLoanAccountsUseCase({ enabled: lacksAccount });
  const { applications, ...applied } = useOpenPersonalLoanApplications({ skip: !lacksAccount });
  const status = combineQueries(credit, accounts, applied);
  // One active personal loan, or one application past the draft stage, is enough for the list.
  // Someone with nothing but a draft goes to account creation.
  const isRepaying = personal.personalLoanAccounts.some(({ status: state }) => state === PersonalLoanStatus.Active);
  const hasApplied = applications.some(({ terms }) => terms.status !== PersonalLoanApplicationStatus.Draft);
  const destination = isRepaying || hasApplied ? Routes.LoanOnCardListV2 : Routes.CreditAccountCreationHome;
  // Waits for the personal loans and applications too. Judged earlier, lists that are still empty
  // would point to account creation.
  const isKnown = lacksAccount && !status.isLoading && !status.hasError;
  const { notice, ...application } = useLoanNoticeStatus({ skip: !data.hasCreditAccount });
  const { item, ...personalApplication } = usePersonalLoanApplicationItem();
  // The steps of an application push down all below them.
  const isWaiting = useBriefWait(application.isLoading || personalApplication.isLoading, FOR_TWO_ANSWERS);
  // Of the notice and the personal application only the loading state is passed on, through
  // isWaiting. Their errors don't enter the status that the gate gets.
  return (
    <HubGate
      {...status}
      isLoading={status.isLoading || isWaiting}
      autoRedirectDestination={isKnown ? destination : undefined}
    >
      <LoanHubScreenBase
        notice={notice}
        // Drafts wait until these loans are offered again.
        personalApplication={item?.type === 'PERSONAL_LOAN_APPLICATION' ? item : undefined}
      />
    </HubGate>
  );
}

/**
 * The negative margin lifts the loans card and the bar together, so the lower half of the loans
 * card sits below the header's edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  straddling: { marginTop: -BORROWING_CARD_OFFSET },
  application: { marginHorizontal: Spacings.L, marginBottom: Spacings.L },
});
