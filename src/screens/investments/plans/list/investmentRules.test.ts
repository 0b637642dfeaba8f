/*
 * Checks how plans are sorted into sections and how a plan's purchases are looked up. The section
 * hooks run inside the rendered app, since their titles come from the translations, and each
 * result is shortened to a title and the joined ids, which shows grouping and order at once.
 */
import { InvestmentRuleStatus as Status, InvestmentRuleProductType as Type } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import { getInvestmentRuleActivityFilter } from '../detail/getInvestmentRuleActivityFilter';
import { type InvestmentRule, useInvestmentRuleSections, useInvestmentRuleSectionsByStatus } from './investmentRules';

/**
 * The cast hides that daysOfMonth is missing. Rules that go through useInvestmentRuleSections must
 * add it, because its length is read there.
 */
const rule = (id: string, productType: Type, status: Status = Status.Active) =>
  ({ id, productType, status }) as InvestmentRule;

test('plans stand by kind, in the order in which they come, and only in the status asked for', async () => {
  const rules = [
    rule('A', Type.SecuritiesUs),
    rule('B', Type.FundExclusive),
    rule('C', Type.SecuritiesUs),
    rule('D', Type.Basket, Status.Cancelled),
    rule('E', 'GOLD' as Type),
  ];
  const { result } = await renderHookWithApp(() => useInvestmentRuleSectionsByStatus(rules, Status.Active));
  // A and C share a section although B came between them, D drops out by its status, and the
  // unknown kind keeps its plan under an empty title.
  expect(result.current.map(({ title, data }) => [title, data.map(({ id }) => id).join('')])).toEqual([
    ['US stocks', 'AC'],
    ['Funds', 'B'],
    ['', 'E'],
  ]);
});

test('an order for one purchase stands apart from the plans', async () => {
  const rules = [
    { ...rule('A', Type.Basket), daysOfMonth: [] },
    { ...rule('B', Type.Basket), daysOfMonth: [5] },
    { ...rule('C', Type.Basket, Status.Completed), daysOfMonth: [] },
  ];
  const { result } = await renderHookWithApp(() => useInvestmentRuleSections(rules));
  // C has no days either, but it is completed, so it counts as ended and not as a waiting order.
  expect(result.current.map(({ title, data }) => [title, data.map(({ id }) => id).join('')])).toEqual([
    ['Baskets', 'B'],
    ['Orders for one purchase', 'A'],
    ['Ended', 'C'],
  ]);
});

test('a plan finds its purchases by its id, and an unknown kind finds none', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  expect(getInvestmentRuleActivityFilter(Type.ModelPortfolio, 'x')).toEqual({
    customFieldsMatchAny: { MUTUAL_FUND_RECURRING_RULE_ID: 'x' },
  });
  expect(getInvestmentRuleActivityFilter('GOLD' as Type, 'x')).toBeUndefined();
  warn.mockRestore();
});
