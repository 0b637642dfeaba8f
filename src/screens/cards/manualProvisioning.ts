import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { askByItself } from '#/designKit/modal/askByItself';
import { WalletVerificationDocument } from '#/domain/cards/phoneWallet/wallet.generated';
import { isAppUseRestrictedSelector } from '#/domain/customer/selectors';

/** The card was added to a phone wallet, and that device waits for the customer's approval. */
export const manualProvisioning = (): AppThunk => (_, getState) => {
  function isDue() {
    // Whoever still owes the bank a mandatory task cannot let a device spend from the account either.
    if (isAppUseRestrictedSelector(getState())) return false;
    const isOpen = NavigationService.getCurrentRouteName() === Routes.ForceWalletVerification;
    if (isOpen) void apolloClient.refetchQueries({ include: [WalletVerificationDocument] });
    return !isOpen;
  }

  // A purchase that waits for approval goes first. Behind it may lie the page of another device.
  NavigationService.afterApproval(() => askByItself(isDue, opening(Routes.ForceWalletVerification)));
};
