/*
 * Holds the partner merchants of the bank and what they offer, in English and Chinese. The first
 * merchants are written out in full, and the rest come from short rows that a `map` expands into
 * the same shape. Nothing here knows today's date: offers and promotions carry numbers of days,
 * and the merchants domain turns them into dates. Other code reaches a merchant by its id, either
 * through the list itself or through `partnerNamed`.
 */
import type { Motif } from '../artwork/artwork.ts';
import type { Wording } from '../DomainContent.ts';

/**
 * The keys are the kinds of offer. `as const` keeps them and their texts literal, while
 * `satisfies` still checks that each has both languages. A new kind needs a row in `OFFER_TYPES`
 * too, which the compiler doesn't ask for, and an icon in the merchants domain.
 */
const OFFER_TYPE_TITLES = {
  cashback: { en: 'Extra cashback', zh: '額外現金回贈' },
  discount: { en: 'Discounts', zh: '折扣優惠' },
  gift: { en: 'Gifts', zh: '禮品' },
  miles: { en: 'Miles and points', zh: '里數及積分' },
} as const satisfies Record<string, Wording>;

/**
 * Derived from the titles, so a kind can't be used in an offer before it has a title.
 */
type OfferKind = keyof typeof OFFER_TYPE_TITLES;

/** Those with an order come first in the filter. */
export const OFFER_TYPES: readonly { id: OfferKind; title: Wording; order: number | null }[] = [
  { id: 'cashback', title: OFFER_TYPE_TITLES.cashback, order: 1 },
  { id: 'discount', title: OFFER_TYPE_TITLES.discount, order: 2 },
  { id: 'gift', title: OFFER_TYPE_TITLES.gift, order: null },
  { id: 'miles', title: OFFER_TYPE_TITLES.miles, order: null },
];

/**
 * Offers have no id of their own. They are told apart by their merchant and their place in its
 * list.
 */
interface Offer {
  /**
   * Decides the icon and the type under which the app can filter the offer.
   */
  readonly kind: OfferKind;
  /**
   * Says what the customer gets, while `condition` says what they have to do for it.
   */
  readonly title: Wording;
  readonly condition: Wording;
  /** To show at the till. */
  readonly hasQrCode?: boolean;
  /**
   * Handed out as it stands in both languages. An offer may have this, a QR code, or neither.
   */
  readonly referralCode?: string;
  /** From the day of the seed. */
  readonly daysLeft: number;
}

/**
 * Only the id, name, mark, theme, description and offers are required. What is left out has a
 * meaning of its own, such as no cashback or no link.
 */
export interface Merchant {
  /**
   * Has to be unique, since lookups take the first match. It is also the slug, the start of the
   * ids of offers and cashback, and part of the address of a QR code. Even its length counts, as
   * it picks the colours of the cover. Renaming a merchant's id therefore changes all of these,
   * while changing its name changes only texts.
   */
  readonly id: string;
  readonly name: Wording;
  /** The merchant's mark: a name from `@iconify-json/fluent-emoji-flat`. */
  readonly mark: string;
  /** What its picture is about. */
  readonly theme: 'travel' | 'food' | 'shopping' | 'home' | 'leisure' | 'wellness';
  /** In place of the theme's. */
  readonly motif?: Motif;
  readonly description: Wording;
  /** In per cent, on card purchases there. */
  readonly cashback?: number;
  /**
   * Order matters here. The place in the list, counted from 1, goes into the offer's id and the
   * address of its QR code, so the first offer of `pier-seven` is `pier-seven-offer-1`. Put new
   * offers at the end, or the later ones take over the numbers of others.
   */
  readonly offers: readonly Offer[];
  /**
   * Without it the entry has no button, neither its address nor its label.
   */
  readonly website?: string;
  /**
   * Passed on to the app as a wish. The order of the list here doesn't change, and leaving it out
   * means false.
   */
  readonly isShuffled?: boolean;
  /** Runs for this many days from that of the seed. */
  readonly specialPromotionDays?: number;
}

/**
 * Lets the long list below give its texts in pairs, always English first.
 */
