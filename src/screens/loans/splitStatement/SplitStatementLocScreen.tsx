/*
 * Checks whether there is a statement to split and then opens the flow, or shows a wheel, an error
 * or a message that there is nothing to split. The first statement found is held in state for the
 * whole attempt. Starting over raises the attempt number, which is the gate's key, so the held
 * statement is discarded and eligibility is queried again.
 */
import './texts';
import { useState } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { getSplitStatementEligibilityDetails } from '#/domain/loans/splitStatement/getSplitStatementEligibilityDetails';
import {
  type SplittableStatementFragment,
  useCheckSplitStatementEligibilityQuery,
} from '#/domain/loans/splitStatement/splitStatement.generated';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { SplitStatementLoc } from './SplitStatementLoc';

function SplitStatementGate({ onStartOver }: { onStartOver: () => void }) {
  const t = useTranslation();
  useFreshLoanFlow();
  const { data, isLoading, hasError, refetch } = useQueryState(
    useCheckSplitStatementEligibilityQuery({ fetchPolicy: 'no-cache' }),
    (answer) => getSplitStatementEligibilityDetails(answer).statement,
  );
  // The application itself ends the eligibility, so the flow keeps the statement that it started with.
  const [statement, setStatement] = useState<SplittableStatementFragment>();
  if (data && !statement) setStatement(data);

  // Comes before the checks on the query, so a later loading state, error or empty answer cannot
  // replace a running flow.
  if (statement) return <SplitStatementLoc statement={statement} onTermsChanged={onStartOver} />;
  // `data` without a statement occurs in the pass that has just set the state; the wheel covers it
  // until React renders again.
  if (isLoading || data) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  if (hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  // Reached when the query has finished without an error and without a statement.
  return (
    <SorryScreen
      title={t('loanOnCard.splitStatement.nothing.title')}
      description={t('loanOnCard.splitStatement.nothing.description')}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
    />
  );
}

export function SplitStatementLocScreen() {
  const [attempt, setAttempt] = useState(0);
  return <SplitStatementGate key={attempt} onStartOver={() => setAttempt(attempt + 1)} />;
}
