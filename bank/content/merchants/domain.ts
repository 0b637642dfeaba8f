/*
 * Turns the catalogue into what the app shows: entries in one language, with full addresses and
 * real dates. Each resolver creates an edition for its caller, and the edition asks `runningFor`
 * which offers count at this moment by the bank's clock. Nothing is kept between requests, so
 * entries change as the clock moves. The route for QR codes asks the same function, so a code is
 * found just as long as its offer is listed.
 */
import QRCode from 'qrcode';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, HttpRoute } from '../../frame/domain.ts';
import { isWithin, lastMomentOf, periodAt } from '../../frame/seasons.ts';
import { artwork, type Motif, type Palette } from '../artwork/artwork.ts';
import { languageOf, type Wording } from '../DomainContent.ts';
import { MERCHANTS, type Merchant, OFFER_TYPES } from './catalogue.ts';

/**
 * More than the catalogue holds, so a caller without a limit gets all of it.
 */
const DEFAULT_LIMIT = 100;
/** It is agreed anew for as long, without a day between. */
const DAYS_OF_CASHBACK = 90;

/**
 * The first name is the motif, the rest are the palettes to choose from. A new theme doesn't
 * compile without a row here.
 */
const COVERS: Record<Merchant['theme'], readonly [Motif, ...Palette[]]> = {
  travel: ['travel', 'blue', 'purple', 'coral'],
  food: ['food', 'amber', 'coral', 'jade'],
  shopping: ['shopping', 'purple', 'coral', 'blue'],
  home: ['home', 'jade', 'blue', 'amber'],
  leisure: ['city', 'coral', 'blue', 'purple'],
  wellness: ['health', 'jade', 'purple', 'blue'],
};

/** Merchants of one theme differ in their colours. */
function coverOf({ id, theme, motif }: Merchant) {
  const [general, ...palettes] = COVERS[theme];
  // The length of the id picks the palette, so a merchant keeps its colours from one request to
  // the next. `pier-seven` has 10 characters, and 10 % 3 is 1, so it gets the second palette of
  // food, coral, with its own motif, coffee. `jade` would serve only a theme without palettes.
  return artwork(motif ?? general, palettes[id.length % palettes.length] ?? 'jade');
}

type Reader = { bank: Bank; origin: string; locale?: string | null };

/** The first and the last moment of an offer that is running, else nothing: nobody finds the code of one that is over. */
function runningFor(bank: Bank, lastDay: number, rest?: number) {
  // Read once, so that the period is found and tested for the same moment.
  const now = bank.clock.now();
  const period = periodAt(bank.state.contentDay, [0, lastDay], now, rest);
  // A list of one or none, so callers can map over it and an offer that isn't running simply drops
  // out.
  return isWithin(period, now) ? [{ startDate: period.from, endDate: lastMomentOf(period) }] : [];
}

/** What the editors have written, in one language and for one caller. */
function createEdition({ bank, origin, locale }: Reader) {
  const language = languageOf(locale);
  const text = (wording: Wording) => wording[language];
  const picture = (name: string) => ({ url: `${origin}/pictures/${name}.png?w=240` });

  const offerType = (kind: string) => {
    // An unknown kind gives a type without title or order instead of an error.
    const { id = '', title, order } = OFFER_TYPES.find((type) => type.id === kind) ?? {};
    return { sys: { id }, title: title && text(title), order };
  };

  function offersOf({ id, offers }: Merchant) {
    // The index is that of the whole catalogue list, taken before anything drops out. While the
    // pastry at Pier Seven isn't running, the beans are still `pier-seven-offer-2`, and links to
    // QR codes stay right.
    return offers.flatMap((offer, index) =>
      runningFor(bank, offer.daysLeft).map((dates) => ({
        ...dates,
        sys: { id: `${id}-offer-${index + 1}` },
        title: text(offer.title),
        iconName: { cashback: 'cashLoan', discount: 'promotions', gift: 'gift', miles: 'Zephyr' }[offer.kind],
        offerType: offerType(offer.kind),
        condition: text(offer.condition),
        qrCode: offer.hasQrCode ? { url: `${origin}/offer-codes/${id}-${index + 1}.png` } : null,
        referralCode: offer.referralCode,
      })),
    );
  }

  function cashbackOf({ id, cashback }: Merchant) {
    // No cashback and a cashback of 0 both leave the carousel empty.
    if (!cashback) return [];
    return runningFor(bank, DAYS_OF_CASHBACK, 0).map((dates) => ({
      ...dates,
      sys: { id: `${id}-cashback` },
      title: language === 'en' ? `${cashback}% cashback` : `${cashback}% 現金回贈`,
      iconName: 'cashLoan',
      offerType: offerType('cashback'),
      description: language === 'en' ? 'On every purchase with your Kiv card' : '以 Kiv 卡每次簽賬均可享',
      percentage: cashback,
      percentageSubtitle: language === 'en' ? 'cashback' : '現金回贈',
    }));
  }

  const website = language === 'en' ? 'Visit the website' : '瀏覽網站';
  const terms = {
    title: language === 'en' ? 'Partner offers' : '商戶優惠',
    content:
      language === 'en'
        ? '1. Pay the full amount with your Kiv card.\n2. Offers last while stocks do, and can’t be combined with others unless the merchant says so.\n3. We pay extra cashback into your main account right after the purchase. A refund takes its share back.\n4. Discounts, gifts, miles and points come from the merchant, which is also responsible for its goods and services.'
        : '1. 須以 Kiv 卡支付全數。\n2. 優惠數量有限，除商戶另有說明外，不可與其他優惠同時使用。\n3. 額外現金回贈會於簽賬後即時存入你的主要戶口，退款時會按比例扣回。\n4. 折扣、禮品、里數及積分由商戶提供，商戶並須就其商品及服務負責。',
  };

  const entryOf = (merchant: Merchant) => {
    const { id, name, description, mark, specialPromotionDays } = merchant;
    // Without a promotion, or outside its days, `special` is undefined, and the four promotion
    // fields below become null together.
    const [special] = specialPromotionDays ? runningFor(bank, specialPromotionDays) : [];
    return {
      sys: { id },
      title: text(name),
      slug: id,
      description: text(description),
      merchantLogo: picture(mark),
      merchantCoverImage: { url: origin + coverOf(merchant) },
      shouldShuffleOffer: merchant.isShuffled ?? false,
      linkedMerchant: { sys: { id: `merchant-${id}` }, name: text(name) },
      offersCollection: { items: offersOf(merchant) },
      carouselCollection: { items: cashbackOf(merchant) },
      termsAndConditionsWithSectionsCollection: { items: [terms] },
      primaryCtaUrl: merchant.website,
      primaryCtaText: merchant.website && website,
      specialPromotionStartDate: special?.startDate ?? null,
      specialPromotionEndDate: special?.endDate ?? null,
      specialPromotionCtaText: special ? (language === 'en' ? 'Limited-time offer' : '限時優惠') : null,
      specialPromotionCtaUrl: special ? merchant.website : null,
    };
  };

  return { offerType, entryOf };
}

