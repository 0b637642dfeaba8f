import { useEffect, useEffectEvent, useState } from 'react';
import {
  type Details,
  detailKeyOf,
  fieldsOf,
  type RequirementGroups,
} from '#/domain/remit/requirements/requirementFields';

type Requirement = { data?: RequirementGroups; loading: boolean; error?: unknown };

/**
 * A refresh is dropped while another runs, so this asks again until the form is the one for `subject` and for the
 * answers that other fields depend on. It gives no form that belongs to an earlier subject.
 */
export function useCurrentRequirement(
  { data, loading, error }: Requirement,
  subject: string | undefined,
  details: Details,
  refresh: (() => void) | undefined,
) {
  const [asked, setAsked] = useState<{ subject?: string; answers?: string; staleData?: RequirementGroups }>({});
  const isSameSubject = subject !== undefined && asked.subject === subject;
  const groups = isSameSubject && data !== asked.staleData ? data : undefined;
  const deciding = fieldsOf(groups)
    .filter(({ refreshOnChange }) => refreshOnChange)
    .map(detailKeyOf);
  const answers = JSON.stringify(deciding.flatMap((key) => (details[key] ? [key, details[key]] : [])));
  const isAsked = isSameSubject && asked.answers === answers;

  const ask = useEffectEvent(() => {
    refresh?.();
    setAsked({ subject, answers, staleData: isSameSubject ? asked.staleData : data });
  });
  const mustAsk = subject !== undefined && refresh !== undefined && !isAsked && !loading;
  useEffect(() => {
    if (mustAsk) ask();
  }, [mustAsk]);

  const hasFailed = isAsked && !loading && Boolean(error);
  return {
    groups,
    hasFailed,
    isCurrent: groups !== undefined && isAsked && !loading && !error,
    retry: () => setAsked({ ...asked, answers: undefined }),
  };
}
