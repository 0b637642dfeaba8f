/*
 * Gathers the credit document screens under their keys; two of the keys differ from the
 * component's name, so renaming a component needn't change them.
 */
import { CreditDocumentsUploadInfoScreen } from './CreditDocumentsUploadInfoScreen';
import { CreditDocumentsUploadJourneyScreen } from './journey/CreditDocumentsUploadJourneyScreen';
import { CreditDocumentsUploadScreenV2 } from './upload/CreditDocumentsUploadScreenV2';

export const screens = {
  CreditDocumentsUploadV2: CreditDocumentsUploadScreenV2,
  CreditDocumentsUploadJourney: CreditDocumentsUploadJourneyScreen,
  CreditDocumentsUploadInfoScreen,
};
