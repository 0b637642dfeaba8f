import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerDocumentUploadStatus } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { MainAccountDocument } from '#/domain/accounts/accounts.generated';
import { setTravelRecordUploadId } from '#/domain/investments/signupState';
import { CustomerDocumentUploadDocument } from '#/domain/onboarding/travelRecord/travelRecord.generated';
import { type InvestmentFormFragment, SetInvestmentTravelRecordDocumentDocument } from '../flow/signup.generated';
import { isTravelRecordUploadFlowRequired } from './isTravelRecordUploadFlowRequired';

type RecordIds = Pick<InvestmentFormFragment, 'documentUploadId' | 'customerDocumentId'>;

export const linkTravelRecord = (documentUploadId: string, customerDocumentId?: string) =>
  apolloClient.mutate({
    mutation: SetInvestmentTravelRecordDocumentDocument,
    variables: { input: { documentUploadId, customerDocumentId } },
  });

const findDocument =
  ({ documentUploadId, customerDocumentId }: RecordIds): AppThunk<Promise<string | null>> =>
  async (dispatch) => {
    if (!documentUploadId || customerDocumentId) return documentUploadId ? customerDocumentId : null;

    const { data } = await apolloClient.query({
      query: CustomerDocumentUploadDocument,
      variables: { documentUploadId },
      fetchPolicy: 'network-only',
    });
    const upload = data?.customer.documentUpload;
    if (upload?.status === CustomerDocumentUploadStatus.Completed && upload.customerDocumentId) {
      await linkTravelRecord(documentUploadId, upload.customerDocumentId);
      return upload.customerDocumentId;
    }
    // Whoever left during the check waits on for it, and sends no second file.
    const hasFile = upload && upload.status !== CustomerDocumentUploadStatus.Created;
    if (hasFile) dispatch(setTravelRecordUploadId(documentUploadId));
    return null;
  };

async function getMainAccountStatus() {
  const { data } = await apolloClient.query({ query: MainAccountDocument, fetchPolicy: 'network-only' });
  return data?.customer.mainAccount?.status;
}

/** For holders of a mainland identity card, whose travels the bank has to know. */
export const getShouldShowTravelRecordUploadFlow =
  (form: RecordIds): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    isTravelRecordUploadFlowRequired({
      getMainAccountStatus,
      documentUploadId: form.documentUploadId,
      customerDocumentId: await dispatch(findDocument(form)),
    });
