/*
 * Decides what the customer sees on entering the upload flow. The account id comes from the store
 * or, failing that, from a query, and it unlocks a second query for the additional documents. The
 * types still requested are copied once into state, and from then on that copy drives the page. An
 * empty copy shows the page with nothing to upload; otherwise the prompt comes first and its
 * button hands the account id and the list to the upload screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InvestmentAdditionalDocumentStatus, type InvestmentDocumentType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { useGetInvestmentAccountAdditionalDocumentsQuery } from '../documents.generated';
import { InvestmentsDocumentsUploadScreen } from './InvestmentsDocumentsUploadScreen';
import { InvestmentsDocumentsUploadPromptScreen } from './uploadViews';
import './texts';

/** Everything that the bank still asks for, one document after the other. */
export function InvestmentsDocumentsUploadStack() {
  const t = useTranslation();
  const [hasStarted, setHasStarted] = useState(false);
  const knownId = useTypedSelector((state) => state.investments.accountId);
  // Runs when the store holds null. A known id wins over the queried one on the next line, so the
  // two sources never compete.
  const account = useGetCustomerInvestmentAccountQuery({ skip: knownId !== null });
  const accountId = knownId ?? account.data?.customer.investmentAccount?.id;
  // The empty string merely satisfies the variable's type: without an id the query is skipped, so
  // it is never sent. `network-only` makes the first answer come from the server, because a cached
  // one could still list a document as requested that has since arrived.
  const { data, isLoading, refetch } = useQueryState(
    useGetInvestmentAccountAdditionalDocumentsQuery({
      variables: { input: { accountId: accountId ?? '' } },
      skip: !accountId,
      fetchPolicy: 'network-only',
    }),
    ({ investmentAccountAdditionalDocuments }) => investmentAccountAdditionalDocuments,
  );
  // What was asked for on entry: an upload must not take its own page away.
  const [documents, setDocuments] = useState<InvestmentDocumentType[]>();
  // Setting state while rendering makes React render again at once, and `!documents` stops this
  // from looping. An empty array is truthy, so "nothing requested" also counts as taken. With the
  // address proof Requested and the employer consent Accepted, the copy is just the address proof.
  if (data && !documents) {
    const requested = data.filter(({ status }) => status === InvestmentAdditionalDocumentStatus.Requested);
    setDocuments(requested.map(({ type }) => type));
  }

  // An empty list passes this check; undefined means that no answer has come yet. Retry goes to
  // the query that is stuck: the account while there is no id, the documents after that.
  if (!documents || !accountId) {
    return isLoading || account.loading ? (
      <FullscreenLoadingWheel withNavbar />
    ) : (
      <FullscreenError withNavbar refetch={accountId ? refetch : account.refetch} />
    );
  }
  // Nothing here sets `hasStarted` back, so the prompt does not return while this component stays
  // mounted.
  if (hasStarted) return <InvestmentsDocumentsUploadScreen accountId={accountId} documents={documents} />;
  return (
    <View style={styles.page}>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t('investments.onboarding.documentsUpload.topNavBar')}
      />
      {documents.length > 0 ? (
        <InvestmentsDocumentsUploadPromptScreen documents={documents} onPressNext={() => setHasStarted(true)} />
      ) : (
        <UserInputTemplate
          centerVertically
          imageComponent={<Illustration imageType="success" imageSize="FULL_PAGE" style={styles.centred} />}
          description={t('investments.onboarding.documentsUpload.none')}
          primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, centred: { alignSelf: 'center' } });
