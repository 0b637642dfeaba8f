import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import type { CheckResult } from './blockedReasons';
import { type CheckSubject, runProductChecks } from './runProductChecks';

/**
 * Whether the customer may buy and sell, checked whenever the screen comes to the front. While `isLoading` the reasons
 * are those of the check before, and after an error there are none: keep both buttons disabled.
 */
export function useChecks(subject: CheckSubject) {
  const [result, setResult] = useState<CheckResult>();
  const [isRunning, setIsRunning] = useState(true);
  const latestRun = useRef(0);
  const answers = useInvestmentProfileQuestionAnswers();

  async function runChecks(): Promise<CheckResult> {
    latestRun.current += 1;
    const run = latestRun.current;
    setIsRunning(true);
    const next = await runProductChecks(subject);
    // An older run must not speak over a newer one.
    if (run === latestRun.current) {
      setResult(next);
      setIsRunning(false);
    }
    return next;
  }

  const runOnFocus = useEffectEvent(() => void runChecks());
  useFocusEffect(useCallback(() => runOnFocus(), []));

  return {
    buyBlockedReason: result?.buyBlockedReason,
    sellBlockedReason: result?.sellBlockedReason,
    isLoading: isRunning || answers.loading,
    isFirst: !result,
    hasError: Boolean(result?.hasError || answers.error),
    runChecks,
    /** An error may be theirs, which running the checks again does not mend. */
    refetchAnswers: answers.refetch,
  };
}
