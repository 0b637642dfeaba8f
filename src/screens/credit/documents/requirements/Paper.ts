import type { DocumentSubType, DocumentType } from '#/core/graphql/schema.generated';

/** What the customer has chosen to provide, and what it is to prove. */
export type Paper = { documentType: DocumentType; subType: DocumentSubType };
