/*
 * Gathers the document screens under their route names, in a module that the route table imports
 * on demand.
 */
import {
  InvestmentsApplicationSummaryScreen,
  InvestmentsDocumentDetailsScreen,
  InvestmentsDocumentHubScreen,
  InvestmentsDocumentListScreen,
} from './hub/documentScreens';
import { InvestmentsDocumentsUploadStack } from './upload/InvestmentsDocumentsUploadStack';
import {
  InvestmentsW8BenFormScreen,
  InvestmentsW8BenFormWaitingScreen,
  InvestmentsW8BenStack,
} from './w8Ben/w8BenScreens';

/**
 * The keys must equal the names in the route table. Three of them differ from their components,
 * which end in `Screen`, and so are written out in full.
 */
export const screens = {
  InvestmentsDocumentsUploadStack,
  InvestmentsDocumentHubScreen,
  InvestmentsApplicationSummary: InvestmentsApplicationSummaryScreen,
  InvestmentsDocumentListScreen,
  InvestmentsDocumentDetailsScreen,
  InvestmentsW8BenStack,
  InvestmentsW8BenForm: InvestmentsW8BenFormScreen,
  InvestmentsW8BenFormWaiting: InvestmentsW8BenFormWaitingScreen,
};
