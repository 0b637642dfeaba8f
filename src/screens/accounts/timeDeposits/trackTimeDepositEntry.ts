import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { type TimeDepositEntryPoints, TimeDepositEvents, timeDepositTaggings } from './timeDepositTaggings';

/** Every way into the opening of a deposit records where it is, before it navigates. */
export function trackTimeDepositEntry(entryPoint: TimeDepositEntryPoints) {
  Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_SCREEN], {
    [EventTaggingAttributeName.EntryPoint]: entryPoint,
  });
}
