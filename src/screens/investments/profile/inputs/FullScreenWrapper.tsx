import type { ComponentProps } from 'react';
import { InvestmentUserInputTemplate } from './InvestmentUserInputTemplate';

export type FullScreenTemplateProps = Omit<ComponentProps<typeof InvestmentUserInputTemplate>, 'children'>;

type Props = ComponentProps<typeof InvestmentUserInputTemplate> & { isFullScreen?: boolean };

/** A question fills the screen, or stands alone inside one of the caller's. */
export function FullScreenWrapper({ isFullScreen, children, ...template }: Props) {
  if (!isFullScreen) return children;
  return <InvestmentUserInputTemplate {...template}>{children}</InvestmentUserInputTemplate>;
}
