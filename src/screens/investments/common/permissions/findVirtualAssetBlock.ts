/*
 * Makes the last checks before a virtual asset can be bought, on answers fetched anew, and returns
 * the first obstacle or `undefined`. Location comes first, then experience, risk tolerance and the
 * disclosure; a missing country or risk answer blocks as well. `runProductChecks` calls it once
 * nothing else stands against the purchase, and turns whatever it throws into `hasError`.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  InvestmentAssessmentActionedReason,
  InvestmentPermissionBlockReason as Reason,
} from '#/core/graphql/schema.generated';
import { VirtualAssetChecksDocument } from '#/domain/investments/virtualAssets/virtualAssets.generated';
import type { BlockedReason } from './blockedReasons';

export const AGE_THAT_NEEDS_EXPERIENCE = 60;
/**
 * Compared in `runProductChecks`, before this query is sent. A customer of exactly 20 passes.
 */
export const MIN_AGE = 20;
const HOME_COUNTRY = 'HK';

/** What keeps a customer who may trade virtual assets from buying this one. */
export async function findVirtualAssetBlock(ric: string, age: number): Promise<BlockedReason | undefined> {
  const { data } = await apolloClient.query({
    query: VirtualAssetChecksDocument,
    variables: { input: { ric } },
    fetchPolicy: 'network-only',
  });
  if (!data) throw new Error('The checks of a virtual asset came without data');
  const { hasTradingExperience, hasAcceptedDisclosure } = data.virtualAssetReadiness;

  if (data.customerGeolocation?.country !== HOME_COUNTRY) return { reason: 'BLOCK_GEOLOCATION' };
  // A "no" can be taken back: experience grows, and fingers slip.
  if (age >= AGE_THAT_NEEDS_EXPERIENCE && !hasTradingExperience)
    return { reason: 'AGE_GTE_60_NO_TRADING_EXPERIENCE', divertsTo: 'TRADING_EXP' };
  if (!data.vaRisk?.isWithinTolerance) return { reason: InvestmentAssessmentActionedReason.BlockProductVar };
  // The reason is the same as for a customer without an active account, so callers need
  // `divertsTo` to tell the two apart.
  return hasAcceptedDisclosure ? undefined : { reason: Reason.NoActivePermission, divertsTo: 'TRADING_DISCLOSURE' };
}
