import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { readSplashRecord, type SplashRecord } from './splashHistory';

/** Read once, so that recording a showing does not choose the next screen. */
export function useLoginRecord() {
  const [record, setRecord] = useState<SplashRecord>();
  useEffectOnce(() => readSplashRecord().then(setRecord));
  return { isLoading: !record, history: [], isDue: false, loginCount: 0, ...record };
}
