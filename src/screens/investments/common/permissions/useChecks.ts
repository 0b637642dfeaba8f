import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { useInvestmentProfileQuestionAnswers } from '../../profile/questions/useInvestmentProfileQuestionAnswers';
import type { CheckResult } from './blockedReasons';
import { type CheckSubject, runProductChecks } from './runProductChecks';

const NOT_CHECKED: CheckResult = { hasError: false };

/**
 * Whether the customer may buy and sell, checked whenever the screen comes to the front. While `isLoading` nothing is
 * known yet, and neither is after an error: keep both buttons disabled.
 */
export function useChecks(subject: CheckSubject) {
  const [result, setResult] = useState(NOT_CHECKED);
  const [isRunning, setIsRunning] = useState(true);
  const latestRun = useRef(0);
  const answers = useInvestmentProfileQuestionAnswers();

  async function runChecks(): Promise<CheckResult> {
    latestRun.current += 1;
    const run = latestRun.current;
    setIsRunning(true);
    setResult(NOT_CHECKED);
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
    buyBlockedReason: result.buyBlockedReason,
    sellBlockedReason: result.sellBlockedReason,
    isLoading: isRunning || answers.loading,
    hasError: result.hasError || Boolean(answers.error),
    runChecks,
  };
}
