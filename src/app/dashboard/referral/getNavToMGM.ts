/*
 * Builds press handlers that open the referral page from the bottom and pass on where the customer
 * came from.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';

/**
 * Calling it during render only makes the handler; navigation waits for the press.
 */
export const getNavToMGM = (source: MGMEntrySource) => () =>
  NavigationService.navigateWithParams(Routes.DiscoverMGMDetailScreen, {
    navAnimation: NavigationAnimation.FromBottom,
    source,
  });
