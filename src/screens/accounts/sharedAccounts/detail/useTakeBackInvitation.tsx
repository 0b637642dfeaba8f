import '../texts';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { getMemberName } from '../model/names';
import type { SharedAccountWithRoles } from '../model/roles';
import { refreshSharedAccounts } from '../model/useSharedAccounts';
import { SharedAccountErrorCodes } from '../SharedAccountErrors';
import type { StakeholderFragment } from '../sharedAccounts.generated';
import { AnswerSharedAccountApprovalDocument } from '../sharedAccounts.generated';

/** Whoever joins can take the money out, so members can change their mind until then. */
export function useTakeBackInvitation(
  account: SharedAccountWithRoles | undefined,
  invited: StakeholderFragment | undefined,
) {
  const t = useTranslation();
  const question = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const values = { name: invited ? getMemberName(invited) : '', account: account?.name ?? '' };
  const input = { sharedAccountId: account?.id ?? '', targetStakeholderId: invited?.id ?? '', accept: false };
  const { submit, isSubmitting } = useSubmitOnce(() =>
    settleDeed(() => apolloClient.mutate({ mutation: AnswerSharedAccountApprovalDocument, variables: { input } })),
  );

  async function takeBack() {
    try {
      await submit(undefined);
    } catch (error) {
      const errorCode = errorCodeOf(error);
      const hasJoined = errorCode === SharedAccountErrorCodes.requestClosed;
      openErrorAlert({
        errorCodeToTranslate: errorCode,
        description: hasJoined ? t('accounts.sharedAccount.approval.closed', values) : undefined,
      });
    }
    question.hide();
    void refreshSharedAccounts();
  }

  return {
    takeBackButton: { label: t('accounts.sharedAccount.takeBack'), onPress: question.show },
    takeBackDialogs: (
      <>
        <PopupAlert
          isVisible={question.isVisible}
          isLoading={isSubmitting}
          title={t('accounts.sharedAccount.takeBack.question')}
          description={t('accounts.sharedAccount.takeBack.description', values)}
          primaryButton={{ label: t('accounts.sharedAccount.takeBack'), onPress: takeBack }}
          secondaryButton={{ label: t('common.cta.cancel'), onPress: question.hide }}
          onCancel={question.hide}
        />
        {errorAlert}
      </>
    ),
  };
}
