import { Fragment, type ReactNode } from 'react';
import { Spacer } from '#/designKit/divider/Spacer';
import { Spacings } from '#/designKit/theme/Spacings';

export interface TooltipConfig {
  isVisible: boolean;
  /** Drawn also when not visible: it hides itself. */
  element: ReactNode;
}

export function StackedTooltips({ children }: { children: readonly TooltipConfig[] }) {
  return children.map(({ isVisible, element }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: every tooltip keeps its place, visible or not
    <Fragment key={position}>
      {isVisible && <Spacer size={Spacings.SM} />}
      {element}
    </Fragment>
  ));
}
