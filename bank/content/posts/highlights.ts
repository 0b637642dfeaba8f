import { PAYROLL } from '../../accounts/missions.ts';
import { canTakeOut } from '../../insurance/eligibility.ts';
import { artwork } from '../artwork/artwork.ts';
import type { Banner, Wording } from '../DomainContent.ts';
import { grouped } from '../figures.ts';

interface Highlight {
  readonly id: string;
  readonly slug: string;
  readonly title: Wording;
  readonly description?: Wording;
  /** Markdown. */
  readonly longDescription?: Wording;
  readonly iconName?: string;
  /** A name of the app's Discover gradients. */
  readonly gradient?: string;
  readonly cardType?: 'featureCard' | 'highlightCard';
  readonly picture?: `/${string}`;
  readonly primaryCtaUrl?: string;
  readonly primaryCtaText?: Wording;
  readonly primaryCtaIcon?: string;
  readonly secondaryCtaUrl?: string;
  readonly secondaryCtaText?: Wording;
  readonly secondaryCtaIcon?: string;
  readonly isFor?: Banner['isFor'];
}

const salary = grouped(PAYROLL.threshold);

export const HIGHLIGHTS: readonly Highlight[] = [
  {
    id: 'highlight.activate-card',
    slug: 'activate-card',
    title: { en: 'Activate your card', zh: '啟動你的卡' },
    description: {
      en: 'It has arrived? Then it is one minute from its first coffee.',
      zh: '收到卡了？一分鐘後即可買第一杯咖啡。',
    },
    iconName: 'creditCard',
    gradient: 'S4BlueGreen',
    cardType: 'featureCard',
    picture: artwork('cards', 'jade'),
    primaryCtaUrl: 'product/card',
    primaryCtaText: { en: 'Activate', zh: '立即啟用' },
    primaryCtaIcon: 'creditCard',
  },
  {
    id: 'highlight.register-fps',
    slug: 'register-fps',
    title: { en: 'Get paid by phone number', zh: '以手機號碼收款' },
    description: {
      en: 'Register with FPS, and friends at any bank can pay you without asking for an account number.',
      zh: '登記轉數快後，任何銀行的朋友都可直接轉賬給你，毋須戶口號碼。',
    },
    iconName: 'phone',
    gradient: 'S2BluePurple',
    cardType: 'featureCard',
    picture: artwork('phone', 'blue'),
    primaryCtaUrl: 'product/fps',
    primaryCtaText: { en: 'Register', zh: '立即登記' },
    primaryCtaIcon: 'phone',
  },
  {
    id: 'highlight.salary',
    slug: 'salary',
    title: { en: 'Bring your salary, earn more', zh: '用 Kiv 出糧，利息更高' },
    description: {
      en: `A salary of ${salary} HKD or more earns you bonus interest every month.`,
      zh: `每月出糧滿 ${salary} 港元，即享額外利息。`,
    },
    iconName: 'goals',
    gradient: 'brandToDarkBlue',
    cardType: 'highlightCard',
    picture: artwork('savings', 'jade'),
    primaryCtaUrl: 'product/payroll',
    primaryCtaText: { en: 'Account details', zh: '戶口資料' },
    primaryCtaIcon: 'copy',
  },
  {
    id: 'highlight.time-deposit',
    slug: 'time-deposit',
    title: { en: 'Lock in today’s rate', zh: '鎖定今日利率' },
    description: {
      en: 'Open a time deposit in a minute, and know to the cent what you will get.',
      zh: '一分鐘開立定期存款，到期利息分毫不差。',
    },
    iconName: 'timeDeposit',
    gradient: 'S5PurpleBlue',
    cardType: 'highlightCard',
    picture: artwork('stars', 'purple'),
    primaryCtaUrl: 'product/time-deposit',
    primaryCtaText: { en: 'Open one', zh: '立即開立' },
    primaryCtaIcon: 'timeDeposit',
  },
  {
    id: 'highlight.travel',
    slug: 'travel',
    title: { en: 'Ready for take-off', zh: '出發準備就緒' },
    description: {
      en: 'Insure your trip before you have packed. Your card pays abroad in Hong Kong dollars.',
      zh: '未執行李，已可投保旅遊保險。Kiv 卡在海外以港元扣賬。',
    },
    iconName: 'travel',
    gradient: 'S3PinkOrange',
    cardType: 'highlightCard',
    picture: artwork('travel', 'coral'),
    primaryCtaUrl: 'product/card',
    primaryCtaText: { en: 'Your card', zh: '你的卡' },
    primaryCtaIcon: 'creditCard',
    secondaryCtaUrl: 'insurance-travel-product-detail',
    secondaryCtaText: { en: 'Travel cover', zh: '旅遊保險' },
    secondaryCtaIcon: 'insurance',
    isFor: canTakeOut('TRAVEL'),
  },
  {
    id: 'highlight.investing',
    slug: 'investing',
    title: { en: 'Stocks, funds and more', zh: '股票、基金及更多' },
    description: {
      en: 'Look around the markets first. Prices go down as well as up.',
      zh: '先看看市場動向。投資價格可升可跌。',
    },
    iconName: 'investments',
    gradient: 'S1BlueBlue',
    cardType: 'highlightCard',
    picture: artwork('investing', 'blue'),
    primaryCtaUrl: 'investments',
    primaryCtaText: { en: 'Explore', zh: '探索市場' },
    primaryCtaIcon: 'investments',
  },
];
