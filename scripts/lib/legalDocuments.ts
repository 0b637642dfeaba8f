import { isDeepStrictEqual } from 'node:util';
import type { Wording } from '../../bank/content/DomainContent.ts';
import { DOCUMENTS, readDocument } from '../../bank/content/published/documents.ts';
import { domains } from '../../bank/domains.ts';
import type { VersionedDocumentTypes } from '../../bank/frame/schema.generated.ts';

/** The copy that the app shows when the content service cannot be reached. */
export const FILE = new URL('../../src/assets/legalDocuments.json', import.meta.url);

const types = Object.keys(DOCUMENTS).filter((type): type is VersionedDocumentTypes => type in DOCUMENTS);

const copy = (language: keyof Wording) =>
  Object.fromEntries(types.map((type) => [type, readDocument({ domains }, type, language)]));

export const printDocuments = () => `${JSON.stringify({ 'en-US': copy('en'), 'zh-Hant': copy('zh') }, null, 2)}\n`;

type Copies = Record<string, Record<string, { version: string }>>;

/** Customers agree to a version, so a document that says something else needs another one. */
export const changedUnderOneVersion = (before: Copies, after: Copies): string[] =>
  types.filter((type) =>
    Object.keys(after).some((language) => {
      const [earlier, now] = [before[language]?.[type], after[language]?.[type]];
      return earlier?.version === now?.version && !isDeepStrictEqual(earlier, now);
    }),
  );
