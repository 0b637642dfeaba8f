import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentProductEligibilityState, InvestmentProductType } from '../../frame/schema.generated.ts';
import { acceptsSomeAsset, isOldEnough } from '../../trading/virtualAssets/orderRules.ts';
import { blocksOf, isBarrier, type Permission } from '../permissions/permissions.ts';
import { suitabilityOf } from '../permissions/suitability.ts';

const PERMISSION_FOR: Partial<Record<InvestmentProductType, Permission>> = {
  STOCK_TRADING: 'MF_BUY',
  YEF: 'MF_BUY',
  DERIVATIVES: 'BUY_DERIVATIVES_ETF',
  CRYPTO: 'BUY_CRYPTO_ETF',
  CRYPTO_ETF: 'BUY_CRYPTO_ETF',
  DIGITAL_ASSET: 'BUY_DIGITAL_ASSET',
};

/**
 * Where the customer stands with a product: from their answers, their record and what they have enabled. What bars them
 * from all buying is no matter of the product, and no answer changes it.
 */
export function eligibilityOf(
  bank: Bank,
  customer: Customer,
  product: InvestmentProductType,
): InvestmentProductEligibilityState {
  const suitability = suitabilityOf(bank, customer.id);
  if (!suitability) return 'INELIGIBLE';
  if (product === 'SINGLE_FUNDS') return suitability.singleFunds;
  if (product === 'DIGITAL_ASSET' && !isOldEnough(bank, customer)) return 'INELIGIBLE';

  const reasons = blocksOf(bank, customer).filter(
    ({ permissionName, reasonCode }) => permissionName === PERMISSION_FOR[product] && !isBarrier(reasonCode),
  );
  if (!reasons.length) {
    // Whoever has yet to enable them is asked on the way what they accept.
    return product === 'DIGITAL_ASSET' && !acceptsSomeAsset(bank, customer.id) ? 'INELIGIBLE' : 'ELIGIBLE';
  }
  return reasons.every(({ reasonCode }) => reasonCode === 'NO_ACTIVE_PERMISSION') ? 'UPGRADE_NEEDED' : 'INELIGIBLE';
}
