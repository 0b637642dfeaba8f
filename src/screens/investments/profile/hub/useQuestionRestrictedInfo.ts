/*
 * Remembers which locked question was pressed and looks up the explanation for the version the
 * customer answered.
 */
import { startTransition, useState } from 'react';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import type { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { getVersionedQuestionAnswerTranslation } from '../questions/getVersionedQuestionAnswerTranslation';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';

/** Why a question cannot be answered anew. */
export function useQuestionRestrictedInfo(questionAnswerMap: InvestmentProfileQuestionAnswerMap) {
  const flags = useAllCustomerFeatureFlags();
  const moreInfoDrawer = useIsVisible();
  const [question, setRestrictedInfoQuestion] = useState<Q>();
  // Undefined before any press and for a question without a stored answer. No explanation is
  // looked up then, and the drawer's text stays empty.
  const version = question && questionAnswerMap[question]?.version;

  return {
    restrictedInfoTranslation: version
      ? getVersionedQuestionAnswerTranslation({ question, version }, flags)?.restrictedInfo
      : undefined,
    // The question is set at once and the drawer opens in a transition, so the explanation is in
    // place by the time it shows.
    onPressRestrictedInfo(pressed: Q) {
      setRestrictedInfoQuestion(pressed);
      startTransition(moreInfoDrawer.show);
    },
    setRestrictedInfoQuestion,
    moreInfoDrawer,
  };
}
