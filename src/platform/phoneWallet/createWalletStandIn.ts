import { createFastStore } from '#/platform/storage/fastStore';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { inSystemLanguage } from '#/platform/systemDialog/systemLanguage';
import { type PhoneWalletModule, TOKEN_STATE_ACTIVE } from './PhoneWalletModule';

type Wallet = 'apple' | 'google';

const askToAdd = (last4: string) =>
  showSystemAlert({
    title: inSystemLanguage(
      `Add the card ending ${last4} to this phone’s wallet?`,
      `將尾號 ${last4} 的卡加入此手機的錢包？`,
    ),
    confirmLabel: inSystemLanguage('Add', '加入'),
    cancelLabel: inSystemLanguage('Cancel', '取消'),
  });

/** Asks as a wallet would, gets its token from the local bank, and keeps it on the phone. */
export function createWalletStandIn(getNetworkUrl: () => string): PhoneWalletModule {
  const store = createFastStore('phoneWallet');
  const referencesOf = (wallet: Wallet) => store.get(wallet)?.split(' ') ?? [];
  let onChange: (() => void) | undefined;

  async function add(wallet: Wallet, payload: string, last4: string) {
    if (!(await askToAdd(last4))) return null;
    const response = await fetch(getNetworkUrl(), {
      method: 'POST',
      body: `wallet=${wallet}&last4=${last4}&payload=${encodeURIComponent(payload)}`,
    });
    if (!response.ok) throw new Error(`The card network refused the card (${response.status}).`);
    const reference = await response.text();
    store.set(wallet, [...referencesOf(wallet), reference].join(' '));
    onChange?.();
    return reference;
  }

  return {
    // Unlike the real wallet, it works there too.
    isEmulator: () => false,
    apple: {
      getAddedCards: async () => referencesOf('apple'),
      canAddMoreCards: async (reference) => !referencesOf('apple').includes(reference),
      addCard: (payload, last4) => add('apple', payload, last4),
    },
    google: {
      getActiveWalletId: async () => 'local',
      async getTokenState(reference) {
        if (!referencesOf('google').includes(reference)) throw new Error('This wallet has no such token.');
        return TOKEN_STATE_ACTIVE;
      },
      pushProvision: (payload, _address, last4) => add('google', payload, last4),
      setChangeListener(listener) {
        onChange = listener;
      },
    },
  };
}
