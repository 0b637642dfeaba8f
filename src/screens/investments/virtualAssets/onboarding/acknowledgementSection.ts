import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';

/** What the customer declares last. The bank enables nothing without it. */
export const ACKNOWLEDGEMENT_SECTION = InvestmentsContenfulSectionIds.cryptoDerivativesEnablementAcknowledgement;
