import { useBriefWait } from '#/components/hooks/useBriefWait';
import { InvestmentVoluntaryCorporateActionStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { mapRicToTradingCurrency } from '#/domain/investments/instruments/markets';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { useCorporateActionQuery } from '../corporateActions.generated';
import { InvestmentsVoluntaryCorporateActionsDetails } from './InvestmentsVoluntaryCorporateActionsDetails';

/** The custodian decides on most elections within seconds. */
const PROCESSING_INTERVAL = 5000;

export function InvestmentsVoluntaryCorporateActionsDetailScreen({
  route,
}: ScreenProps<'InvestmentsVoluntaryCorporateActionsDetail'>) {
  const { id, ric } = route.params;
  const action = useQueryState(
    useCorporateActionQuery({ variables: { id }, fetchPolicy: 'network-only' }),
    ({ corporateAction }) => corporateAction,
  );
  const balances = useQueryState(
    useInvestmentBalances({ fetchPolicy: 'network-only' }),
    ({ investmentBalance }) => investmentBalance,
  );
  usePollWhileShown(action.refetch, PROCESSING_INTERVAL, {
    skip: action.data?.status !== InvestmentVoluntaryCorporateActionStatus.PendingCustodian,
  });

  // The cash stands over the button, and would push it away from a finger.
  const isWaitingForCash = useBriefWait(balances.isLoading);

  if (!action.data && !action.isLoading) return <FullscreenError withNavbar refetch={action.refetch} />;
  if (!action.data || isWaitingForCash) return <FullscreenLoadingWheel withNavbar />;
  const currency = mapRicToTradingCurrency(ric);
  return (
    <InvestmentsVoluntaryCorporateActionsDetails
      action={action.data}
      buyingPower={balances.data?.balances.find(({ primaryCurrency }) => primaryCurrency === currency)?.buyingPower}
      tmAccountId={balances.data?.tmAccountId}
      refetch={action.refetch}
    />
  );
}
