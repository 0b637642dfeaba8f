/*
 * Keeps one list of enabled products for each customer in the bank's state; a customer without an
 * entry has enabled nothing.
 */
import type { Bank } from '../../frame/bank.ts';

/** Products that a customer has to learn about and enable before buying them. */
export type EnablableProduct = 'CRYPTO_ETF' | 'DERIVATIVES' | 'DIGITAL_ASSET' | 'SINGLE_FUNDS';

declare module '../../frame/domain.ts' {
  interface BankState {
    enabledInvestmentProducts: Record<string, EnablableProduct[]>;
  }
}

export const hasEnabled = (bank: Bank, customerId: string, product: EnablableProduct) =>
  (bank.state.enabledInvestmentProducts[customerId] ?? []).includes(product);

export function enable(bank: Bank, customerId: string, products: readonly EnablableProduct[]) {
  const enabled = bank.state.enabledInvestmentProducts[customerId] ?? [];
  // The set drops repeats: enabling `DERIVATIVES` twice leaves one entry. Products enabled earlier
  // stay.
  bank.state.enabledInvestmentProducts[customerId] = [...new Set([...enabled, ...products])];
}

export function disableAll(bank: Bank, customerId: string) {
  delete bank.state.enabledInvestmentProducts[customerId];
}
