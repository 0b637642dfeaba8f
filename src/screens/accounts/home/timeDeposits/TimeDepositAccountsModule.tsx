/*
 * Chooses what the accounts home shows for time deposits: a loading card, an error card or the
 * deposits themselves. The owner passes in the query's state and rows. Opening a new deposit is
 * handled here too, so the card below only needs a callback.
 */
import '../texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { useTranslation } from '#/core/texts/useTranslation';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { navigateToTimeDepositOpening } from '../../timeDeposits/navigateToTimeDepositOpening';
import { TimeDepositEntryPoints } from '../../timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '../../timeDeposits/trackTimeDepositEntry';
import { LoadingCard } from '../modules/LoadingCard';
import type { ModuleQuery } from '../modules/ModuleQuery';
import { TimeDepositCard } from './TimeDepositCard';

type Props = ModuleQuery & { timeDepositAccounts?: readonly TimeDepositAccount[] };

/**
 * TimeDepositCard uses this one handler for its header, empty body and footer, so all three are
 * tracked as the same entry point.
 */
function startOpening() {
  trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_HUB_MODULE);
  navigateToTimeDepositOpening();
}

export function TimeDepositAccountsModule({ timeDepositAccounts, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.timeDeposit.card.title');

  if (isLoading) return <LoadingCard title={title} />;
  // Missing data counts as a failure even without an error flag. An empty list passes, and the
  // card then shows its empty body.
  if (hasError || !timeDepositAccounts) return <ErrorCard title={title} refetch={refetch} />;
  return <TimeDepositCard timeDepositAccounts={timeDepositAccounts} onHeaderButtonPress={startOpening} />;
}
