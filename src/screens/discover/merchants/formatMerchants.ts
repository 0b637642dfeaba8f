/*
 * Turns the content service's merchants into shapes without gaps for the lists and the detail
 * page, and holds the rules for showing them. List entries are first checked against the app's
 * version, then summarised and, where asked, shuffled; a single merchant goes straight to
 * formatMerchantDetail. The offers themselves are shaped by the helpers of the offers module.
 * Filtering by offer type and the promotion's period work on the finished shapes.
 */
import { isFuture } from '#/components/dates/comparisons';
import { shuffled } from '#/components/lists/shuffled';
import { checkVersionCompatibilityByOS } from '#/core/appVersion/versionRules';
import type { TermsSection } from '#/domain/content/posts/useTermsAndConditions';
import {
  type Entries,
  type OfferEntry,
  type OfferSummary,
  summariseOffers,
  toCarouselOffers,
  toMerchantOffers,
} from './offers';

/**
 * The order matters: the founding merchants screen takes its pills and sections from it. The
 * values are also compared with a merchant's category and built into text keys there.
 */
export const MerchantCategories = {
  Connectivity: 'Connectivity',
  Convenience: 'Convenience',
  Dining: 'Dining',
  Entertainment: 'Entertainment',
  Lifestyle: 'Lifestyle',
  Travel: 'Travel',
} as const;
export type MerchantCategories = (typeof MerchantCategories)[keyof typeof MerchantCategories];

type Text = string | null | undefined;

/** A merchant with its offers, as the content service gives it. Any of it may be missing. */
interface MerchantEntry {
  sys?: { id?: string | null } | null;
  title?: Text;
  slug?: Text;
  description?: Text;
  merchantLogo?: { url?: Text } | null;
  merchantCoverImage?: { url?: Text } | null;
  /**
   * Missing or null counts as false, which puts the merchant among the fixed ones.
   */
  shouldShuffleOffer?: boolean | null;
  linkedMerchant?: { sys?: { id: string }; name?: Text } | null;
  offersCollection?: Entries<OfferEntry>;
  carouselCollection?: Entries<OfferEntry>;
  termsAndConditionsWithSectionsCollection?: Entries<TermsSection>;
  primaryCtaUrl?: Text;
  primaryCtaText?: Text;
  secondaryCtaUrl?: Text;
  secondaryCtaText?: Text;
  specialPromotionStartDate?: Text;
  specialPromotionEndDate?: Text;
  specialPromotionCtaText?: Text;
  specialPromotionCtaUrl?: Text;
  iosMinimumVersion?: Text;
  androidMinimumVersion?: Text;
  iosMaximumVersion?: Text;
  androidMaximumVersion?: Text;
}

/**
 * The order of arguments is both minimums, then both maximums, with iOS first in each pair.
 */
const isForThisVersion = (entry: MerchantEntry) =>
  checkVersionCompatibilityByOS(
    entry.iosMinimumVersion,
    entry.androidMinimumVersion,
    entry.iosMaximumVersion,
    entry.androidMaximumVersion,
  );

/**
 * Missing texts and addresses become empty strings, so the views can test them by truth alone. The
 * id and linkedMerchant are passed on as they are and may still be missing.
 */
const summarise = (merchant: MerchantEntry) => ({
  id: merchant.sys?.id,
  merchantName: merchant.title ?? '',
  shouldShuffleOffer: Boolean(merchant.shouldShuffleOffer),
  merchantLogo: { uri: merchant.merchantLogo?.url ?? '' },
  merchantCoverImage: { uri: merchant.merchantCoverImage?.url ?? '' },
  slug: merchant.slug ?? '',
  offers: summariseOffers(merchant.offersCollection),
  carouselOffers: summariseOffers(merchant.carouselCollection),
  linkedMerchant: merchant.linkedMerchant,
});

export type SelectedMerchant = ReturnType<typeof summarise>;

/** Those for this version of the app, as the editors placed them. */
export const toSelectedMerchants = (entries: readonly (MerchantEntry | null | undefined)[]): SelectedMerchant[] =>
  entries.flatMap((entry) => (entry && isForThisVersion(entry) ? [summarise(entry)] : []));

