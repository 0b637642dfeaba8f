/*
 * Supplies a legal document from the content service, or from the copy built into the app when the
 * query fails with nothing to show. The copy is loaded only at that point, and its state feeds
 * into isLoading, so a caller sees one continuous wait. The exported hooks pick the whole document
 * or one section from this shared state.
 */
import { useEffect, useState } from 'react';
import { useContentVariables } from '#/core/content/useContentVariables';
import type { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useVersionedDocumentQuery } from './documents.generated';

/**
 * The dynamic import puts off loading the bundled texts until they are needed.
 */
const loadBuiltIn = async () => (await import('./documentsFromBuild')).verionedDocumentsFromBuild;

/** The copy that came with the app: undefined while it is not needed or loads, null if that fails. */
function useBuiltInDocuments(isNeeded: boolean) {
  const [documents, setDocuments] = useState<Awaited<ReturnType<typeof loadBuiltIn>> | null>();

  useEffect(() => {
    if (!isNeeded) return;
    loadBuiltIn().then(setDocuments, (error) => {
      Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED });
      setDocuments(null);
    });
  }, [isNeeded]);

  // Once the service answers, a copy that was already loaded is held back.
  return isNeeded ? documents : undefined;
}

/** The content service's document or, when that cannot be reached, the one from the build with its own version. */
function useVersionedDocumentState(type: VersionedDocumentTypes) {
  const variables = useContentVariables();
  const { data, error, loading, refetch } = useVersionedDocumentQuery({
    variables: { type, ...variables },
    context: { allowRequestWithoutAuth: true },
  });
  const published = data?.contentfulVersionedDocumentWithSections;
  // An error beside data that is already there does not count, so a published text is not replaced
  // by the built-in one. An answer without a document and without an error does not bring in the
  // copy either.
  const isUnreachable = !published && Boolean(error);
  const builtIn = useBuiltInDocuments(isUnreachable);

  // Offline, the copy is undefined at first and isLoading stays true. It then becomes the
  // documents, or null if loading failed, which ends the wait without a document.
  return {
    document: published ?? builtIn?.[variables.locale]?.[type],
    isLoading: !published && (loading || (isUnreachable && builtIn === undefined)),
    // Callers can fire this without handling a rejection.
    refetch: () => refetch().catch(() => undefined),
  };
}

export function useVersionedDocument(type: VersionedDocumentTypes) {
  return useVersionedDocumentState(type).document;
}

/**
 * A document without the section still gives its title and version, so callers must check section
 * itself.
 */
export function useVersionedDocumentSection(type: VersionedDocumentTypes, sectionId: string) {
  const { document, isLoading, refetch } = useVersionedDocumentState(type);
  return {
    section: document?.sections.find(({ sys }) => sys.id === sectionId),
    documentTitle: document?.title,
    version: document?.version,
    isLoading,
    refetch,
  };
}
