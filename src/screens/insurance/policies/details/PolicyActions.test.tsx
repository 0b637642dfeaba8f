/*
 * Checks for which products and statuses the actions of a policy include the emergency card.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import type { PolicyDetailsFragment } from '../policies.generated';
import { PolicyActions } from './PolicyActions';

test.each([
  ['PERSONAL_ACCIDENT', 'IN_FORCE', true],
  ['PERSONAL_ACCIDENT', 'CANCELED', false],
  ['HOME', 'EXPIRED', false],
  ['TRAVEL', 'EXPIRED', true],
])('%s that is %s has an emergency card: %s', async (productId, policyStatus, hasCard) => {
  // Every case is claimable, so an expired home policy shows that being claimable earns the card
  // for travel alone.
  const policy = { policyId: 'A1', productId, policyStatus, isClaimable: true } as PolicyDetailsFragment;
  await renderWithApp(<PolicyActions policy={policy} />);
  expect(screen.queryAllByText('Emergency card')).toHaveLength(hasCard ? 1 : 0);
});
