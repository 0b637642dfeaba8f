import '../texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { StakeholderStatus } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { getMemberName, getSharedAccountStakeholdersName } from '../model/names';
import { hasRoomForSharedAccount } from '../model/roles';
import { useSharedAccount } from '../model/useSharedAccounts';
import { SharedAccountErrorCodes } from '../SharedAccountErrors';
import { AnswerSharedAccountInvitationDocument } from '../sharedAccounts.generated';
import { GoBack } from './GoBack';
import { SharedAccountInvitationPage } from './SharedAccountInvitationPage';

export function SharedAccountInvitationScreen({ route }: ScreenProps<'SharedAccountInvitation'>) {
  const { sharedAccountId } = route.params;
  const t = useTranslation();
  const join = useJoinedNames();
  const { sharedAccount, sharedAccounts, isLoading, hasError, refetch } = useSharedAccount(sharedAccountId);

  async function send(accept: boolean) {
    const { data } = await apolloClient.mutate({
      mutation: AnswerSharedAccountInvitationDocument,
      variables: { input: { sharedAccountId, accept } },
      context: { isRepeatable: true },
    });
    return data?.answerSharedAccountInvitation;
  }

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError && !sharedAccount) return <FullscreenError withNavbar refetch={refetch} />;
  if (!sharedAccount?.currentCustomer) return <GoBack />;

  const members = sharedAccount.stakeholders.filter(({ status }) => status === StakeholderStatus.Joined);
  return (
    <SharedAccountInvitationPage
      kind="invitation"
      isOpen={sharedAccount.currentCustomer.status === StakeholderStatus.Invited}
      sharedAccount={sharedAccount}
      name={getSharedAccountStakeholdersName(sharedAccount.accountOwner)}
      description={t('accounts.sharedAccount.invitation.description')}
      facts={[
        [t('accounts.sharedAccount.name'), sharedAccount.name],
        [t('accounts.sharedAccount.members'), join(members.map(getMemberName))],
      ]}
      obstacle={hasRoomForSharedAccount(sharedAccounts) ? undefined : SharedAccountErrorCodes.tooManyAccounts}
      send={send}
    />
  );
}
