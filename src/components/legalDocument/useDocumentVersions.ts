/*
 * Reads only the version numbers of several legal documents, with one query for each kind sent at
 * the same time. Unless lazy, it reads once on mount and again when the list of kinds changes;
 * refetch reads on demand and also returns the versions.
 */
import type { FetchPolicy } from '@apollo/client';
import { useEffect, useEffectEvent, useState } from 'react';
import { useContentVariables } from '#/core/content/useContentVariables';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { DocumentVersionsDocument } from './documents.generated';

type Options = { fetchPolicy?: FetchPolicy; lazy?: boolean };
type Versions = (string | undefined)[];

/** The current version of each kind, in their order; undefined for one that could not be read. */
export function useDocumentVersions(types: readonly VersionedDocumentTypes[], { fetchPolicy, lazy }: Options = {}) {
  const variables = useContentVariables();
  // Starts as loading unless lazy, so the first render does not pass for a finished read without
  // versions.
  const [state, setState] = useState<{ versions: Versions; loading: boolean }>({ versions: [], loading: !lazy });

  // A query that fails is logged and becomes undefined in its place, so one failure neither
  // rejects the whole read nor shifts the others.
  async function readAll(policy: FetchPolicy | undefined): Promise<Versions> {
    const read = (type: VersionedDocumentTypes) =>
      apolloClient
        .query({
          query: DocumentVersionsDocument,
          variables: { type, ...variables },
          // Written to the cache, a newer version would stand beside the older text of a document on screen.
          fetchPolicy: policy === 'network-only' ? 'no-cache' : policy,
          context: { allowRequestWithoutAuth: true },
        })
        .then(
          ({ data }) => data?.contentfulVersionedDocumentWithSections?.version,
          (error) => void Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.SHARED }),
        );

    // The earlier versions stay available while new ones are read.
    setState((earlier) => ({ ...earlier, loading: true }));
    const versions = await Promise.all(types.map(read));
    setState({ versions, loading: false });
    return versions;
  }

  // Callers may pass a new array on each render; the joined string changes only with its contents.
  // Two kinds A and B give 'A,B', and lazy gives an empty string, which stops the effect below.
  const asked = lazy ? '' : types.join();
  // Sees the latest types, variables and fetchPolicy without making them dependencies of the
  // effect.
  const load = useEffectEvent(() => readAll(fetchPolicy));
  useEffect(() => {
    if (asked) void load();
  }, [asked]);

  // Goes past the cache whatever fetchPolicy the hook was given.
  return { ...state, refetch: () => readAll('network-only') };
}
