/*
 * Checks which tooltip each credit state leads to, changing one accepted customer row by row.
 */
import { getCreditTooltip } from './getCreditTooltip';

/**
 * The later limit is above the present one, so the empty change already yields a tooltip.
 */
const accepted = {
  creditStatus: 'ACCEPTED',
  creditLimit: 20_000,
  creditLimitAfterCardActivation: 50_000,
  isCreditPending: false,
  mainCardNumber: '4801',
} as const;

test.each([
  [{ creditStatus: 'REJECTED', isCreditPending: true }, 'creditDeclined'],
  [{ creditStatus: null, isCreditPending: true, mainCardNumber: null }, 'creditAndCardInProgress'],
  [{ creditStatus: null, isCreditPending: true }, 'creditInProgress'],
  [{}, 'creditLimitAfterCardActivation'],
  [{ creditLimitAfterCardActivation: 20_000 }, undefined],
  [{ creditLimitAfterCardActivation: null }, undefined],
] as const)('%j: %s', (change, expected) => {
  // The translator hands back the key, of which the last segment is compared; undefined passes
  // through untouched.
  expect(
    getCreditTooltip((key) => key, { ...accepted, ...change })
      ?.split('.')
      .at(-1),
  ).toBe(expected);
});
