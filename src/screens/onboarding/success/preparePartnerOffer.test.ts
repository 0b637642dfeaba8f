/*
 * Runs the thunk on a fresh store for a customer with a campaign code, and checks what is left
 * behind for each partner.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { createTestStore } from '#testing/createTestStore';
import { preparePartnerOffer } from './preparePartnerOffer';

test.each([
  ['ZEPHYR', { shouldRedirectToZephyr: true, link: null }],
  ['LUMEN', { shouldRedirectToZephyr: false, link: expect.stringContaining('lumen-account-linkage') }],
  [null, { shouldRedirectToZephyr: false, link: null }],
])('a code of the campaign %s leads to the partner’s membership', async (relatedCampaign, expected) => {
  const invitationCodes = [{ code: 'CODE', type: 'CAMPAIGN' }];
  // One answer serves both queries, as it holds the customer's codes as well as the campaign.
  jest.spyOn(apolloClient, 'query').mockResolvedValue({
    data: { customer: { invitationCodes }, getInvitationCodeConfig: { relatedCampaign } },
  });
  const store = createTestStore();
  await store.dispatch(preparePartnerOffer());
  const { app, cashback } = store.getState();
  // Both values are compared, so a row also fails if the other partner's offer is prepared.
  expect({ shouldRedirectToZephyr: cashback.shouldRedirectToZephyr, link: app.initialDeeplink }).toEqual(expected);
});
