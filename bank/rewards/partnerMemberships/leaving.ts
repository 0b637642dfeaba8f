/*
 * Tells a customer who is about to leave which miles they stand to lose. One entry covers miles
 * that lie in the bank without a linked membership, the other covers miles that are earned but not
 * yet credited. Each helper returns an empty list when it has nothing to say, so that
 * `milesRequirements` can simply join them. Other domains add their own pending miles through the
 * optional `milesToCome` hook that is declared here.
 */
import { milesAccountId } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { grouped } from '../../content/figures.ts';
import { printedDay } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { dayOf } from '../../frame/time.ts';
import type { Requirement } from '../../offboarding/DomainClosure.ts';
import { zephyrMembershipOf } from './zephyr.ts';
import { milesToComeOf } from './zephyrCampaigns.ts';

interface MilesToCome {
  readonly miles: number;
  /** When they are credited. */
  readonly at: string;
}

declare module '../../offboarding/DomainClosure.ts' {
  interface DomainClosure {
    /** Earned, and credited later. The closure forfeits them. */
    milesToCome?(bank: Bank, customerId: string): readonly MilesToCome[];
  }
}

/** Without a linked membership, miles wait at the bank. */
function unlinkedMiles(bank: Bank, customerId: string): Requirement[] {
  const miles = balanceOf(bank, milesAccountId(customerId), 'ZEPHYR');
  // A linked membership rules this entry out whatever the balance, and so does a balance of zero
  // or below.
  if (miles.lte(0) || zephyrMembershipOf(bank, customerId)) return [];
  return [
    {
      key: 'unlinkedMiles',
      section: 'BEFORE_YOU_GO',
      title: { en: `Take your ${grouped(miles)} miles with you`, zh: `帶走你的 ${grouped(miles)} 里數` },
      advice: {
        en: 'Link your Zephyr membership first. Miles that aren’t linked end with your account.',
        zh: '請先連結你的 Zephyr 會籍，否則里數會隨戶口結束而失效。',
      },
      destination: 'MILES',
      isDone: false,
    },
  ];
}

const totalOf = (credits: readonly MilesToCome[]) => grouped(credits.reduce((total, { miles }) => total + miles, 0));

function milesStillToCome(bank: Bank, customerId: string): Requirement[] {
  // Sorted before grouping, because `Map.groupBy` keeps days in the order in which it first meets
  // them. Timestamps of one ISO format sort by time when compared as text.
  const toCome = [
    ...milesToComeOf(bank, customerId),
    ...bank.domains.flatMap(({ closure }) => closure?.milesToCome?.(bank, customerId) ?? []),
  ].sort((a, b) => a.at.localeCompare(b.at));
  if (toCome.length === 0) return [];
  // Credits of 500 and 300 on one day and 1000 on a later one give two parts, 800 and 1000, while
  // the title names the total of 1800.
  const days = [...Map.groupBy(toCome, ({ at }) => dayOf(at))].map(([day, credits]) => ({
    day: printedDay(day),
    miles: totalOf(credits),
  }));
  return [
    {
      key: 'milesToCome',
      section: 'BEFORE_YOU_GO',
      title: { en: `Miles still to come: ${totalOf(toCome)}`, zh: `尚有 ${totalOf(toCome)} 里數未存入` },
      advice: {
        en: `You’d lose them: ${days.map(({ day, miles }) => `${miles} on ${day.en}`).join(', ')}.`,
        zh: `結束戶口後將不獲存入：${days.map(({ day, miles }) => `${day.zh} ${miles} 里數`).join('、')}。`,
      },
      destination: 'MILES',
      isDone: false,
    },
  ];
}

export const milesRequirements = (bank: Bank, customerId: string): Requirement[] => [
  ...unlinkedMiles(bank, customerId),
  ...milesStillToCome(bank, customerId),
];
