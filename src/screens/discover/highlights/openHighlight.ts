/*
 * Opens the screen of a single highlight. Only the slug travels with the navigation, so that
 * screen has to look the rest up itself.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { HighlightItem } from './formatHighlightItem';

export const openHighlight = ({ slug }: Pick<HighlightItem, 'slug'>) =>
  NavigationService.navigateWithParams(Routes.DiscoverV2HighlightViewScreen, {
    slug,
    navAnimation: NavigationAnimation.FromBottom,
  });
