/*
 * Picks the loading, error or filled card for the main account.
 */
import '../texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { useTranslation } from '#/core/texts/useTranslation';
import type { MainAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import { LoadingCard } from '../modules/LoadingCard';
import type { ModuleQuery } from '../modules/ModuleQuery';
import { MainAccountCard } from './MainAccountCard';

type Props = ModuleQuery & { mainAccount?: MainAccountSummaryFragment };

export function MainAccountModule({ mainAccount, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.general.mainAccountCard.label');

  // Loading comes first so that a retry can show the skeleton even while the earlier error is
  // still set. MainAccountCard is unmounted meanwhile, so unfolded currencies fold again.
  if (isLoading) return <LoadingCard title={title} />;
  if (hasError || !mainAccount) return <ErrorCard title={title} refetch={refetch} />;
  return <MainAccountCard mainAccount={mainAccount} />;
}
