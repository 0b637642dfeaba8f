type Text = string | null | undefined;

/** An offer, as the content service gives it. Any of it may be missing. */
export interface OfferEntry {
  sys?: { id?: string | null } | null;
  title?: Text;
  iconName?: Text;
  startDate?: Text;
  endDate?: Text;
  offerType?: { sys: { id: string } } | null;
  condition?: Text;
  qrCode?: { url?: Text } | null;
  referralCode?: Text;
  description?: Text;
  percentage?: number | null;
  percentageSubtitle?: Text;
}

export type Entries<Entry> = { items: readonly (Entry | null)[] } | null | undefined;

const summarise = (offer: OfferEntry | null) => ({
  id: offer?.sys?.id ?? '',
  title: offer?.title ?? '',
  iconName: offer?.iconName ?? 'link',
  startDate: offer?.startDate ?? '',
  endDate: offer?.endDate ?? '',
  offerType: offer?.offerType,
});

const toCarouselOffer = (offer: OfferEntry | null) => ({
  ...summarise(offer),
  description: offer?.description ?? '',
  percentage: offer?.percentage || 0,
  percentageSubtitle: offer?.percentageSubtitle ?? '',
});

const toMerchantOffer = (offer: OfferEntry | null) => ({
  id: offer?.sys?.id ?? '',
  title: offer?.title ?? '',
  condition: offer?.condition ?? '',
  startDate: offer?.startDate ?? '',
  endDate: offer?.endDate ?? '',
  iconName: offer?.iconName,
  qrCode: offer?.qrCode?.url ? { uri: offer.qrCode.url } : undefined,
  referralCode: offer?.referralCode || undefined,
});

export type OfferSummary = ReturnType<typeof summarise>;
export type CarouselOffer = ReturnType<typeof toCarouselOffer>;
export type MerchantOffer = ReturnType<typeof toMerchantOffer>;

export const summariseOffers = (offers: Entries<OfferEntry>): OfferSummary[] => offers?.items.map(summarise) ?? [];
export const toCarouselOffers = (offers: Entries<OfferEntry>): CarouselOffer[] =>
  offers?.items.map(toCarouselOffer) ?? [];
export const toMerchantOffers = (offers: Entries<OfferEntry>): MerchantOffer[] =>
  offers?.items.map(toMerchantOffer) ?? [];
