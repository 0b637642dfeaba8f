/*
 * Offers two screens that show a repayment schedule through the same list. One asks the server to
 * simulate a schedule from the figures in the route, and the other reads the instalments of an
 * existing loan by its id. Both render the menu's modal beside the list, since the menu button
 * needs it in the tree to have something to open.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { WithLoan } from '../details/WithLoan';
import { useLoanDetailsMoreMenu } from '../menus/loanMenus';
import { useGetSimulatedInstallmentBreakdownQuery } from './breakdown.generated';
import { InstalmentBreakdownList } from './InstalmentBreakdownList';
import { useMoreMenu } from './useMoreMenu';

/** The schedule of a loan that the customer is thinking of. */
function LoanOnCardFetchInstalmentBreakdownScreen({ route }: ScreenProps<'LoanOnCardFetchInstalmentBreakdownScreen'>) {
  const { loanType, apr, interestRate, oneTimeFee, principal, tenor, holidayMonths } = route.params;
  // loanType stays out of the query input and serves the menu alone.
  const input = { apr, interestRate, oneTimeFee, principal, tenor, holidayMonths };
  const { data, isLoading, hasError, refetch } = useQueryState(
    useGetSimulatedInstallmentBreakdownQuery({ variables: { input } }),
    (answer) => answer.simulatedInstallmentBreakdown,
  );
  // This hook has to come before the early returns below, as React needs the same hooks in the
  // same order on each render.
  const { showMoreMenu, modalComponent } = useMoreMenu({ loanType, enableQuit: false });

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  // Loading is ruled out first, because data is missing then too and would look like an error.
  if (hasError || !data) return <FullscreenError withNavbar refetch={refetch} />;
  return (
    <>
      <InstalmentBreakdownList data={data} showMoreMenu={showMoreMenu} />
      {modalComponent}
    </>
  );
}

/** The schedule of a loan that the customer has. */
function LoanOnCardPreviewInstalmentBreakdownScreen({
  route,
}: ScreenProps<'LoanOnCardPreviewInstalmentBreakdownScreen'>) {
  const { locId } = route.params;
  // The menu needs just the id, so its hook can run here, outside the render function that waits
  // for the loan.
  const { show, modalComponent } = useLoanDetailsMoreMenu({ locId });
  return (
    <WithLoan locId={locId}>
      {(loan) => (
        <>
          <InstalmentBreakdownList data={loan.instalments} showMoreMenu={show} />
          {modalComponent}
        </>
      )}
    </WithLoan>
  );
}

export const screens = { LoanOnCardFetchInstalmentBreakdownScreen, LoanOnCardPreviewInstalmentBreakdownScreen };
