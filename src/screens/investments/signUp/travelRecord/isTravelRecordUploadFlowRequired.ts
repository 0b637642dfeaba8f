import { AccountStatus } from '#/core/graphql/schema.generated';

type Request = {
  getMainAccountStatus: () => Promise<AccountStatus | null | undefined>;
  documentUploadId: string | null | undefined;
  customerDocumentId: string | null;
};

/** An applicant whose bank account is not open yet has just sent the record that came with the application. */
export async function isTravelRecordUploadFlowRequired({ getMainAccountStatus, customerDocumentId }: Request) {
  if (customerDocumentId) return false;
  return (await getMainAccountStatus()) === AccountStatus.AccountStatusOpen;
}
