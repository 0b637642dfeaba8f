/*
 * Defines the general banners and publishes them in two forms: as entries that the resolvers
 * filter by place and customer, and as content strings that name a finished picture for each
 * place. Both forms are built from the same three objects, so a changed slug or link reaches both.
 */
import type { ContentTexts } from '../../frame/domain.ts';
import { canTakeOut } from '../../insurance/eligibility.ts';
import { artwork } from '../artwork/artwork.ts';
import type { Banner } from '../DomainContent.ts';
import { setting } from '../texts.ts';

/**
 * `as const` keeps the literal names, so that lists spread into `locations` are still checked as
 * known places and not as plain strings.
 */
const AFTER_PAYMENTS = ['Transfer_Done', 'Pull_Funds_Done', 'Request_Money_Done'] as const;
const AFTER_LOANS = ['Loan_On_Card_Done', 'Split_Purchase_Done'] as const;
const AFTER_DEPOSITS = ['Time_Deposit_Done_Cash', 'Time_Deposit_Done_Zephyr'] as const;

/**
 * Each of the two covers is offered after the other has been taken out, not after itself.
 */
const travel: Banner = {
  slug: 'travel-cover',
  locations: ['Dashboard', ...AFTER_PAYMENTS, ...AFTER_DEPOSITS, 'Zephyr_Done', 'Policy_Personal_Accident_Done'],
  title: { en: 'Going somewhere? Get travel cover in two minutes', zh: '準備出發？兩分鐘即可投保旅遊保險' },
  ctaText: { en: 'Get a quote', zh: '立即報價' },
  ctaUrl: 'insurance-travel-product-detail',
  picture: 'airplane',
  heroPicture: artwork('travel', 'blue', 'banner'),
  backgroundColour: '#E1EAFB',
  product: 'travel',
  productGroup: 'insurance',
  segment: 'TRAVELLER',
  isFor: canTakeOut('TRAVEL'),
};

/**
 * Only this banner also follows the loan screens.
 */
const accident: Banner = {
  slug: 'accident-cover',
  locations: ['Dashboard', ...AFTER_PAYMENTS, ...AFTER_DEPOSITS, ...AFTER_LOANS, 'Policy_Travel_Done'],
  title: { en: 'Accident cover that goes wherever you do', zh: '個人意外保障，\n隨時隨地守護你' },
  ctaText: { en: 'See the plans', zh: '查看計劃' },
  ctaUrl: 'insurance-product-detail',
  picture: 'umbrella',
  heroPicture: artwork('protection', 'purple', 'banner'),
  backgroundColour: '#EBE4FA',
  product: 'personal-accident',
  productGroup: 'insurance',
  segment: 'FAMILY',
  isFor: canTakeOut('PERSONAL_ACCIDENT'),
};

/**
 * With neither segment nor isFor, this one passes for each customer and whichever segments are
 * asked for.
 */
const miles: Banner = {
  slug: 'zephyr-miles',
  locations: ['Dashboard', 'Time_Deposit_Done_Cash', 'Policy_Travel_Done', 'Bill_Payment', 'Remittance'],
  title: { en: 'Turn everyday spending into Zephyr miles', zh: '日常消費，變成 Zephyr 里數' },
  ctaText: { en: 'Learn more', zh: '了解更多' },
  ctaUrl: 'zephyr',
  picture: 'luggage',
  heroPicture: artwork('beach', 'amber', 'banner'),
  backgroundColour: '#FFF4DF',
  product: 'zephyr',
  productGroup: 'rewards',
};

/**
 * The personal variant needs a slug of its own, set after the spread, or it would share the id of
 * the banner it copies. Its {nickname} stays in the title; customerExperience supplies the value
 * separately.
 */
export const banners: readonly Banner[] = [
  travel,
  accident,
  miles,
  {
    ...miles,
    slug: 'zephyr-miles-personal',
    personal: true,
    title: { en: '{nickname}, your next trip is closer than you think', zh: '{nickname}，下一趟旅程近在咫尺' },
  },
];

/** Before the banners were unified, each was a finished picture that a content string names. */
const builtIn = (product: string, { slug, ctaUrl }: Banner, endings: string[]) =>
  endings.flatMap((ending) => [
    [
      `${product}.crossSales.banner.url.${ending}`,
      { en: `{origin}/banners/${slug}.en.png`, zh: `{origin}/banners/${slug}.zh.png` },
    ],
    [`${product}.crossSales.banner.slug.${ending}`, setting(ctaUrl)],
  ]);

/**
 * These are endings of content keys, a different set of names from the locations above.
 */
const EVERYWHERE = ['timeDeposit', 'zephyrTimeDeposit', 'fps', 'requestMoney'];

/**
 * Each ending yields two keys. For travel and fps, `insurance.travel.crossSales.banner.url.fps`
 * holds the address of travel-cover.en.png or its Chinese twin, and the matching `slug` key holds
 * the link insurance-travel-product-detail, not the banner's slug. With 6, 7 and 2 endings this
 * makes 30 texts.
 */
export const builtInBannerTexts: ContentTexts = Object.fromEntries([
  ...builtIn('insurance.travel', travel, [...EVERYWHERE, 'zephyr', 'policyPersonalAccident']),
  ...builtIn('insurance.personalAccident', accident, [...EVERYWHERE, 'loanOnCard', 'splitPurchase', 'policyTravel']),
  ...builtIn('common', miles, ['timeDeposit', 'fps']),
]);
