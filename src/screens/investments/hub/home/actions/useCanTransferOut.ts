/*
 * Gives out a check that asks the server about transferring out, and the alert that explains a
 * refusal. Whoever calls the check must also render errorAlert.
 */
import '../texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useTranslation } from '#/core/texts/useTranslation';
import { CanTransferOutDocument } from './transferOut.generated';

/** Asks the bank whether there is anything to move, and tells the customer when there is not. */
export function useCanTransferOut() {
  const t = useTranslation();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  async function canTransferOut(): Promise<boolean> {
    // Skips the cache, since holdings may have changed since the last answer. A rejected request
    // becomes undefined and is handled like an answer without data.
    const answer = await apolloClient
      .query({ query: CanTransferOutDocument, fetchPolicy: 'network-only' })
      .catch(() => undefined);
    // No answer gets the default alert, a plain no gets its own words.
    if (!answer?.data) openErrorAlert();
    else if (!answer.data.canTransferOut) {
      openErrorAlert({
        title: t('investments.hub.home.transferOut.none.title'),
        description: t('investments.hub.home.transferOut.none.description'),
      });
    }
    // A failure counts as no, so the caller stays put.
    return answer?.data?.canTransferOut ?? false;
  }

  return { canTransferOut, errorAlert };
}
