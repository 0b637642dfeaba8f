import { use } from 'react';
import { TooltipV2 } from '#/components/tutorialTooltip/TooltipV2';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { useDashboardTooltip } from './useDashboardTooltip';

/** The tutorial's current step, over the home screen. */
export function TooltipWrapper() {
  const tutorial = use(DashboardContext);
  const { tooltipStep, maxTooltipStep, onNextTooltip, closeTooltip } = tutorial;
  const content = useDashboardTooltip(tooltipStep, onNextTooltip, closeTooltip, maxTooltipStep);

  return (
    <TooltipV2
      isVisible={tutorial.showTooltip}
      toolTipRef={tutorial.toolTipRef}
      tooltipType={tutorial.tooltipType}
      tooltipParam={{
        ...content,
        step: tooltipStep,
        maxSteps: maxTooltipStep,
        isCentered: tutorial.isTooltipCentered,
      }}
      gradient={tutorial.gradient}
      onCancel={() => tutorial.setHasClosed(true)}
    />
  );
}
