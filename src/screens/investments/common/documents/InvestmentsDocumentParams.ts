export type InvestmentsDocumentParams = {
  contentfulSectionId: string;
  /** The customer has to read to the end and agree. */
  hasProgressButton?: boolean;
  hasCloseButton?: boolean;
  /** Gets the version that was agreed to, once the document has closed. */
  onNext?: (version: string) => void;
  /** Leaves the document, in place of going back one screen. */
  onClose?: () => void;
};
