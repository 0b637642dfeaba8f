/*
 * Runs `runProductChecks` against a faked bank and compares the whole result. Each case changes a
 * few fields of `READY`, a customer whom nothing blocks, so the expected reason comes from that
 * change alone. The age is worked out from today's date, so birth dates must stay on their side of
 * the limits as time passes.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  InvestmentAccountStatus,
  InvestmentPermission,
  InvestmentPermissionBlockReason as Reason,
} from '#/core/graphql/schema.generated';
import { runProductChecks } from './runProductChecks';

const blocked = (reasonCode: Reason) => [{ permissionName: InvestmentPermission.BuyDigitalAsset, reasonCode }];

/**
 * `slice(1)` gives an empty list that keeps the type of a block, so cases can put real blocks in.
 * Trading experience is `null` here and still blocks nothing, because it counts only from 60 on.
 */
const READY = {
  dateOfBirth: '1990-05-05',
  blocks: blocked(Reason.UnverifiedEmail).slice(1),
  country: 'HK',
  hasTradingExperience: null as boolean | null,
  hasAcceptedDisclosure: true,
  isWithinTolerance: true,
};

/** The bank answers both questions of a run alike. */
function answer({ dateOfBirth, blocks, country, isWithinTolerance, ...readiness }: typeof READY) {
  // One object holds the fields of both queries, the investor's and the virtual asset's, so the
  // spy needn't tell them apart.
  const data = {
    customer: {
      dateOfBirth,
      investmentAccount: { status: InvestmentAccountStatus.Active },
      investmentPermissionBlocks: blocks,
    },
    vaRisk: { isWithinTolerance },
    virtualAssetReadiness: readiness,
    customerGeolocation: { country },
  };
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data });
}

/**
 * The account is active, so this customer meets the question about experience and not the rule for
 * those of 65 and over.
 */
const TOO_OLD = { dateOfBirth: '1960-05-05' };

test.each([
  [{}, undefined],
  [{ country: 'JP' }, { reason: 'BLOCK_GEOLOCATION' }],
  [{ dateOfBirth: '2015-05-05', blocks: blocked(Reason.NoActivePermission) }, { reason: 'AGE_BELOW_20' }],
  [TOO_OLD, { reason: 'AGE_GTE_60_NO_TRADING_EXPERIENCE', divertsTo: 'TRADING_EXP' }],
  [
    { ...TOO_OLD, hasTradingExperience: false },
    { reason: 'AGE_GTE_60_NO_TRADING_EXPERIENCE', divertsTo: 'TRADING_EXP' },
  ],
  [{ isWithinTolerance: false }, { reason: 'BLOCK_PRODUCT_VAR' }],
  [{ hasAcceptedDisclosure: false }, { reason: Reason.NoActivePermission, divertsTo: 'TRADING_DISCLOSURE' }],
  [{ blocks: blocked(Reason.NoActivePermission) }, { reason: Reason.NoActivePermission, divertsTo: 'ONBOARDING' }],
  [{ blocks: blocked(Reason.InvestmentObjectivePreserveCapitalWithNoLoss) }, { reason: 'INVESTMENT_OBJECTIVE' }],
])('with %o a purchase meets %o, and a sale nothing', async (change, buyBlockedReason) => {
  answer({ ...READY, ...change });
  // `toEqual` ignores keys that are `undefined`, yet a `sellBlockedReason` with a value would fail
  // the case.
  expect(await runProductChecks({ ric: 'BTCUSD.DA' })).toEqual({ buyBlockedReason, hasError: false });
});

test('what could not be read is no permission', async () => {
  jest.spyOn(apolloClient, 'query').mockRejectedValue(new Error('The bank is away.'));
  expect(await runProductChecks({ ric: 'BTCUSD.DA' })).toEqual({ hasError: true });
});
