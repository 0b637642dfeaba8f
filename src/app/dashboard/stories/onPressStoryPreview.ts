import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { dashboardTaggings } from '../dashboardTaggings';

export function onPressStoryPreview(slug: string | null | undefined): void {
  Tagger.track(dashboardTaggings.stories_clicked, { slug: slug ?? '' });
  NavigationService.navigateWithParams(Routes.KivStoryListScreen, { focusStorySlug: slug ?? undefined });
}
