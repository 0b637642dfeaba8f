import { use, useEffect } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { useIsHomeFree } from '../prompts/useIsHomeFree';
import { useLaunchPrompts } from '../prompts/useLaunchPrompts';

/** Runs the tutorial once nothing else wants the customer's attention, and only while the home screen is in front. */
export function useStartTutorial(): void {
  const { setIsTooltipReady } = use(DashboardContext);
  const isShown = useIsShown();
  const { isPromptUp, isDeciding } = useLaunchPrompts();
  const isQuiet = useIsHomeFree() && !isPromptUp && !isDeciding;

  useEffect(() => {
    if (isQuiet) setIsTooltipReady(true);
  }, [isQuiet, setIsTooltipReady]);

  useEffect(() => {
    if (isShown) return () => void setIsTooltipReady(false);
  }, [isShown, setIsTooltipReady]);
}
