/*
 * Asks the bank whether one fund is blocked for buying or selling, and turns the answer into an
 * error alert. The blockages of the chosen side become error codes, the first code is shown, and a
 * horizon mismatch also gets buttons that lead to the profile editor. A result of true means
 * blocked, so a caller that wants permission has to negate it.
 */
import '../errorTexts';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { MutualFundByIsinBlockageType, MutualFundOrderSide } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { openProfileEditor } from '../../../common/openProfileEditor';
import { MutualFundsTradingBlockageByIsinDocument } from '../fundProduct.generated';
import { MutualFundsErrorCodes } from '../MutualFundsErrors';

export type AlertHandles = {
  openErrorAlert: (options?: ErrorAlertOptions) => void;
  dismissErrorAlert: () => void;
};

/**
 * Gives one code per blockage in the same order, so the first blockage decides what the customer
 * reads. An empty list gives an empty list.
 */
export function getFundBlockagesErrorCodes(
  blockages: readonly MutualFundByIsinBlockageType[],
  side: MutualFundOrderSide,
): MutualFundsErrorCodes[] {
  return blockages.map((blockage) => {
    if (blockage === MutualFundByIsinBlockageType.InvestmentHorizonMismatched) {
      return MutualFundsErrorCodes.InvestmentHorizonMismatched;
    }
    // A type that has no case here still yields a code instead of being dropped, so it blocks the
    // trade too.
    if (blockage !== MutualFundByIsinBlockageType.FundSuspension) return MutualFundsErrorCodes.UnhandledGeneric;
    return side === MutualFundOrderSide.Sell
      ? MutualFundsErrorCodes.SpecificFundSuspendedSell
      : MutualFundsErrorCodes.SpecificFundSuspendedBuy;
  });
}

export function getAlertCtaPropsByErrorCodes(
  code: MutualFundsErrorCodes,
  t: TranslationFunction,
  dismissErrorAlert: () => void,
): Pick<ErrorAlertOptions, 'primaryButton' | 'secondaryButton'> {
  if (code !== MutualFundsErrorCodes.InvestmentHorizonMismatched) return {};
  return {
    primaryButton: {
      label: t('mutualFunds.errors.InvestmentHorizonMismatched.cta'),
      onPress() {
        // The alert closes first, so it does not stay open over the editor.
        dismissErrorAlert();
        openProfileEditor();
      },
    },
    secondaryButton: { label: t('common.notNow'), onPress: dismissErrorAlert },
  };
}

export function useCheckTradingBlockagesByIsin({ openErrorAlert, dismissErrorAlert }: AlertHandles) {
  const t = useTranslation();

  /** True when the fund is blocked for this side; the customer is told why. Rejects when the bank cannot be asked. */
  async function checkTradingBlockagesByIsin(isin: string, side: MutualFundOrderSide): Promise<boolean> {
    // Skips the cache, as a blockage may have changed since the fund was last read. A rejection is
    // not caught here and reaches the caller.
    const { data } = await apolloClient.query({
      query: MutualFundsTradingBlockageByIsinDocument,
      variables: { input: { isin } },
      fetchPolicy: 'network-only',
    });
    const record = data?.mutualFundsTradingBlockageByIsin;
    const blockages = side === MutualFundOrderSide.Buy ? record?.buyBlockages : record?.sellBlockages;
    // One alert at most: a buy with a suspension followed by a mismatch shows
    // SpecificFundSuspendedBuy and no buttons.
    const [code] = getFundBlockagesErrorCodes(blockages ?? [], side);
    if (!code) return false;
    openErrorAlert({ ...getAlertCtaPropsByErrorCodes(code, t, dismissErrorAlert), errorCodeToTranslate: code });
    return true;
  }

  return { checkTradingBlockagesByIsin };
}
