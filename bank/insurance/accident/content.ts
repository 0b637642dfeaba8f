/*
 * Holds what customers read about accident cover, in English and Chinese: the plan comparison, the
 * highlights, the offer and the legal sections. One table of benefits feeds both the comparison
 * and the schedule, so the two cannot differ. Ages, days and offer months come from the constants
 * that the rules use, and everything is put together once, when the module loads.
 */
import type { DocumentSection } from '../../content/DomainContent.ts';
import { setting } from '../../content/texts.ts';
import type { ContentTexts } from '../../frame/domain.ts';
import { MAX_ACCIDENT_AGE } from '../eligibility.ts';
import { publishHighlights } from '../highlights.ts';
import { declarations, disclaimer } from '../legalWording.ts';
import { GRACE_DAYS } from '../lifecycle.ts';
import { DAYS_TO_CLAIM_AFTER_THE_END } from '../servicing/claims.ts';
import { WELCOME_OFFER } from './welcomeOffer.ts';

const { freeMonths, rebateMonths, rebateAfter } = WELCOME_OFFER;

/**
 * Limits stand in the order of TIERS, Basic, Value, Max, and are matched by position alone, so a
 * new tier needs an entry in every row. The first row repeats the sums insured of the plans in
 * accidentCover.ts as formatted text; a change there has to be made here by hand.
 */
const BENEFITS: readonly { en: string; zh: string; limits: readonly string[] }[] = [
  { en: 'Death or permanent disability', zh: '身故或永久傷殘', limits: ['300,000', '800,000', '1,500,000'] },
  {
    en: 'The same, on public transport',
    zh: '乘搭公共交通工具時身故或永久傷殘',
    limits: ['300,000', '1,600,000', '3,000,000'],
  },
  { en: 'Medical bills, per accident', zh: '醫療費用（每宗意外）', limits: ['3,000', '8,000', '15,000'] },
  { en: 'Hospital cash, per day', zh: '住院現金（每日）', limits: ['200', '400', '800'] },
  { en: 'Broken bones, per accident', zh: '骨折（每宗意外）', limits: ['10,000', '25,000', '50,000'] },
  { en: 'Physio and bonesetter, per year', zh: '物理治療及跌打（每年）', limits: ['1,000', '2,000', '3,000'] },
];
const TIERS = { en: ['Basic', 'Value', 'Max'], zh: ['基本', '優選', '尊尚'] };

const row = (cells: readonly string[]) => `| ${cells.join(' | ')} |`;
/**
 * Calls the writer once for each language, so both versions come from the same code and keep the
 * same structure.
 */
const inBoth = (write: (language: 'en' | 'zh') => string) => ({ en: write('en'), zh: write('zh') });

/**
 * A Markdown table with a column for each tier. Each benefit takes two rows: its name, followed by
 * two empty cells that keep the column count at three, then its limits, such as "| 300,000 HKD |
 * 800,000 HKD | 1,500,000 HKD |".
 */
const comparison = inBoth((language) =>
  [
    row(TIERS[language]),
    '|---|---|---|',
    ...BENEFITS.flatMap((benefit) => [
      `| ${benefit[language]} |||`,
      row(benefit.limits.map((limit) => `${limit} HKD`)),
    ]),
  ].join('\n'),
);

/**
 * The same figures as headed lists, for the policy documents: "### Death or permanent disability",
 * then "- Basic: 300,000 HKD" and a line for each further tier. Taking limits out of the benefit
 * leaves its two names, to be picked by language.
 */
const schedule = inBoth((language) => {
  // The Chinese colon is full-width and brings its own spacing, so no blank follows it.
  const colon = language === 'zh' ? '：' : ': ';
  return BENEFITS.map(({ limits, ...name }) =>
    [`### ${name[language]}`, ...TIERS[language].map((tier, index) => `- ${tier}${colon}${limits[index]} HKD`)].join(
      '\n',
    ),
  ).join('\n\n');
});

/**
 * Used in two places: its texts are spread into accidentTexts below, and its route is registered
 * with the insurance domain.
 */
export const accidentHighlights = publishHighlights(
  'accident',
  'insurance.personalAccident.productHighlightsCarousel.items',
  [
    { picture: 'high-voltage', en: ['Cover starts', 'the same day'], zh: ['即日投保', '即日生效'] },
    { picture: 'hiking-boot', en: ['Amateur sports', 'are included'], zh: ['業餘運動', '同樣受保'] },
    { picture: 'hospital', en: ['Cash for each', 'day in hospital'], zh: ['住院期間', '每日現金'] },
    { picture: 'bone', en: ['Bonesetters', 'and physio too'], zh: ['跌打及物理治療', '均可索償'] },
    { picture: 'mobile-phone', en: ['Claim from', 'your phone'], zh: ['手機索償', '簡單快捷'] },
    { picture: 'unlocked', en: ['No lock-in,', 'no exit fee'], zh: ['不設合約期', '取消不收費'] },
  ],
);

