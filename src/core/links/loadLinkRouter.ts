import { getFeatures } from '#/core/features/registry';
import type { AppDispatch } from '#/core/state/types';
import type { LinkNavigation } from './FeatureLink';

/** The top of the app's way in from outside, for the layers below it that open messages. */
export type LinkRouter = {
  getLinkNavigation(dispatch: AppDispatch): LinkNavigation;
  handleLinkEvent(event: { url: string }, dispatch: AppDispatch, data?: ReadonlyMap<string, string>): Promise<void>;
};

declare module '#/core/features/feature' {
  interface Feature {
    linkRouter?: () => Promise<LinkRouter>;
  }
}

export async function loadLinkRouter(): Promise<LinkRouter> {
  const load = getFeatures().find(({ linkRouter }) => linkRouter)?.linkRouter;
  if (!load) throw new Error('No feature hands in the link router.');
  return load();
}
