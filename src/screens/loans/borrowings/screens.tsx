/*
 * Builds the two borrowing screens, current loans and closed loans, each in two variants. A
 * feature flag picks the variant while rendering, so navigation refers to one component per
 * screen. The variants differ in their title and list component and share ListPage for the frame.
 * The current-loans pages also get a button that leads to the closed ones.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { navigateToClosedBorrowings } from '#/domain/credit/navigation/borrowingNavigation';
import { LoanAccountList } from './LoanAccountList';
import { LoanBorrowingsList } from './LoanBorrowingsList';
import { useIsBorrowingHubV2 } from './useIsBorrowingHubV2';

/**
 * hasHistory is left out on the closed pages, which would otherwise offer a button to themselves.
 * Without it rightComponent is undefined and no button is passed to the bar.
 */
function ListPage({ title, hasHistory, children }: { title: TextKey; hasHistory?: boolean; children: ReactNode }) {
  const t = useTranslation();
  const label = t('lending.loanAccountList.header.closed.title');
  return (
    <View style={styles.page}>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t(title)}
        rightComponent={hasHistory && { icon: 'searchHistory', label, onPress: navigateToClosedBorrowings }}
        headerBackgroundColor={Colors.Primary.white}
      />
      {children}
    </View>
  );
}

const LoanBorrowingsScreen = () => (
  <ListPage title="lending.loanAccountList.header.activeAndPending.title" hasHistory>
    <LoanAccountList type="PENDING_AND_ACTIVE" />
  </ListPage>
);

/**
 * In spite of the V2 in its name, this is the variant for customers without the hub flag.
 * LoanBorrowingsScreen is the one shown with it.
 */
const LoanOnCardListScreenV2 = () => (
  <ListPage title="loanOnCard.loanOnCardListV2.title" hasHistory>
    <LoanBorrowingsList borrowingsType="active" />
  </ListPage>
);

const LoanClosedBorrowingsScreenV2 = () => (
  <ListPage title="lending.loanAccountList.header.closed.title">
    <LoanAccountList type="CLOSED" />
  </ListPage>
);

const LoanClosedBorrowingsScreen = () => (
  <ListPage title="loanOnCard.closedBorrowingsScreen.title">
    <LoanBorrowingsList borrowingsType="closed" />
  </ListPage>
);

/**
 * The flag is read by a hook, which has to run during a render, so the choice sits in a component
 * and can't be made in the screens table.
 */
function LoanBorrowingsScreenProxy() {
  return useIsBorrowingHubV2() ? <LoanBorrowingsScreen /> : <LoanOnCardListScreenV2 />;
}

/**
 * Keep this on the same flag as the proxy above, or a customer could go from one variant's current
 * loans to the other variant's closed loans.
 */
function LoanClosedBorrowingsScreenProxy() {
  return useIsBorrowingHubV2() ? <LoanClosedBorrowingsScreenV2 /> : <LoanClosedBorrowingsScreen />;
}

/**
 * The keys are the screen names and stay the same for both variants, so callers that navigate here
 * needn't know about the flag.
 */
export const screens = {
  LoanOnCardListV2: LoanBorrowingsScreenProxy,
  LoanClosedBorrowings: LoanClosedBorrowingsScreenProxy,
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white } });
