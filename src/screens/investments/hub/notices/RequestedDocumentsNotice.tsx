/*
 * Finds out whether the bank still waits for a document, and offers a notice that leads to the
 * upload flow. The notice is visible whenever it is rendered, so its parent has to check the
 * hook's answer first.
 */
import '../texts';
import { InvestmentAdditionalDocumentStatus } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';
import { useGetInvestmentAccountAdditionalDocumentsQuery } from '../../documents/documents.generated';
import { navigateToUploadFlow } from '../../signUp/status/applicationProgress';

/** The bank may ask for a document long after the account was opened. */
export function useRequestedDocuments() {
  // Without an account id the query is skipped, and the hook reports nothing missing.
  const accountId = useTypedSelector((state) => state.investments.accountId);
  const { data, loading } = useGetInvestmentAccountAdditionalDocumentsQuery({
    variables: { input: { accountId: accountId ?? '' } },
    skip: !accountId,
  });
  // One document in the requested status is enough; an empty list gives false.
  const isAnyMissing = data?.investmentAccountAdditionalDocuments.some(
    ({ status }) => status === InvestmentAdditionalDocumentStatus.Requested,
  );
  // Loading counts only until there is data, so a later refetch doesn't bring the loading state
  // back.
  return { isAnyMissing: Boolean(isAnyMissing), isLoading: loading && !data };
}

export function RequestedDocumentsNotice() {
  const t = useTranslation();
  return (
    <InvestmentsInsightBox
      isVisible
      title={t('investments.hub.requestedDocuments.title')}
      description={t('investments.hub.requestedDocuments.description')}
      primaryBtn={{ label: t('investments.hub.requestedDocuments.cta'), onPress: navigateToUploadFlow }}
    />
  );
}
