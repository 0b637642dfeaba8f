/*
 * Records where the customer came from as an analytics event and then navigates to the enrolment
 * stack. It uses no hooks, so it can also be called outside a component.
 */
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { KivPicksEventNames, kivPicksTaggings } from './kivPicksTaggings';

export function openKivPicksEnrolment(entryPoint: string): void {
  Tagger.track(kivPicksTaggings[KivPicksEventNames.VIEW_KIV_PICKS_ENROLLMENT], {
    [EventTaggingAttributeName.EntryPoint]: entryPoint,
  });
  NavigationService.navigateWithParams(Routes.KivPicksEnrolmentStack);
}
