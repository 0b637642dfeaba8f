import { use } from 'react';
import type { Anchor } from '#/components/spotlight/SpotlightLayer';
import { TooltipKey } from '#/core/state/TooltipKey';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';

/** The `ref` of the view that a step of the tutorial points at. On Android the view needs `collapsable={false}`. */
export function useTutorialAnchor(step: number) {
  // The compiler takes `use` for no hook, so it has to be asked to keep the result between renders.
  'use memo';
  const { setToolTipRefWithStep } = use(DashboardContext);
  return (view: Anchor | null) => setToolTipRefWithStep(view, TooltipKey.APP_V2_TUTORIAL, step);
}
