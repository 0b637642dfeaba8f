/*
 * Derives the document and section types from the generated query's result, without null.
 */
import type { VersionedDocumentQuery } from './documents.generated';

export type LegalDocument = NonNullable<VersionedDocumentQuery['contentfulVersionedDocumentWithSections']>;
export type LegalSection = LegalDocument['sections'][number];
