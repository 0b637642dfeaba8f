import { use } from 'react';
import type { Anchor } from '#/components/spotlight/SpotlightLayer';
import { TooltipKey } from '#/core/state/TooltipKey';
import { DashboardContext } from '../notices/DashboardContext';

/** The `ref` of the view that a step of the tutorial points at. On Android the view needs `collapsable={false}`. */
export function useTutorialAnchor(step: number) {
  const { setToolTipRefWithStep } = use(DashboardContext);
  return (view: Anchor | null) => setToolTipRefWithStep(view, TooltipKey.APP_V2_TUTORIAL, step);
}
