import { apolloClient } from '#/core/graphql/apolloClient';
import { SavingRuleFrequency } from '#/core/graphql/schema.generated';
import { identify as identifyOrder } from '#/core/submission/tellApart';
import { SavingRulesDocument } from '#/domain/payments/rules/accountRules.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { changeSavingRule } from './changeSavingRule';

const bank = withLocalBank();

afterEach(() => jest.useRealTimers());

test('a rule that starts tomorrow is the same one after midnight, and another when it starts later', () => {
  jest.useFakeTimers();
  function identify(now: string, startDate: string) {
    jest.setSystemTime(Date.parse(now));
    const terms = { fromAccountId: 'main', amount: 500, frequency: SavingRuleFrequency.Monthly, startDate };
    const change = { add: { toAccountId: 'goal', terms } };
    return [0, 1].map((daysAgo) => identifyOrder(changeSavingRule.tellsApart, change, daysAgo));
  }
  const [before] = identify('2030-03-14T23:59:00+08:00', '2030-03-15');
  expect(identify('2030-03-15T00:01:00+08:00', '2030-03-16')).toContainEqual(before);
  expect(identify('2030-03-15T00:01:00+08:00', '2030-03-20')).not.toContainEqual(before);
});

test('a new rule that the bank has from before says on which day that one runs', async () => {
  await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: SavingRulesDocument });
  const { fromAccountId = '', toAccountId = '' } = data?.savingRules[0] ?? {};
  const give = (startDate: string) => {
    const terms = { fromAccountId, amount: 500, frequency: SavingRuleFrequency.Monthly, startDate };
    return changeSavingRule.send({ add: { toAccountId, terms } }, 'lost');
  };
  await give('2099-03-15');
  expect(await give('2099-03-16')).toMatchObject({ result: { nextRunDate: '2099-03-15' } });
});

test('a rule that was removed is no longer listed, before the rules are read again', async () => {
  await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: SavingRulesDocument });
  const [first, ...others] = data?.savingRules ?? [];
  await changeSavingRule.send({ remove: { id: first?.id ?? '' } }, 'removal');
  expect(apolloClient.readQuery({ query: SavingRulesDocument })?.savingRules).toEqual(others);
});
