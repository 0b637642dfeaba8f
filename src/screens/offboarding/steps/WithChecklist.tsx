import type { ReactNode } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useLocale } from '#/core/texts/useLocale';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { OffboardingChecklistQuery } from '../offboarding.generated';
import { useOffboardingChecklistQuery } from '../offboarding.generated';

type Checklist = OffboardingChecklistQuery['offboardingChecklist'];

/** Reads what stands in the way afresh, and again when the customer comes back from settling something. */
export function WithChecklist({ children }: { children: (checklist: Checklist) => ReactNode }) {
  const query = useOffboardingChecklistQuery({ variables: { locale: useLocale() }, fetchPolicy: 'no-cache' });
  const { data, isLoading, hasError, refetch } = useQueryState(query, (answer) => answer.offboardingChecklist);
  useRefetchOnReturn(refetch);

  if (isLoading) return <FullscreenLoadingWheel />;
  if (hasError || !data) return <FullscreenError refetch={refetch} />;
  return children(data);
}
