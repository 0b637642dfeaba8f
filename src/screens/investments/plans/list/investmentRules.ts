/*
 * Sorts plans into the titled sections of the list and words the day on which a plan runs. Status
 * and days of the month together place each rule in exactly one group: active with days, active
 * without days, or no longer active. The first group is split further by product type, the other
 * two are not. The list item uses the date label for its schedule line.
 */
import '#/domain/investments/texts';
import './texts';
import { InvestmentRuleStatus, InvestmentRuleProductType as ProductType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useOptionalText } from '#/core/texts/optionalText';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import type { InvestmentPlanFragment } from '../../common/rules/investmentRules.generated';

export type InvestmentRule = InvestmentPlanFragment;
export type RuleSection = { title: string; data: InvestmentRule[] };

/**
 * Compares at runtime, because the server can send a kind that the generated enum doesn't have
 * yet.
 */
const isKnown = (productType: string) => Object.values<string>(ProductType).includes(productType);

/** One section for each kind of product, in the order in which the plans bring them up. */
export function useInvestmentRuleSectionsByStatus(
  rules: readonly InvestmentRule[],
  status: InvestmentRuleStatus,
): RuleSection[] {
  const text = useOptionalText();

  function titleOf(productType: ProductType): string {
    // An unknown kind gets an empty title and no warning, and its plans still show. A known kind
    // without a text is logged below and shown under its raw value.
    if (!isKnown(productType)) return '';
    const title = text(`investments.recurringRule.rulesList.section.title.${productType}`);
    if (title) return title;
    Logger.warn(
      `Missing title of a section of investment rules: ${productType}`,
      {},
      { squad: Squad.INVESTMENTS, journey: Journey.RECURRING_INVESTMENT_RULE },
    );
    return productType;
  }

  // A Map keeps the order of first insertion, so stocks, fund, stocks gives the stocks section
  // with two plans and then the funds section with one.
  const groups = new Map<ProductType, InvestmentRule[]>();
  for (const rule of rules.filter((one) => one.status === status)) {
    groups.set(rule.productType, [...(groups.get(rule.productType) ?? []), rule]);
  }
  return [...groups].map(([productType, data]) => ({ title: titleOf(productType), data }));
}

/** An order for one purchase is kept as a plan too, but has no days of the month. */
export const isSingleOrder = ({ daysOfMonth }: Pick<InvestmentRule, 'daysOfMonth'>): boolean =>
  daysOfMonth.length === 0;

/**
 * An active status is not enough: an order that still waits to buy once is active too, but is no
 * monthly plan.
 */
export const isActivePlan = (rule: InvestmentRule): boolean =>
  rule.status === InvestmentRuleStatus.Active && !isSingleOrder(rule);

/** The running plans, then the orders that still wait to buy once, and last what has ended. */
export function useInvestmentRuleSections(rules: readonly InvestmentRule[]): RuleSection[] {
  const t = useTranslation();
  const plans = useInvestmentRuleSectionsByStatus(rules.filter(isActivePlan), InvestmentRuleStatus.Active);
  const isActive = ({ status }: InvestmentRule) => status === InvestmentRuleStatus.Active;
  const others = [
    {
      title: t('investments.recurringRule.rulesList.single'),
      data: rules.filter((rule) => isActive(rule) && isSingleOrder(rule)),
    },
    { title: t('investments.recurringRule.rulesList.ended'), data: rules.filter((rule) => !isActive(rule)) },
  ];
  // Empty groups are dropped here, so no heading stands without rows. The plan sections need no
  // such check, as a group only arises from a rule.
  return [...plans, ...others.filter(({ data }) => data.length > 0)];
}

type DateLabel = { productType: ProductType; date: string; t: TranslationFunction };

/**
 * For the date "5th" a fund gives "Orders on the 5th of each month" and a basket "Buys on the 5th
 * of each month". A kind outside the cases gets the general unknown text.
 */
export function getRecurringOrderDateLabel({ productType, date, t }: DateLabel): string {
  // An order for one purchase has no days of the month.
  if (!date) return t('investments.recurringRule.listItem.once');
  switch (productType) {
    case ProductType.FundExclusive:
    case ProductType.ModelPortfolio:
      return t('investments.recurringRule.listItem.frequencyDescription', { date });
    case ProductType.SecuritiesUs:
    case ProductType.Basket:
    case ProductType.DigitalAsset:
      return t('investments.recurringRule.listItem.frequencyDescription.stocks', { date });
    default:
      return t('investments.unknown');
  }
}