/**
 * The landing slug has the same spelling as the id of the welcome offer section below, so rename
 * them together. The description ties the free months to Basic and the money back to Value, as the
 * plan table does with B1 and B2.
 */
export const accidentTexts: ContentTexts = {
  ...accidentHighlights.texts,
  'insurance.personalAccident.planCompare.table': comparison,
  'insurance.personalAccident.specialOffer.landingSlug': setting('accidentPromotion'),
  'insurance.personalAccident.specialOffer.title': {
    en: `First ${freeMonths} months free, or ${rebateMonths} months’ premium back`,
    zh: `首 ${freeMonths} 個月免費，或回贈 ${rebateMonths} 個月保費`,
  },
  'insurance.personalAccident.specialOffer.description': {
    en: 'For your first Accident Cushion policy: months free with Basic, money back with Value.',
    zh: '首次投保意外保適用：基本計劃享免費，優選計劃享回贈。',
  },
};

/**
 * The long texts are Markdown and start at the left margin because any indentation would become
 * part of the string. The upper age is filled in and inclusive: at 65 a customer can still take
 * out cover or renew, at 66 not. The lower age of 18 is written out, so it has to follow MIN_AGE
 * in eligibility.ts by hand.
 */
export const accidentSections: DocumentSection[] = [
  { document: 'Insurance', id: 'disclaimerPeronalAccident', ...disclaimer({ en: 'Accident Cushion', zh: '意外保' }) },
  {
    document: 'Insurance',
    id: 'accidentBenefits',
    title: { en: 'Schedule of benefits', zh: '保障範圍表' },
    content: schedule,
  },
  {
    document: 'Insurance',
    id: 'accidentDeclarations',
    ...declarations({
      en: `I am between 18 and ${MAX_ACCIDENT_AGE}, and the occupation shown is my current one.`,
      zh: `本人年齡介乎 18 至 ${MAX_ACCIDENT_AGE} 歲，所列職業為本人現時的職業。`,
    }),
  },
  {
    document: 'Insurance',
    id: 'accidentWording',
    title: { en: 'Accident Cushion policy wording', zh: '意外保保單條款' },
    content: {
      en: `### What is covered
Ostrel pays the benefits in the schedule for a bodily injury caused by a sudden, external accident, anywhere in the world.

### What is not covered
- Illness, and injuries that you had before the cover began
- Work in construction, farming or fishing, and professional sport
- Self-harm, crime, war, and accidents under the influence of alcohol or drugs

### Premiums
The premium is taken each month and includes the levy. If it cannot be paid, we try again daily for ${GRACE_DAYS} days; after that the policy lapses.

### Renewing and cancelling
The policy renews each year, as long as you are not over ${MAX_ACCIDENT_AGE}. You can cancel at any time, and stay covered to the end of the month that you have paid for.

### Claims
Keep your receipts, and claim as soon as you can, at the latest ${DAYS_TO_CLAIM_AFTER_THE_END} days after the cover ends.`,
      zh: `### 保障範圍
如你在全球任何地方因突發的外來意外而受傷，Ostrel 會按保障範圍表作出賠償。

### 不保事項
- 疾病，以及保障生效前已存在的傷患
- 從事建造或漁農工作，以及職業運動
- 自殘、犯罪、戰爭，以及受酒精或藥物影響下發生的意外

### 保費
保費按月收取，已包括保費徵費。如未能扣款，我們會在 ${GRACE_DAYS} 日內每日重試，其後保單即告失效。

### 續保及取消
如你未超過 ${MAX_ACCIDENT_AGE} 歲，保單每年自動續保。你可隨時取消，保障會維持至已繳費的月份完結。

### 索償
請保留所有收據並盡快索償，最遲為保障終止後 ${DAYS_TO_CLAIM_AFTER_THE_END} 日。`,
    },
  },
  {
    document: 'Insurance',
    id: 'accidentPromotion',
    title: { en: 'Welcome offer', zh: '迎新優惠' },
    content: {
      en: `1. The offer is for customers who have never held an Accident Cushion policy.
2. **Basic:** the first ${freeMonths} monthly premiums are waived. The regular premium is taken after that.
3. **Value:** ${rebateMonths} months’ premium is paid back once you have paid ${rebateAfter} premiums.
4. An offer that has not been earned ends with the policy, and cannot be exchanged for cash.`,
      zh: `1. 優惠只適用於從未持有意外保保單的客戶。
2. **基本計劃：**豁免首 ${freeMonths} 期月費，其後按正價收費。
3. **優選計劃：**繳付第 ${rebateAfter} 期保費後，回贈 ${rebateMonths} 個月保費。
4. 保單終止時，未獲取的優惠即告失效，亦不可兌換現金。`,
    },
  },
];