const both = (en: string, zh: string): Wording => ({ en, zh });

/**
 * An offer runs for 60 days unless `extras` says otherwise, because they are spread after the
 * defaults. The pastry at Pier Seven passes `daysLeft: 30` and gets 30, while the beans beside it
 * pass nothing and keep 60. Since `extras` can hold any field of an offer, one named there also
 * wins over the title or condition given before it.
 */
const offer = (
  kind: OfferKind,
  title: [en: string, zh: string],
  condition: [en: string, zh: string],
  extras: Partial<Offer> = {},
): Offer => ({ kind, title: both(...title), condition: both(...condition), daysLeft: 60, ...extras });

/**
 * Typed as a pair and not as a list of strings, for `offer` spreads it into the two parameters of
 * `both`. Offers can share it, as each gets a new object from its texts.
 */
const inStore: [string, string] = ['Pay in store with your Kiv card.', '於店內以 Kiv 卡付款。'];
/**
 * Also the condition for the short rows whose theme is travel. All other short rows get `inStore`.
 */
const online: [string, string] = ['Pay online with your Kiv card.', '於網上以 Kiv 卡付款。'];

/**
 * Entries and their pages come out in this order. In the short rows at the end, meaning goes by
 * position: id, both names, mark, theme, cashback, kind, then the offer in both languages.
 * `undefined` in sixth place stands for no cashback and can't be dropped without moving the rest.
 * `as const` keeps theme and kind literal, so a wrong one doesn't compile. The row `seaview-hotel`
 * becomes a travel merchant with 4% cashback and one miles offer, paid online and lasting 60 days,
 * with no website.
 */
