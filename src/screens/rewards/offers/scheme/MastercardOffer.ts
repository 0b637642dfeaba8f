/*
 * Turns offers from the server into the flat shape that cards show, and works out the status and
 * last update of an offer in use. Both kinds of server data go through the same conversion, for
 * which an adjustment first gets its offerId as id.
 */
import { isValidDate } from '#/components/dates/comparisons';
import type {
  MastercardRewardOfferActivationType,
  MastercardRewardOfferLanguageCode,
} from '#/core/graphql/schema.generated';
import { ProgressStatus } from '#/domain/rewards/campaigns/ProgressDataType';
import type { MastercardOfferTextsFragment, MastercardRewardOffersAdjustmentsQuery } from '../offers.generated';

export interface MastercardOfferItem {
  id: string;
  activated: boolean;
  activationType: MastercardRewardOfferActivationType;
  headline?: string;
  mediaUrl?: string;
  merchantDisplayName?: string;
}

type Adjustment = MastercardRewardOffersAdjustmentsQuery['mastercardRewardOfferAdjustments']['offers'][number];

type Localized = Pick<MastercardOfferItem, 'id' | 'activated' | 'activationType'> & {
  localizations: readonly MastercardOfferTextsFragment[];
};

/** The offer in one language; without texts if it has none in it. */
export function toMastercardOfferItem(
  { id, activated, activationType, localizations }: Localized,
  language: MastercardRewardOfferLanguageCode,
): MastercardOfferItem {
  // Another language is not used instead: without a match the three texts are undefined. A null
  // from the server also becomes undefined, to fit the optional fields.
  const texts = localizations.find(({ lang }) => lang === language);
  return {
    id,
    activated,
    activationType,
    headline: texts?.headline ?? undefined,
    mediaUrl: texts?.mediaUrl ?? undefined,
    merchantDisplayName: texts?.merchantDisplayName ?? undefined,
  };
}

function getLastUpdated({ eligibleTransactions }: Pick<Adjustment, 'eligibleTransactions'>): string | undefined {
  // Transactions without a date are dropped, as flatMap flattens the empty array away. If none is
  // left, first and the result are undefined.
  const [first, ...others] = (eligibleTransactions ?? []).flatMap(
    ({ lastModifiedDateTime }) => lastModifiedDateTime || [],
  );
  // Dates are compared as points in time and not as text. The original string is returned, and of
  // two equal dates the earlier in the list stays.
  return others
    .filter(isValidDate)
    .reduce((latest, date) => (Date.parse(date) > Date.parse(latest ?? '') ? date : latest), first);
}

/** How the customer stands with an offer that they use. */
export function getDataWithLastUpdated(
  adjustment: Adjustment,
  language: MastercardRewardOfferLanguageCode,
  now = new Date(),
) {
  const end = adjustment.redemptionEndDate;
  // An offer ends only after its end date has passed, so an end equal to now is still active.
  // Without a valid end date it does not end.
  const hasEnded = isValidDate(end) && Date.parse(end) < now.getTime();
  return {
    item: toMastercardOfferItem({ ...adjustment, id: adjustment.offerId }, language),
    status: hasEnded ? ProgressStatus.Completed : ProgressStatus.Active,
    lastUpdated: getLastUpdated(adjustment),
  };
}
