import { findInFeatures } from '#/core/features/registry';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import type { FeatureLink } from '#/core/links/FeatureLink';
import type { AppThunk } from '#/core/state/types';
import { getLinkNavigation } from './openFromOutside';

/** Hands the link to the feature that takes its kind. Resolves with whether there is one. */
export const runLinkHandler =
  (kind: string, link: Pick<FeatureLink, 'hostname' | 'path' | 'params'>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const load = await findInFeatures(({ links }) => (links && Object.hasOwn(links, kind) ? links[kind] : undefined));
    if (!load) return false;

    const isFlagEnabled = isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags);
    const answer = (await load())({ ...link, isFlagEnabled, ...getLinkNavigation(dispatch) });
    if (typeof answer === 'function') await dispatch(answer);
    return true;
  };