export const MERCHANTS: readonly Merchant[] = [
  {
    id: 'harbour-fresh',
    name: both('Harbour Fresh Market', '海港鮮活市場'),
    mark: 'leafy-green',
    theme: 'food',
    motif: 'groceries',
    description: both(
      'Local greens, fish landed this morning, and a bakery that sells out by noon. There’s a Harbour Fresh in every district.',
      '本地蔬菜、當日鮮魚，還有中午前便售罄的麵包。全港各區均有分店。',
    ),
    cashback: 5,
    offers: [
      offer(
        'discount',
        ['30 HKD off your weekly shop', '每週購物減 30 HKD'],
        ['Spend 300 HKD or more in one go.', '單一簽賬滿 300 HKD。'],
        { hasQrCode: true },
      ),
    ],
    website: 'https://harbourfresh.example',
  },
  {
    id: 'pier-seven',
    name: both('Pier Seven Coffee', '七號碼頭咖啡'),
    mark: 'hot-beverage',
    theme: 'food',
    motif: 'coffee',
    description: both(
      'Slow coffee by fast ferries. Beans are roasted on the island and poured with a view of the harbour.',
      '在繁忙渡輪旁慢慢喝一杯。咖啡豆於島上烘焙，海景伴你細味。',
    ),
    cashback: 8,
    offers: [
      offer('gift', ['A pastry with any large coffee', '買大杯咖啡送糕點一件'], inStore, {
        hasQrCode: true,
        daysLeft: 30,
      }),
      offer('discount', ['20% off beans', '咖啡豆八折'], ['On bags of 250 g or more.', '適用於 250 克或以上包裝。']),
    ],
    website: 'https://pierseven.example',
    specialPromotionDays: 10,
  },
  {
    id: 'zephyr-air',
    name: both('Zephyr Air', 'Zephyr 航空'),
    mark: 'airplane',
    theme: 'travel',
    description: both(
      'Sixty cities, one easy change in Hong Kong. Book with your Kiv card and let the miles add up.',
      '航點遍布六十個城市，經香港輕鬆轉機。以 Kiv 卡訂票，里數越儲越多。',
    ),
    offers: [
      offer(
        'miles',
        ['Double miles on flights', '機票雙倍里數'],
        ['Book by the end of the offer and fly within a year.', '於優惠期內訂票，並於一年內出發。'],
      ),
      offer('discount', ['One free bag each way', '來回免費寄艙行李一件'], online, { referralCode: 'KIVBAG' }),
    ],
    website: 'https://zephyrair.example',
  },
  {
    id: 'lantern-cinema',
    name: both('Lantern Cinema', '燈籠戲院'),
    mark: 'popcorn',
    theme: 'leisure',
    motif: 'cinema',
    description: both(
      'Four small halls, large seats and the best late shows in town. Films in their own language, always.',
      '四個小影廳、寬敞座椅，還有全城最好的夜場。電影一律原聲放映。',
    ),
    cashback: 10,
    offers: [
      offer('discount', ['Two tickets for 160 HKD', '兩張戲票 160 HKD'], ['Monday to Thursday.', '逢星期一至四。'], {
        referralCode: 'KIVNIGHT',
      }),
    ],
    website: 'https://lanterncinema.example',
  },
  {
    id: 'oak-and-linen',
    name: both('Oak & Linen', '木與麻'),
    mark: 'couch-and-lamp',
    theme: 'home',
    description: both(
      'Furniture for flats that are smaller than their owners’ plans. Solid oak, clever storage, delivered and built.',
      '為小空間而設的家具：實木製作、收納聰明，送貨並包安裝。',
    ),
    cashback: 3,
    offers: [
      offer(
        'discount',
        ['Free delivery and assembly', '免費送貨及安裝'],
        ['On orders of 2,000 HKD or more.', '訂單滿 2,000 HKD。'],
      ),
    ],
    // The address that the merchant gave up.
    website: 'https://shop.oaklinen.example/gone',
  },
  {
    id: 'peak-yoga',
    name: both('Peak Yoga Studio', '山頂瑜伽'),
    mark: 'person-in-lotus-position',
    theme: 'wellness',
    description: both(
      'Classes from sunrise to late evening, for stiff backs and supple ones alike.',
      '由日出到深夜都有課堂，無論筋骨僵硬或柔軟都適合。',
    ),
    offers: [
      offer('gift', ['A free first class', '首堂免費'], ['For newcomers to the studio.', '適用於首次到訪的學員。'], {
        referralCode: 'KIVPEAK',
      }),
    ],
    website: 'https://peakyoga.example',
  },
  {
    id: 'golden-dumpling',
    name: both('Golden Dumpling House', '金餃軒'),
    mark: 'dumpling',
    theme: 'food',
    description: both('Eighteen folds a dumpling, since 1978.', '每隻餃子十八摺，始於 1978 年。'),
    cashback: 6,
    offers: [
      offer(
        'gift',
        ['A basket of dumplings for two', '二人同行送餃子一籠'],
        ['Dine in on weekdays.', '平日堂食適用。'],
        {
          hasQrCode: true,
        },
      ),
    ],
  },
  {
    id: 'circuit-lane',
    name: both('Circuit Lane', '電路里'),
    mark: 'laptop',
    theme: 'shopping',
    motif: 'phone',
    description: both(
      'Laptops, cameras and people who know them. Old devices are taken in part payment.',
      '電腦、相機，以及真正懂行的店員。舊機可折抵付款。',
    ),
    cashback: 2,
    offers: [
      offer(
        'discount',
        ['An extra year of warranty', '額外一年保養'],
        ['On devices of 3,000 HKD or more.', '購買滿 3,000 HKD 的裝置。'],
      ),
    ],
    website: 'https://circuitlane.example',
  },
  ...(
    [
      [
        'seaview-hotel',
        'Seaview Hotel',
        '海景酒店',
        'hotel',
        'travel',
        4,
        'miles',
        'Breakfast and 500 miles a stay',
        '每次入住送早餐及 500 里數',
      ],
      [
        'maple-ryokan',
        'Maple Garden Ryokan',
        '楓庭旅館',
        'maple-leaf',
        'travel',
        3,
        'discount',
        'A late check-out on the house',
        '免費延遲退房',
      ],
      [
        'trailhead',
        'Trailhead Outfitters',
        '起步點戶外用品',
        'hiking-boot',
        'leisure',
        5,
        'discount',
        '15% off boots and packs',
        '登山鞋及背囊八五折',
      ],
      [
        'paper-thread',
        'Paper & Thread',
        '紙線舍',
        'thread',
        'shopping',
        6,
        'gift',
        'A free notebook with two',
        '買兩本送筆記簿一本',
      ],
      [
        'starling-music',
        'Starling Music',
        '椋鳥音樂',
        'headphone',
        'leisure',
        undefined,
        'discount',
        'Three months at half price',
        '首三個月半價',
      ],
      [
        'noodle-lane',
        'Noodle Lane',
        '麵里',
        'steaming-bowl',
        'food',
        7,
        'gift',
        'An egg on every bowl',
        '每碗麵送溏心蛋',
      ],
      [
        'little-orchard',
        'Little Orchard',
        '小果園',
        'red-apple',
        'food',
        5,
        'discount',
        '10% off fruit boxes',
        '水果禮盒九折',
      ],
      [
        'tidy-nest',
        'Tidy Nest',
        '潔居',
        'broom',
        'home',
        undefined,
        'discount',
        'Your first clean for 199 HKD',
        '首次家居清潔 199 HKD',
      ],
      [
        'green-fingers',
        'Green Fingers',
        '綠手指',
        'potted-plant',
        'home',
        8,
        'gift',
        'A pot with every plant',
        '買植物送花盆',
      ],
      [
        'still-water-spa',
        'Still Water Spa',
        '靜水水療',
        'lotus',
        'wellness',
        5,
        'discount',
        'Ninety minutes for the price of sixty',
        '以 60 分鐘價錢享 90 分鐘療程',
      ],
      [
        'two-wheels',
        'Two Wheels',
        '兩輪單車',
        'bicycle',
        'leisure',
        4,
        'gift',
        'A free tune-up each spring',
        '每年春季免費調校一次',
      ],
      [
        'encore-tickets',
        'Encore Tickets',
        '安歌票務',
        'ticket',
        'leisure',
        undefined,
        'miles',
        'Points on every show',
        '每場演出均可賺積分',
      ],
      [
        'indigo-studio',
        'Indigo Studio',
        '靛藍工作室',
        't-shirt',
        'shopping',
        6,
        'discount',
        '20% off the new season',
        '新季服飾八折',
      ],
      [
        'blue-door-books',
        'Blue Door Books',
        '藍門書店',
        'books',
        'shopping',
        5,
        'gift',
        'A tote with purchases of 400 HKD',
        '購書滿 400 HKD 送布袋',
      ],
      [
        'bright-smile',
        'Bright Smile Dental',
        '亮齒牙科',
        'tooth',
        'wellness',
        undefined,
        'discount',
        'A check-up for 280 HKD',
        '口腔檢查 280 HKD',
      ],
      [
        'tram-and-table',
        'Tram & Table',
        '叮叮廚房',
        'fork-and-knife-with-plate',
        'food',
        9,
        'discount',
        'A set dinner for two at 488 HKD',
        '二人晚餐 488 HKD',
      ],
    ] as const
  ).map(
    ([id, en, zh, mark, theme, cashback, kind, offerEn, offerZh]): Merchant => ({
      id,
      name: both(en, zh),
      mark,
      theme,
      description: both(
        `Pay at ${en} with your Kiv card, and the offer is yours. No coupon needed.`,
        `於${zh}以 Kiv 卡付款即享優惠，毋須出示優惠券。`,
      ),
      cashback,
      offers: [offer(kind, [offerEn, offerZh], theme === 'travel' ? online : inStore)],
      isShuffled: true,
    }),
  ),
];

/** Wherever a partner is named, and its purchases are counted. */
export function partnerNamed(id: string): Wording {
  // Gives the name in both languages, so the caller still has to choose one.
  const partner = MERCHANTS.find((merchant) => merchant.id === id);
  // The ids come from code and not from customers, so an unknown one is a slip there. It should
  // fail at once and not leave a blank name in a text.
  if (!partner) throw new Error(`There is no partner "${id}".`);
  return partner.name;
}
