/*
 * Chooses between the plain statement list and one headed by the current credit statement. For
 * credit, a single presenter supplies the account, figures and loading state, and the hub drawn
 * from them is passed to the list as its children. Earlier statements thus stay the list's own
 * concern, whatever state the hub is in.
 */
import './texts';
import { SectionView } from '#/components/cardPage/SectionView';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { LoadingInfoRows } from '#/components/skeletons/LoadingInfoRows';
import { AccountType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { RulesHub } from '#/domain/payments/rules/repayment/RulesHub';
import { useCreditRules } from '#/domain/payments/rules/repayment/useCreditRules';
import { StatementFigures } from './credit/StatementFigures';
import { StatementSchedule } from './credit/StatementSchedule';
import { useCreditStatementPresenter } from './credit/useCreditStatementPresenter';
import type { StatementListProps } from './list/StatementList';
import { StatementList } from './list/StatementList';

/** The list as it is with the flag off: it holds the credit statement's figures. */
export function StatementListScreen(props: StatementListProps) {
  return props.accountType === AccountType.Credit ? <CreditStatementList {...props} /> : <StatementList {...props} />;
}

function CreditStatementList(props: StatementListProps) {
  // Called here rather than in the hub because the list needs the loading state too, for its
  // growing header.
  const statement = useCreditStatementPresenter();
  return (
    <StatementList {...props} isHeaderGrowing={useBriefWait(statement.isLoading)}>
      <ActualStatementHub {...statement} />
    </StatementList>
  );
}

type HubProps = ReturnType<typeof useCreditStatementPresenter>;

function ActualStatementHub({ creditAccount, summary, isLoading, hasError, refetch }: HubProps) {
  const t = useTranslation();
  const rules = useCreditRules();
  // An empty set of rules means "none" only once rules and accounts have both been read. If the
  // accounts failed, the rules may be empty too, yet the notice about a missing repayment rule
  // stays off.
  const areRulesKnown = !rules.isRepaymentLoading && !rules.rulesError && !rules.accountsError;

  if (isLoading) return <LoadingInfoRows id="credit-statement" numsInfoSkeleton={[4]} />;
  if (hasError) return <ErrorCard title={t('lending.statement.latest')} refetch={refetch} />;
  // Comes after the loading and error checks, so a missing account here means that there is none,
  // not that it is still unknown.
  if (!creditAccount) return null;

  return (
    <>
      {summary && (
        <SectionView>
          <StatementFigures summary={summary} />
        </SectionView>
      )}
      <StatementSchedule
        accountId={creditAccount.id}
        isDrp={creditAccount.isDrp}
        showNoRepaymentRule={areRulesKnown && rules.savingRules.length === 0}
        onCreateRule={rules.onAddPress}
      />
      <RulesHub {...rules} />
      {rules.errorAlert}
    </>
  );
}
