import { Tagger } from '#/core/analytics/Tagger';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { LendingEventNames, lendingTaggings } from './lendingTaggings';

type Entry = { popToScreen?: RouteName; entryPage?: string; entryButton?: string };

export function navigateToCashLoc({ popToScreen, entryPage, entryButton }: Entry = {}) {
  if (entryPage && entryButton) {
    const entry = { EntryPage: entryPage, EntryBtnLink: entryButton };
    Tagger.track(lendingTaggings[LendingEventNames.INLO_START_APPLICATION], entry);
  }
  const params = popToScreen && { onCompleteJourney: () => NavigationService.popTo(popToScreen) };
  NavigationService.navigateWithParams(Routes.CashLoc, params);
  Logger.addBreadcrumb({ category: 'LENDING', message: 'Journey - Instant Loan' });
}
