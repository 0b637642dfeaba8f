export const TOKEN_STATE_ACTIVE = 'TOKEN_STATE_ACTIVE';

type WalletUserAddress = { name: string; countryCode: string; phoneNumber: string | null };

/** Both ways of adding settle when the wallet's own pages close: with the new token, or null if the customer backed out. */
export interface PhoneWalletModule {
  isEmulator(): boolean;
  apple: {
    getAddedCards(): Promise<string[]>;
    /** True while a paired watch does not have the card yet. */
    canAddMoreCards(reference: string): Promise<boolean>;
    addCard(payload: string, last4: string): Promise<string | null>;
  };
  google: {
    getActiveWalletId(): Promise<string | null>;
    getTokenState(reference: string): Promise<string>;
    pushProvision(payload: string, address: WalletUserAddress, last4: string): Promise<string | null>;
    /** There is one listener: a new one takes the place of the last. */
    setChangeListener(listener: () => void): void;
  };
}

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    phoneWallet: PhoneWalletModule;
  }
}
