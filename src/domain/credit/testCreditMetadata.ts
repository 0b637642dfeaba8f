import type { GetCreditAccountMetadataQuery } from './credit.generated';

type Metadata = NonNullable<GetCreditAccountMetadataQuery['creditAccountMetadata']>;

/** For tests: a customer who has never asked for credit. */
export const NEVER_APPLIED: Metadata = {
  __typename: 'CreditAccountMetadata',
  lastApplicationStatus: null,
  isOnReapplyWaitlist: false,
  hasActiveCredit: false,
  hasPendingApplication: false,
  features: {
    __typename: 'CreditFeatures',
    balanceTransferEnabled: false,
    balanceTransferInBillPaymentEnabled: false,
  },
  stories: {
    __typename: 'CreditStories',
    showApplyStory: false,
    showCreditLimitIncreaseStory: false,
    showDocumentsUploadStory: false,
  },
};
