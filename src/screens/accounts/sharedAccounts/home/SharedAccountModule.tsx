import '../texts';
import { CardFooterRow } from '#/components/listingCard/CardFooterRow';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { StakeholderStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingCard } from '../../home/modules/LoadingCard';
import { PatternDot } from '../AccountPreviewIcon';
import type { SharedAccountWithRoles } from '../model/roles';
import { hasJoined, hasRoomForSharedAccount } from '../model/roles';
import type { useSharedAccounts } from '../model/useSharedAccounts';
import { SharedAccountErrorCodes } from '../SharedAccountErrors';
import { SharedRow } from '../SharedRow';

export function SharedAccountModule({
  isLoading,
  hasError,
  sharedAccounts,
  refetch,
}: ReturnType<typeof useSharedAccounts>) {
  const title = useTranslation()('accounts.sharedAccount.card.title');
  if (isLoading) return <LoadingCard title={title} />;
  if (hasError) return <ErrorCard title={title} refetch={refetch} />;
  return <SharedAccountCard sharedAccounts={sharedAccounts.filter(hasJoined)} />;
}

const openDetail = (sharedAccountId: string) =>
  NavigationService.navigateWithParams(Routes.SharedAccountDetailStack, {
    screen: Routes.SharedAccountDetail,
    params: { sharedAccountId },
  });

function SharedAccountCard({ sharedAccounts }: { sharedAccounts: readonly SharedAccountWithRoles[] }) {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  function openAccount() {
    if (hasRoomForSharedAccount(sharedAccounts)) NavigationService.navigateWithParams(Routes.SharedAccountOpeningStack);
    else openErrorAlert({ errorCodeToTranslate: SharedAccountErrorCodes.tooManyAccounts });
  }

  return (
    <ListingCard title={t('accounts.sharedAccount.card.title')}>
      {sharedAccounts.length === 0 && (
        <EmptyCardBody animationType="NoPayee" description={t('accounts.sharedAccount.card.empty')} />
      )}
      <DividedRows>
        {sharedAccounts.map(({ id, name, backgroundPattern, stakeholders }) => (
          <SharedRow
            key={id}
            icon={<PatternDot backgroundPattern={backgroundPattern} />}
            title={name}
            description={t('accounts.sharedAccount.card.members', {
              count: stakeholders.filter(({ status }) => status === StakeholderStatus.Joined).length,
            })}
            onPress={() => openDetail(id)}
          />
        ))}
      </DividedRows>
      <CardFooterRow
        description={t('accounts.sharedAccount.card.description')}
        label={t('accounts.sharedAccount.card.open')}
        onPress={openAccount}
      />
      {errorAlert}
    </ListingCard>
  );
}
