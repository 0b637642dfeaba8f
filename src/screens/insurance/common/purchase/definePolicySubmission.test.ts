import { apolloClient } from '#/core/graphql/apolloClient';
import { isOver } from '#/core/submission/Submission';
import { definePolicySubmission } from './definePolicySubmission';

test.each([
  ['IN_FORCE', 'done', false],
  ['REJECTED', 'refused', false],
  ['CANCELED_FROM_INCEPTION', 'refused', true],
])('a lost purchase whose policy is %s counts as %s, and makes way: %s', async (policyStatus, kind, makesWay) => {
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { insurancePolicyOfRequest: { policyStatus } } });
  const buy = definePolicySubmission({ name: 'BuyPolicy', tellsApart: {}, apply: async () => undefined });
  const verdict = (await buy.find?.({ order: {}, requestId: 'lost', sentAt: 0 })) ?? undefined;
  expect([verdict?.kind, isOver(verdict)]).toEqual([kind, makesWay]);
});
