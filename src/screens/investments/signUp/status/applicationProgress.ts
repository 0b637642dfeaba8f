/*
 * Opens the document upload flow and answers questions about a list of requested documents.
 */
import type {
  InvestmentAdditionalDocumentStatus as DocumentStatus,
  InvestmentDocumentType,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

type ApplicationDocument = { type: InvestmentDocumentType; status: DocumentStatus; updatedAt: string };

export const navigateToUploadFlow = () => NavigationService.navigateWithParams(Routes.InvestmentsDocumentsUploadStack);

/**
 * Type and status must match on the same document. An address proof marked RECEIVED doesn't count
 * as REQUESTED, and an empty list gives false.
 */
export const checkDocumentStatus = (
  documents: readonly Pick<ApplicationDocument, 'type' | 'status'>[],
  type: InvestmentDocumentType,
  status: DocumentStatus,
): boolean => documents.some((document) => document.type === type && document.status === status);