/** The fixed merchants as the editors placed them, then the others at random: call it once for each answer. */
export function formatSelectedMerchantData(entries: readonly (MerchantEntry | null | undefined)[]): SelectedMerchant[] {
  // The version check comes first, so hidden merchants take no part in the shuffle. From A, b, C,
  // d with b and d marked for shuffling come A, C and then b and d in random order.
  const merchants = toSelectedMerchants(entries);
  return [
    ...merchants.filter(({ shouldShuffleOffer }) => !shouldShuffleOffer),
    ...shuffled(merchants.filter(({ shouldShuffleOffer }) => shouldShuffleOffer)),
  ];
}

export type MerchantDetail = ReturnType<typeof formatMerchantDetail>;

/**
 * Even null gives a full detail, with empty strings and lists, so a caller that must tell a
 * missing merchant apart has to check before calling. Null entries among the terms are dropped by
 * the flatMap. The app's version is not checked here.
 */
export const formatMerchantDetail = (merchant: MerchantEntry | null | undefined) => ({
  id: merchant?.sys?.id ?? '',
  title: merchant?.title ?? '',
  slug: merchant?.slug ?? '',
  description: merchant?.description ?? '',
  primaryCtaUrl: merchant?.primaryCtaUrl ?? '',
  primaryCtaText: merchant?.primaryCtaText ?? '',
  secondaryCtaUrl: merchant?.secondaryCtaUrl ?? '',
  secondaryCtaText: merchant?.secondaryCtaText ?? '',
  linkedMerchant: merchant?.linkedMerchant,
  merchantLogo: { uri: merchant?.merchantLogo?.url ?? '' },
  merchantCoverImage: { uri: merchant?.merchantCoverImage?.url ?? '' },
  offers: toMerchantOffers(merchant?.offersCollection),
  carouselOffers: toCarouselOffers(merchant?.carouselCollection),
  tncSections: (merchant?.termsAndConditionsWithSectionsCollection?.items ?? []).flatMap((section) => section ?? []),
  specialPromotionStartDate: merchant?.specialPromotionStartDate ?? '',
  specialPromotionEndDate: merchant?.specialPromotionEndDate ?? '',
  specialPromotionCtaText: merchant?.specialPromotionCtaText ?? '',
  specialPromotionCtaUrl: merchant?.specialPromotionCtaUrl ?? '',
});

type Filterable = { offers: readonly OfferSummary[]; carouselOffers: readonly OfferSummary[] };

/** Those with an offer of any of the types. Without types, the list itself. */
export function filterMerchantsByOfferType<Merchant extends Filterable>(
  merchants: readonly Merchant[],
  selectedOfferTypes: readonly { value: string }[] | undefined,
): readonly Merchant[] {
  // Undefined and an empty choice both mean no filter. The same array is returned, not a copy, so
  // its identity is kept for anything that compares by reference.
  if (!selectedOfferTypes?.length) return merchants;
  const types = new Set(selectedOfferTypes.map(({ value }) => value));
  // One match in either list is enough, so choosing more types widens the result. An offer without
  // a type matches nothing, and a merchant with no typed offers drops out as soon as a type is
  // chosen.
  return merchants.filter(({ offers, carouselOffers }) =>
    [...offers, ...carouselOffers].some(({ offerType }) => offerType && types.has(offerType.sys.id)),
  );
}

/** An empty start holds nothing back, and an empty end never comes. */
export function shouldShowSpecialPromotion(
  {
    specialPromotionStartDate: start,
    specialPromotionEndDate: end,
  }: Pick<MerchantDetail, 'specialPromotionStartDate' | 'specialPromotionEndDate'>,
  now = Date.now(),
): boolean {
  // With neither date there is no promotion at all, rather than one without limits.
  if (!start && !end) return false;
  // With a start at 10:00 and an end at 12:00, a now of 9:00 stops here. At 11:00 the last line
  // gives true, and at 13:00 the end is no longer in the future and it gives false.
  if (start && isFuture(start, now)) return false;
  return !end || isFuture(end, now);
}