/** Of these merchants, or of all, those that have an offer now. */
export function merchantEntries(reader: Reader, ids?: readonly string[] | null) {
  const { entryOf } = createEdition(reader);
  // No `ids` means all merchants, but an empty list means none. Unknown ids are passed over, and
  // the result keeps the catalogue's order, not that of `ids`.
  return MERCHANTS.filter(({ id }) => ids?.includes(id) ?? true)
    .map(entryOf)
    .filter(({ offersCollection, carouselCollection }) =>
      [offersCollection, carouselCollection].some(({ items }) => items.length > 0),
    );
}

/** What the merchant's till scans. */
const offerCode: HttpRoute = {
  method: 'GET',
  path: '/offer-codes/*',
  async handle(request, bank) {
    // The number is what follows the last hyphen, since ids have hyphens too: `harbour-fresh-1` is
    // offer 1 of `harbour-fresh`.
    const [, merchantId, place] = /^\/offer-codes\/([\w-]+)-(\d+)\.png$/.exec(new URL(request.url).pathname) ?? [];
    // Places count from 1, so place 0 looks at index -1 and finds nothing.
    const offer = MERCHANTS.find(({ id }) => id === merchantId)?.offers[Number(place) - 1];
    if (!offer?.hasQrCode || runningFor(bank, offer.daysLeft).length === 0)
      return new Response('Not found.', { status: 404 });
    const picture = await QRCode.toBuffer(`KIV-OFFER:${merchantId}-${place}`, { width: 400, margin: 1 });
    return new Response(new Uint8Array(picture), { headers: { 'content-type': 'image/png' } });
  },
};

export const merchants: Domain = {
  name: 'merchants',
  schema: new URL('./schema.graphql', import.meta.url),
  routes: [offerCode],
  resolvers: {
    Query: {
      contentfulSelectedMerchantCollection: (_, { skip, limit, ids, locale }, { bank, origin }) => {
        const entries = merchantEntries({ bank, origin, locale }, ids);
        const first = skip ?? 0;
        // `total` counts the entries before the page is cut, so the app can tell whether more
        // follow.
        return { total: entries.length, items: entries.slice(first, first + (limit ?? DEFAULT_LIMIT)) };
      },
      contentfulSelectedMerchant(_, { id, locale }, { bank, origin }) {
        const merchant = MERCHANTS.find((known) => known.id === id);
        // Doesn't go through `merchantEntries`, so a merchant is found by its id even when nothing
        // of it is running.
        return merchant && createEdition({ bank, origin, locale }).entryOf(merchant);
      },
      contentfulKivMerchantCollection: (_, { locale }, { bank, origin }) => ({
        items: merchantEntries({ bank, origin, locale }).map(({ linkedMerchant }) => linkedMerchant),
      }),
      contentfulOfferTypeCollection(_, { locale }, { bank, origin }) {
        const { offerType } = createEdition({ bank, origin, locale });
        // Goes through `offerType`, so the filter has the same ids and titles as the offers
        // themselves.
        return { items: OFFER_TYPES.map(({ id }) => offerType(id)) };
      },
    },
  },
};
