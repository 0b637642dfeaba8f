/*
 * Turns the legal texts bundled as JSON into the shape of the content service's answers, so the
 * same code can read either. The conversion runs once, when the module is first loaded.
 */
import copy from '#/assets/legalDocuments.json';
import type { LegalDocument, LegalSection } from './types';

type CopiedSection = Omit<LegalSection, '__typename' | 'sys'> & { sys: { id: string } };
type Copied = Omit<LegalDocument, '__typename' | 'sections'> & { sections: CopiedSection[] };

/**
 * The copy lacks the __typename fields that the query's types require, so they are put back on the
 * document, its sections and their sys.
 */
const asAnswer = ({ sections, ...head }: Copied): LegalDocument => ({
  ...head,
  __typename: 'VersionedDocument',
  sections: sections.map((section) => ({
    ...section,
    __typename: 'VersionedDocumentSection',
    sys: { ...section.sys, __typename: 'ContentfulSys' },
  })),
});

const asAnswers = (documents: Record<string, Copied>) =>
  Object.fromEntries(Object.entries(documents).map(([type, copied]) => [type, asAnswer(copied)]));

/** By language and kind. `npm run documents` renews the copy. */
export const verionedDocumentsFromBuild = { 'en-US': asAnswers(copy['en-US']), 'zh-Hant': asAnswers(copy['zh-Hant']) };
