import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { LoadingCard } from '#/screens/accounts/home/modules/LoadingCard';
import type { ModuleQuery } from '#/screens/accounts/home/modules/ModuleQuery';
import { navigateToTimeDepositOpening } from '#/screens/accounts/timeDeposits/navigateToTimeDepositOpening';
import { TimeDepositEntryPoints } from '#/screens/accounts/timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '#/screens/accounts/timeDeposits/trackTimeDepositEntry';
import type { TimeDepositAccount } from '#/screens/accounts/timeDeposits/useTimeDepositAccounts';
import { TimeDepositCard } from './TimeDepositCard';

type Props = ModuleQuery & { timeDepositAccounts?: readonly TimeDepositAccount[] };

function startOpening() {
  trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_HUB_MODULE);
  navigateToTimeDepositOpening();
}

export function TimeDepositAccountsModule({ timeDepositAccounts, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.timeDeposit.card.title');

  if (isLoading) return <LoadingCard title={title} />;
  if (hasError || !timeDepositAccounts) return <ErrorCard title={title} refetch={refetch} />;
  return <TimeDepositCard timeDepositAccounts={timeDepositAccounts} onHeaderButtonPress={startOpening} />;
}
