import { use, useEffect } from 'react';
import { useIsShown } from '#/core/navigation/useIsShown';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { useIsHomeFree } from '../prompts/useIsHomeFree';
import { useLaunchPrompts } from '../prompts/useLaunchPrompts';

/** The welcome of a new KivPlus member opens in this time, and goes first. */
const QUIET_TIME = 600;

/** Runs the tutorial once nothing else wants the customer's attention, and only while the home screen is in front. */
export function useStartTutorial(): void {
  const { setIsTooltipReady } = use(DashboardContext);
  const isShown = useIsShown();
  const { isPromptUp, isDeciding } = useLaunchPrompts();
  const isQuiet = useIsHomeFree() && !isPromptUp && !isDeciding;

  useEffect(() => {
    if (!isQuiet) return;
    const timer = setTimeout(() => setIsTooltipReady(true), QUIET_TIME);
    return () => clearTimeout(timer);
  }, [isQuiet, setIsTooltipReady]);

  useEffect(() => {
    if (isShown) return () => void setIsTooltipReady(false);
  }, [isShown, setIsTooltipReady]);
}
