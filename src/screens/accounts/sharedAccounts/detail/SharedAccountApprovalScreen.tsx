import '../texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { StakeholderStatus } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { getSharedAccountStakeholdersName } from '../model/names';
import { useSharedAccount } from '../model/useSharedAccounts';
import { AnswerSharedAccountApprovalDocument } from '../sharedAccounts.generated';
import { GoBack } from './GoBack';
import { SharedAccountInvitationPage } from './SharedAccountInvitationPage';

export function SharedAccountApprovalScreen({ route }: ScreenProps<'SharedAccountApproval'>) {
  const { sharedAccountId, targetStakeholderId } = route.params;
  const t = useTranslation();
  const { sharedAccount, isLoading, hasError, refetch } = useSharedAccount(sharedAccountId);
  const target = sharedAccount?.stakeholders.find(({ id }) => id === targetStakeholderId);

  async function send(accept: boolean) {
    const { data } = await apolloClient.mutate({
      mutation: AnswerSharedAccountApprovalDocument,
      variables: { input: { sharedAccountId, targetStakeholderId, accept } },
      context: { isRepeatable: true },
    });
    return data?.answerSharedAccountApproval;
  }

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError && !sharedAccount) return <FullscreenError withNavbar refetch={refetch} />;
  if (!sharedAccount || !target) return <GoBack />;

  const name = getSharedAccountStakeholdersName(target);
  return (
    <SharedAccountInvitationPage
      kind="approval"
      isOpen={target.status === StakeholderStatus.Onboarded}
      sharedAccount={sharedAccount}
      name={name}
      description={t(`accounts.sharedAccount.approval.${target.isExternal ? 'description' : 'late'}`)}
      facts={[
        ...(target.isExternal ? [[t('accounts.sharedAccount.invitedAs'), name] as const] : []),
        [t('accounts.sharedAccount.registeredAs'), getSharedAccountStakeholdersName({ ...target, isExternal: false })],
      ]}
      send={send}
    />
  );
}
