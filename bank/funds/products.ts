/*
 * Puts together what a customer sees of a fund, in a short and a full form. `describeFund` gives
 * the short one, which the search lists as well, and `describeProduct` builds on it with order
 * terms, objective, facts, documents and risk. The facts are computed from the group's id, risk
 * and asset class and are not stored.
 */
import { Decimal } from 'decimal.js';
import type { Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';

import { dividendFrequencyOf, type Fund, paysDividends } from './catalogue.ts';
import { documentsOf } from './documents.ts';
import { HOUSES } from './houses.ts';
import { launchDateOf } from './navs.ts';
import { OBJECTIVES } from './objectives.ts';
import { orderTermsOf } from './orders.ts';

export const textOf = ({ en, zh }: Wording) => ({ EN: en, ZH: zh });

/** About the funds that have one. */
const VIDEOS: Record<string, string> = { GLBTEC: 'KivFundTech', BALINC: 'KivFundBal1', CIOBAL: 'KivCioFunds' };

/**
 * Null, not zero, for a fund that pays nothing, so that a search by yield can put it last.
 */
const yieldOf = (fund: Fund) => (paysDividends(fund) ? fund.group.dividendYield : null);

export const describeFund = (fund: Fund) => ({
  isin: fund.isin,
  fundName: fund.group.en,
  shareClass: fund.shareClass,
  currency: fund.currency,
  dividendYieldRate: yieldOf(fund),
  risk: fund.group.risk,
});

function factsOf({ group, currency }: Fund) {
  // In basis points: risk class 4 gives 45 + 88 = 133, a fee of 0.0133, and ongoing charges of
  // 0.0151.
  const managementFee = new Decimal(group.assetClass === 'MONEY_MARKET' ? 15 : 45 + group.risk * 22).div(10_000);
  // Between 6 and 62, so 0.6 to 6.2 billion dollars. `GLBTEC` gives 71 * 69 % 57 = 54, so 60. The
  // id needs at least five characters, or the size is not a number.
  const inHundredMillions = 6 + ((group.id.charCodeAt(0) * group.id.charCodeAt(4)) % 57);
  const sizeInUsd = new Decimal(inHundredMillions).times(100_000_000);
  return {
    fundHouse: textOf({
      en: `${HOUSES[group.house].en} Asset Management`,
      zh: `${HOUSES[group.house].zh}資產管理`,
    }),
    launchDate: launchDateOf(group),
    fundSize: sizeInUsd.times(currency === 'HKD' ? 7.8 : 1).toDecimalPlaces(0),
    managementFee,
    ongoingCharges: managementFee.plus('0.0018'),
    benchmark: textOf({ en: 'None. The fund is managed actively.', zh: '沒有基準指數，由基金經理主動管理' }),
    domicile: textOf({ en: 'Hong Kong', zh: '香港' }),
  };
}

/** The rule of thumb of 1.65 standard deviations, by the risk class. */
const valueAtRiskOf = ({ group }: Fund) => new Decimal(group.risk).pow(2).times('0.0046').toDecimalPlaces(3);

/**
 * A later spread or field replaces an earlier one of the same name.
 */
export const describeProduct = (bank: Bank, customerId: string, fund: Fund) => ({
  ...describeFund(fund),
  ...orderTermsOf(bank, customerId, fund),
  fundAssetClass: fund.group.assetClass,
  dividendFrequency: paysDividends(fund) ? dividendFrequencyOf(fund) : null,
  objective: textOf(OBJECTIVES[fund.group.id] ?? fund.group),
  facts: factsOf(fund),
  videoId: VIDEOS[fund.group.id],
  documents: documentsOf(bank),
  valueAtRisk: valueAtRiskOf(fund),
});
