/*
 * Carries the server calls that the enablement flows share. enableProducts sends the request and
 * then judges success by the permission blocks it reads afterwards, not by the reply to the
 * mutation. readPermissionBlocks also puts those blocks in the store, so the rest of the app sees
 * the new state. saveLiquidityAnswer writes one profile answer and has the stored answers fetched
 * again.
 */
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  InvestmentPermission,
  InvestmentPermissionBlockReason,
  InvestmentProductType,
  InvestmentAccountProfileQuestion as Q,
} from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { GetInvestmentPermissionsDocument } from '#/domain/investments/investmentAccount.generated';
import { findPermissionBlockByName } from '../common/permissions/permissionBlocks';
import { InvestmentAccountProfileQuestionAnswersDocument } from '../profile/questions/profileAnswers.generated';
import { getProfileQuestionLatestVersion } from '../profile/questions/versionedTranslations';
import { UpdateInvestmentAccountProfileQuestionAnswersDocument } from '../profile/update/profileUpdate.generated';
import { type InvestmentPermissionBlock, setPermissionBlocks } from '../state/investmentsSlice';
import { EnableInvestmentProductsDocument } from './enablement.generated';

/**
 * Both crypto products rest on one permission. A product without an entry has no permission to
 * check, and enableProducts counts it as enabled.
 */
const PERMISSIONS: Partial<Record<InvestmentProductType, InvestmentPermission>> = {
  [InvestmentProductType.Crypto]: InvestmentPermission.BuyCryptoEtf,
  [InvestmentProductType.CryptoEtf]: InvestmentPermission.BuyCryptoEtf,
  [InvestmentProductType.Derivatives]: InvestmentPermission.BuyDerivativesEtf,
  [InvestmentProductType.DigitalAsset]: InvestmentPermission.BuyDigitalAsset,
};

/** Past the cache. It fails when the list cannot be read, because an empty one would mean that all is allowed. */
export const readPermissionBlocks = (): AppThunk<Promise<readonly InvestmentPermissionBlock[]>> => async (dispatch) => {
  const { data } = await apolloClient.query({
    query: GetInvestmentPermissionsDocument,
    variables: {},
    fetchPolicy: 'network-only',
  });
  if (!data) throw new Error('The permissions could not be read.');
  const blocks = data.customer.investmentPermissionBlocks;
  dispatch(setPermissionBlocks(blocks));
  return blocks;
};

type Options = { products: readonly InvestmentProductType[]; acknowledgedSections: string[] };

/**
 * Says whether every product is enabled by now, also when the answer was lost on its way. Sending it twice does no harm.
 */
export const enableProducts =
  ({ products, acknowledgedSections }: Options): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // The rejection is kept as a value so that the blocks are still read after a failed mutation.
    // Whether the failure matters is decided only once they are known.
    const failure = await apolloClient
      .mutate({
        mutation: EnableInvestmentProductsDocument,
        variables: { input: { products: [...products], acknowledgedSections } },
      })
      .then(
        () => undefined,
        (error: unknown) => error,
      );
    // Has to follow the mutation, or it would report the state from before. If this read fails,
    // its own error is thrown and the outcome stays unknown.
    const blocks = await dispatch(readPermissionBlocks());
    // Only a NoActivePermission block counts against a product. One that is blocked for some other
    // reason still passes as enabled.
    const areEnabled = products.every((product) => {
      const permission = PERMISSIONS[product];
      return (
        !permission ||
        !findPermissionBlockByName(blocks, permission, InvestmentPermissionBlockReason.NoActivePermission)
      );
    });
    // A failed mutation with every permission active returns true, and one with a permission
    // lacking throws. A mutation that succeeded but left a permission lacking returns false, so
    // callers must check the result as well as catch.
    if (failure && !areEnabled) throw failure;
    return areEnabled;
  };

/** The answer counts for the whole profile, and not for this enablement alone. */
export const saveLiquidityAnswer =
  (hasSufficientLiquidity: boolean): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const flags = getState().app.customerFeatureFlags;
    const { data } = await apolloClient.mutate({
      mutation: UpdateInvestmentAccountProfileQuestionAnswersDocument,
      variables: {
        input: {
          useV2Endpoint: isCustomerFeatureFlagEnabled(flags)('invest_single_fund_trading'),
          questions: [
            {
              question: Q.Liquidity,
              answer: hasSufficientLiquidity ? 'YES' : 'NO',
              version: getProfileQuestionLatestVersion(Q.Liquidity, flags),
            },
          ],
        },
      },
    });
    if (!data) throw new Error('The answer was not saved.');
    // Not awaited, so the flow moves on without waiting for the refresh. The answer is already
    // saved by then, which is why a failed refresh is ignored.
    apolloClient
      .query({ query: InvestmentAccountProfileQuestionAnswersDocument, fetchPolicy: 'network-only' })
      .catch(() => undefined);
  };
