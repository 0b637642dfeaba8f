import { config } from '#/core/config/config';
import { createWalletStandIn } from '#/platform/phoneWallet/createWalletStandIn';
import { chooseModule } from '#/platform/standIns/chooseModule';

export const phoneWallet = chooseModule('phoneWallet', () =>
  createWalletStandIn(() => config.gqlUrls.apiHost.replace(/graphql$/, 'wallets/tokens')),
);
