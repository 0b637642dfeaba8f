/*
 * Loads what the opening form needs and shows a loading wheel, an error page that can ask again,
 * or the form itself, in that order of precedence.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { OpeningForm } from './OpeningForm';
import { useDraft } from './useOpeningForm';
import { useTimeDepositOpeningQueries } from './useTimeDepositOpeningQueries';

export function TimeDepositOpeningInputScreenV2({ route }: ScreenProps<'TimeDepositOpeningInputV2'>) {
  const { isLoading, hasError, refetch, customer, ...data } = useTimeDepositOpeningQueries();
  // Kept here, so that it outlasts the error page of a refresh that fails.
  const draft = useDraft();

  if (isLoading) return <FullscreenLoadingWheel withNavbar={false} />;
  // An answer without a customer or without a single denomination counts as an error too, since
  // the form could not pick a starting currency or account.
  if (hasError || !customer || data.denominations.length === 0) return <FullscreenError withNavbar refetch={refetch} />;
  return <OpeningForm data={{ ...data, customer }} draft={draft} initDenomination={route.params?.initDenomination} />;
}
