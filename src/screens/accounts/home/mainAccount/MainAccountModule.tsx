import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { LoadingCard } from '#/screens/accounts/home/modules/LoadingCard';
import type { ModuleQuery } from '#/screens/accounts/home/modules/ModuleQuery';
import type { MainAccountSummaryFragment } from '#/store/deposits/accounts.generated';
import { MainAccountCard } from './MainAccountCard';

type Props = ModuleQuery & { mainAccount?: MainAccountSummaryFragment };

export function MainAccountModule({ mainAccount, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.general.mainAccountCard.label');

  if (isLoading) return <LoadingCard title={title} />;
  if (hasError || !mainAccount) return <ErrorCard title={title} refetch={refetch} />;
  return <MainAccountCard mainAccount={mainAccount} />;
}
