/*
 * Shows the current credit statement: its figures, a repay button, its schedule and links to the
 * latest and to all statements. The presenter's result decides the layout, from a loading wheel
 * through a bare list for a closed line to the full page. On the full page each block depends on
 * its own piece of data, so a failed read still leaves the header and the way to all statements.
 */
import '#/domain/accounts/texts';
import { navigateToCreditRepaymentHome } from '#/domain/credit/navigation/repaymentNavigation';
import { CreditRepaymentHomeTab } from '#/domain/credit/repayment/CreditRepaymentHomeTab';
import '../texts';
import { ScrollView, StyleSheet } from 'react-native';
import { OptionItemView } from '#/components/cardPage/OptionItemView';
import { SectionView } from '#/components/cardPage/SectionView';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { StatementList } from '../list/StatementList';
import { StatementListHeaderView } from '../list/StatementListHeaderView';
import { GradientForegroundButton } from './GradientForegroundButton';
import { StatementFigures } from './StatementFigures';
import { StatementSchedule } from './StatementSchedule';
import { useCreditStatementPresenter } from './useCreditStatementPresenter';

/**
 * Needs nothing from the component, so it lives outside and stays the same function across
 * renders.
 */
const openAll = () =>
  NavigationService.navigateWithParams(Routes.StatementList, {
    accountType: AccountType.Credit,
    showOffboardingInsightBox: false,
  });

export function CreditStatement({ showOffboardingInsightBox }: { showOffboardingInsightBox: boolean }) {
  const t = useTranslation();
  const { creditAccount, summary, isLoading, hasError, refetch } = useCreditStatementPresenter();
  // Undefined without a summary, in which case the row for the latest statement is left out.
  const id = summary?.currentStatementId;

  // Has to come before the check for a closed line: while loading, a missing account with no error
  // yet would look just like one.
  if (isLoading) return <CenteredLoadingWheel />;
  // A closed line has nothing but its earlier statements.
  if (!creditAccount && !hasError)
    return <StatementList accountType={AccountType.Credit} showOffboardingInsightBox={showOffboardingInsightBox} />;
  // Reached with a credit account, with an error, or with both. The repay button needs an amount
  // above zero: with 0 due the figures stand alone, with 250 due the button follows and opens the
  // repayment home on its pay tab.
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <StatementListHeaderView
        title={t('transactions.statementList.title.CREDIT')}
        showOffboardingInsightBox={showOffboardingInsightBox}
      />
      {hasError && (
        <ErrorBlock imageSize="MODULE" backgroundColor={Colors.Supporting.background} onRetryPress={refetch} />
      )}
      {summary && (
        <SectionView>
          <StatementFigures summary={summary} />
          {summary.currentAmountDue > 0 && (
            <GradientForegroundButton
              iconName="credit"
              label={t('lending.statement.repay')}
              onPress={() => navigateToCreditRepaymentHome(CreditRepaymentHomeTab.PAY)}
            />
          )}
        </SectionView>
      )}
      {creditAccount && <StatementSchedule accountId={creditAccount.id} />}
      <SectionView>
        {id && (
          <OptionItemView
            iconName="statement"
            label={t('lending.statement.latest')}
            onPress={() => NavigationService.navigateWithParams(Routes.StatementDetail, { id })}
          />
        )}
        <OptionItemView iconName="searchHistory" label={t('lending.statement.all')} onPress={openAll} />
      </SectionView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacings.L, paddingHorizontal: Spacings.L, paddingBottom: Theme.bottomSpace },
});
