/*
 * Pins down when the onboarding asks for an answer again and when it shows the derivatives
 * documents. The horizon check is fed answer maps directly, while the document check reads
 * permission blocks from a test store, so only the latter is rendered.
 */
import {
  InvestmentPermission,
  InvestmentAccountProfileQuestion as Q,
  InvestmentPermissionBlockReason as Reason,
} from '#/core/graphql/schema.generated';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { setPermissionBlocks } from '../../state/investmentsSlice';
import { useEducationRiskDisclosureCheck, useInvestmentHorizonCheck } from './checks';

test.each([
  [1, 2, 'LONG', 'INFO_NEEDED'],
  [2, 2, 'LONG', 'OK'],
  [3, 2, 'LONG', 'OK'],
  [2, 2, '', 'INFO_NEEDED'],
  [0, 2, 'LONG', 'INFO_NEEDED'],
])('an answer to version %d of %d, "%s", is %s', (version, latestVersion, answer, type) => {
  // The hook calls no React hook itself, so it works here without a renderer.
  const { checkInvestmentHorizonStep } = useInvestmentHorizonCheck();
  expect(checkInvestmentHorizonStep({ [Q.InvestmentHorizon]: { answer, version, latestVersion } }).type).toBe(type);
  expect(checkInvestmentHorizonStep(undefined).type).toBe('INFO_NEEDED');
});

test.each([
  [null, 'OK'],
  [Reason.UnverifiedEmail, 'OK'],
  [Reason.NoActivePermission, 'INFO_NEEDED'],
])('with derivatives blocked for %s, their documents are %s', async (reasonCode, type) => {
  // Without a reason nothing is dispatched, and the check meets the store as it starts.
  const store = createTestStore();
  if (reasonCode) {
    store.dispatch(setPermissionBlocks([{ permissionName: InvestmentPermission.BuyDerivativesEtf, reasonCode }]));
  }
  const { result } = await renderHookWithApp(useEducationRiskDisclosureCheck, { store });
  // The crypto ETF documents come first and are due whatever the block says.
  expect(result.current.map((check) => check.type)).toEqual(['INFO_NEEDED', 'INFO_NEEDED', type, type]);
});
