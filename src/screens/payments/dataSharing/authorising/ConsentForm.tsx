/*
 * Shows what a client asks for, lets the customer tick accounts and sends the answer. One status
 * steers the page: it decides which dialog is up, when confirming is disabled and when the back
 * handler is active. Confirming sends at once, while declining first sets the Decline status,
 * whose dialog then starts the sending. Both go through `answer`, which sets a busy status,
 * reports a failure and returns the status to None.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { GQLError } from '#/core/errors/GQLError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { ChoiceRow, toggled } from '../blocks/ChoiceRow';
import { ConsentDialog } from '../blocks/ConsentDialog';
import { ConsentHeading } from '../blocks/ConsentHeading';
import { ConsentSection } from '../blocks/ConsentSection';
import { IADSBottomItem } from '../blocks/IADSBottomItem';
import { IADSFlowStatus } from '../blocks/IADSFlowStatus';
import { PermissionList } from '../blocks/PermissionList';
import type { AccountConsentFragment, OAuthClientFragment } from '../consents.generated';
import { CONSUMER } from '../constants';
import type { AuthorisationRequest } from './AuthorisationRequest';
import { authoriseConsent, declineConsent } from './authoriseConsent';
import { IADSFooter } from './IADSFooter';
import type { ShareableAccount } from './useShareableAccounts';

type Props = {
  request: AuthorisationRequest;
  consent: AccountConsentFragment;
  client: OAuthClientFragment;
  isRenewal: boolean;
  accounts: readonly ShareableAccount[];
};

export function ConsentForm({ request, consent, client, isRenewal, accounts }: Props) {
  const t = useTranslation();
  const [status, setStatus] = useState<IADSFlowStatus>(IADSFlowStatus.None);
  // Ids in the order of ticking, which can differ from the order on screen.
  const [selectedIds, setSelectedIds] = useState<string[]>([]);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Walks the ticked ids rather than the accounts, so the order of ticking reaches the permitted
  // sub-accounts. With accounts a, b, c and ticks on c then a, the result is c, a. An id that is
  // not among the accounts drops out.
  const selected = selectedIds.flatMap((id) => accounts.filter((account) => account.id === id));
  // Decline is not busy: its dialog is still a question and nothing has been sent yet.
  const isBusy = status === IADSFlowStatus.Sharing || status === IADSFlowStatus.Loading;
  const runInFront = useRunInFront();
  useBackHandler({ isDisabled: !isBusy });

  // A GQLError carries a code with texts of its own. Other failures, such as the plain Error that
  // `authoriseConsent` throws for unconfirmed accounts, get the general text naming the client.
  function report(error: unknown) {
    if (error instanceof GQLError) return openErrorAlert({ errorCodeToTranslate: error.errorCode });
    openErrorAlert({
      title: t('common.iads.authorizeScreen.failed.title'),
      description: t('common.iads.authorizeScreen.failed.description', { client: client.name }),
    });
  }

  // The catch comes before the reset, so a rejected `send` still brings the status back to None.
  // Without it the form would stay disabled after a failure. The ticked accounts survive, so the
  // customer can try again.
  async function answer(busyStatus: IADSFlowStatus, send: () => Promise<void>) {
    setStatus(busyStatus);
    await send().catch(report);
    setStatus(IADSFlowStatus.None);
  }

  const confirm = () =>
    answer(IADSFlowStatus.Sharing, async () => {
      // False comes back when no redirect address was received, or when a development build gave
      // the code to the test client. The form then stays open with its ticks, and no success page
      // follows.
      if (!(await authoriseConsent(request, selected))) return;
      // The client's address has been opened by this point, so the navigation is handed to
      // `runInFront` instead of being run directly. Replacing the form also means that going back
      // from the success page does not return to it.
      runInFront(() => NavigationService.replace(Routes.IADSSuccessScreen, { consentId: request.consentId, client }));
    });

  // Called by the dialog's primary button. Moving from Decline to Loading hides that dialog and
  // keeps confirming disabled until the answer is in.
  const decline = () =>
    answer(IADSFlowStatus.Loading, async () => {
      // A failed mutation rejects here, so the form stays and shows the alert. A failed opening of
      // the client's address does not reject, and the customer still leaves the page.
      await declineConsent(request);
      runInFront(NavigationService.goBack);
    });

  return (
    <View style={styles.page}>
      <AccountPage leftComponent={CloseButtonProps}>
        <ConsentHeading
          logoId={client.clientId}
          title={t(isRenewal ? 'common.iads.authorizeScreen.renew.title' : 'common.iads.authorizeScreen.title', {
            client: client.name,
          })}
          description={t(
            isRenewal ? 'common.iads.authorizeScreen.renew.description' : 'common.iads.authorizeScreen.description',
            { client: client.name },
          )}
        />
        <PermissionList title={t('common.iads.permissions.asked')} permissions={consent.permissions} />
        <ConsentSection title={t('common.iads.authorizeScreen.accounts')}>
          {accounts.map(({ id, name }) => (
            <ChoiceRow
              key={id}
              text={name}
              isChosen={selectedIds.includes(id)}
              onPress={() => setSelectedIds(toggled(selectedIds, id))}
            />
          ))}
        </ConsentSection>
        <IADSBottomItem
          expiryDate={consent.expirationDate}
          isRenewal={isRenewal}
          isConsumerMode={request.moduleWorkflowType === CONSUMER}
        />
      </AccountPage>
      <IADSFooter
        clientName={client.name}
        isDisabled={isBusy || selected.length === 0}
        isRenewal={isRenewal}
        onAuthorize={confirm}
        onDismiss={() => setStatus(IADSFlowStatus.Decline)}
      />
      <ConsentDialog
        status={status}
        name={client.name}
        actions={{ Decline: decline }}
        onDismiss={() => setStatus(IADSFlowStatus.None)}
      />
      {errorAlert}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Supporting.background } });
