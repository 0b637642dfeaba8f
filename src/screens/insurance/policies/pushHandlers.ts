/*
 * Maps insurance pushes to the screens they open. The handlers ignore their first argument and use
 * only open, so the destination doesn't depend on what the push carries.
 */
import './texts';
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';
import { getTranslation } from '#/core/texts/getTranslation';

export const bancassurancePolicyCancelHandler: PushHandler = (_, { open }) => {
  open(Routes.InsuranceProductDetailsScreen);
};

export const openClaimsOfPush: PushHandler = (_, { open }) => open(Routes.InsuranceClaimsHubScreen);

/** It says which premium is missing, and lets the customer apply again for what has lapsed. */
export const openInsuranceHub: PushHandler = (_, { open }) => open(Routes.InsuranceHub);

/**
 * Returns a function of dispatch and getState, because the slug has to be looked up with the
 * locale and strings held in the app state when it runs.
 */
export const bancassurancePolicyNoClaimBonusHandler: PushHandler =
  (_, { open }) =>
  (_dispatch, getState) => {
    const { locale, appStrings } = getState().app;
    const slug = getTranslation('insurance.notifications.noClaimBonus.slug', locale, appStrings);
    open(Routes.DiscoverFeatured, { featuredPostMetadata: { slug } });
  };
