/*
 * Decides whether a product may be bought and sold, and puts the answer in one `CheckResult`. It
 * reads the customer's account and blocks, keeps those of the permission that fits the product,
 * and has `handleBuyPermissionBlocks` rank them; a virtual asset that gets through goes on to
 * `findVirtualAssetBlock`. The first obstacle ends the search, so moving a check changes what the
 * customer is told. A failure gives `hasError` without reasons, so callers must look at that
 * before they take a missing reason as leave to trade.
 */
import { getDateDiff } from '#/components/dates/comparisons';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentPermission, InvestmentPermissionBlockReason as Reason } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { isVASymbol } from '#/domain/investments/virtualAssets/symbols';
import { type CheckResult, handleBuyPermissionBlocks } from './blockedReasons';
import { findVirtualAssetBlock, MIN_AGE } from './findVirtualAssetBlock';
import { InvestorChecksDocument } from './investorChecks.generated';

export type CheckSubject = { ric: string };

/** Asks the bank each time: a permission that could not be read is no permission. */
export async function runProductChecks({ ric }: CheckSubject): Promise<CheckResult> {
  try {
    const { data } = await apolloClient.query({ query: InvestorChecksDocument, fetchPolicy: 'network-only' });
    if (!data) return { hasError: true };
    const { dateOfBirth, investmentAccount, investmentPermissionBlocks } = data.customer;

    const permission = isVASymbol(ric) ? InvestmentPermission.BuyDigitalAsset : InvestmentPermission.MfBuy;
    const reasons = investmentPermissionBlocks
      .filter(({ permissionName }) => permissionName === permission)
      .map(({ reasonCode }) => reasonCode);
    const age = getDateDiff(getHKTNow(), dateOfBirth, 'year');

    // The bank may name the added reason too; the set in `handleBuyPermissionBlocks` drops the
    // double. The rule for customers of 65 and over applies on this path alone, since the other
    // one filters out the reason that triggers it.
    if (!isActiveInvestmentAccountStatus(investmentAccount?.status))
      return handleBuyPermissionBlocks([Reason.NoActivePermission, ...reasons], age, { hasError: false });

    // With an account, this reason means a product that the customer has yet to switch on.
    const others = reasons.filter((reason) => reason !== Reason.NoActivePermission);
    const result = handleBuyPermissionBlocks(others, age, { hasError: false });
    // Swaps the purchase's reason for the app's own name; the spread keeps any reason against
    // selling.
    if (result.buyBlockedReason?.reason === Reason.InvestmentObjectivePreserveCapitalWithNoLoss)
      return { ...result, buyBlockedReason: { reason: 'INVESTMENT_OBJECTIVE' } };
    if (result.buyBlockedReason) return result;
    // Nobody answers all the questions for nothing.
    if (isVASymbol(ric) && age < MIN_AGE) return { ...result, buyBlockedReason: { reason: 'AGE_BELOW_20' } };
    // The lengths differ exactly when `NoActivePermission` was filtered out. As age is checked
    // first, a customer of 15 who wants a virtual asset is told about the age and not sent to
    // onboarding.
    if (reasons.length > others.length) {
      return { ...result, buyBlockedReason: { reason: Reason.NoActivePermission, divertsTo: 'ONBOARDING' } };
    }
    // Awaited within the `try`, so a failed query ends in the `catch` below.
    return isVASymbol(ric) ? { ...result, buyBlockedReason: await findVirtualAssetBlock(ric, age) } : result;
  } catch (error) {
    Logger.error(error, { ric }, { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_PROFILE });
    return { hasError: true };
  }
}
