/*
 * Collects the customer's debts and then puts the cash loan flow in this screen's place, starting
 * from the amount and tenor kept in the store. When that flow reports its end, the latest
 * application is read from the server: an approved one leads back to PostLoanOnboarding with the
 * paid-out flag, and anything else goes to the next post-onboarding step. Without a credit account
 * there is only a loading wheel, or an error that can be retried.
 */
import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';
import { use } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { LoanOnboardingApplicationStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { FindLatestLoanOnboardingApplicationV3Document } from '#/domain/credit/credit.generated';
import { LendingPage } from '#/domain/credit/LendingPage';
import { DeclareDebt } from '#/domain/loans/debts/DeclareDebt';
import { LoanType } from '#/domain/loans/loanTypes';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';

/**
 * Asks past the cache, where the application may still be the pending one that
 * rememberLoanAskedFor writes. A failed request, an empty answer or any other status counts as not
 * paid out, so the caller gets a plain yes or no and needs no error handling.
 */
async function isLoanPaidOut() {
  const query = FindLatestLoanOnboardingApplicationV3Document;
  const answer = await apolloClient.query({ query, fetchPolicy: 'no-cache' }).catch(() => undefined);
  return answer?.data?.findLatestLoanOnboardingApplicationV3?.status === LoanOnboardingApplicationStatus.Approved;
}

/** After the debts, the cash loan's own flow goes on from the amount that was chosen at sign-up. */
export function LoanOnboardingSecuredDebtScreen() {
  const t = useTranslation();
  const { onNextPostOnboardingStep: leave } = use(PostOnboardingContext);
  const startWith = useTypedSelector(({ app }) => app.loanOnboardingEstimatedCalculatorValues ?? undefined);
  const { creditAccount, isLoading, refetch } = useCreditAccount({ fetchPolicy: 'network-only' });
  const runInFront = useRunInFront();
  // Replacing takes this screen off the stack, so going back from the loan flow does not return to
  // the debts. The function finish can be named before its definition because function
  // declarations are hoisted.
  const showLoan = () => NavigationService.replace(Routes.CashLoc, { startWith, onCompleteJourney: finish });

  // Works after the component is gone, because it uses only the captured leave callback and
  // module-level helpers.
  async function finish() {
    // The loan's own flow has taken this screen's place by then.
    const runInFlow = startInFront();
    if (await isLoanPaidOut())
      runInFlow(() => NavigationService.popTo(Routes.PostLoanOnboarding, { isLoanPaidOut: true }));
    else leave();
  }

  // An account in hand wins over isLoading, so a reload that still has the account does not swap
  // the form for the wheel.
  if (!creditAccount)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  return (
    <LendingPage title={t('loanOnCard.loanOnboarding.debts.navTitle')}>
      <View style={styles.header}>
        {startWith && (
          <Text type="Label1MediumBlack" textAlign="center">
            {t('loanOnCard.loanOnboarding.debts.wanted', { amount: inHkd(startWith.amount), count: startWith.tenor })}
          </Text>
        )}
      </View>
      <View style={styles.content}>
        <DeclareDebt
          creditAccountId={creditAccount.id}
          loanType={LoanType.CASH}
          onSubmit={() => runInFront(showLoan)}
          onDismiss={leave}
        />
      </View>
    </LendingPage>
  );
}

/**
 * The content is pulled up over the header by the corner radius, so the header's colour shows
 * behind the rounded corners. The header adds the same radius to its bottom padding, which leaves
 * the usual L below the text.
 */
const styles = StyleSheet.create({
  header: {
    padding: Spacings.L,
    paddingBottom: Spacings.L + Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
  content: {
    flex: 1,
    overflow: 'hidden',
    marginTop: -Theme.borderRadius.xl,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
