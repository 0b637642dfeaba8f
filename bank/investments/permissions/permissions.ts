import type { Customer } from '../../customer/customer.ts';
import { isUsTaxpayer } from '../../customer/usTaxpayer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { findInstrument } from '../instruments/catalogue.ts';
import { activeInvestmentAccountOf, type InvestmentAccount } from '../signUp/investmentAccounts.ts';
import { hasEnabled } from './enabledProducts.ts';
import { type Suitability, suitabilityOf } from './suitability.ts';

export type Permission = 'MF_BUY' | 'MF_SELL' | 'BUY_CRYPTO_ETF' | 'BUY_DERIVATIVES_ETF' | 'BUY_DIGITAL_ASSET';

type BlockReason =
  | 'NO_ACTIVE_PERMISSION'
  | 'UNVERIFIED_EMAIL'
  | 'CUSTOMER_EDUCATION_LEVEL_PRIMARY_OR_BELOW'
  | 'CUSTOMER_HAS_NON_HK_RESIDENTIAL_ADDRESS'
  | 'INVESTMENT_OBJECTIVE_PRESERVE_CAPITAL_WITH_NO_LOSS'
  | 'CONSENT_WITHDRAWN'
  | 'US_TAXPAYER';

interface PermissionBlock {
  permissionName: Permission;
  reasonCode: BlockReason;
}

const PERMISSIONS: readonly Permission[] = [
  'MF_BUY',
  'MF_SELL',
  'BUY_CRYPTO_ETF',
  'BUY_DERIVATIVES_ETF',
  'BUY_DIGITAL_ASSET',
];

/** These need more of the customer than stocks do, and an enablement of their own. */
const COMPLEX_PRODUCTS = {
  BUY_CRYPTO_ETF: 'CRYPTO_ETF',
  BUY_DERIVATIVES_ETF: 'DERIVATIVES',
  BUY_DIGITAL_ASSET: 'DIGITAL_ASSET',
} as const;

const BARRIERS = {
  CONSENT_WITHDRAWN: (_: Customer, account: InvestmentAccount) => account.hkidrConsentRevoked,
  US_TAXPAYER: isUsTaxpayer,
} satisfies Partial<Record<BlockReason, unknown>>;

type Barrier = keyof typeof BARRIERS;

/** Why a customer with an account may buy nothing more, whatever they answer or enable. */
export const barriersToBuying = (customer: Customer, account: InvestmentAccount): Barrier[] =>
  (Object.keys(BARRIERS) as Barrier[]).filter((barrier) => BARRIERS[barrier](customer, account));

export const isBarrier = (reason: BlockReason): reason is Barrier => reason in BARRIERS;

function* reasonsAgainst(
  bank: Bank,
  customer: Customer,
  permission: Permission,
  { hasBasicEducationOnly, refusesAnyLoss, hasSufficientLiquidity }: Suitability,
): Generator<BlockReason> {
  if (permission === 'MF_SELL') return;
  if (refusesAnyLoss) yield 'INVESTMENT_OBJECTIVE_PRESERVE_CAPITAL_WITH_NO_LOSS';
  if (permission === 'MF_BUY') return;

  if (!customer.emailVerified) yield 'UNVERIFIED_EMAIL';
  if (customer.residentialAddress?.countryCodeISO2 !== 'HK') yield 'CUSTOMER_HAS_NON_HK_RESIDENTIAL_ADDRESS';
  if (hasBasicEducationOnly) yield 'CUSTOMER_EDUCATION_LEVEL_PRIMARY_OR_BELOW';
  // Crypto and derivatives ETFs can lose everything, so they stay enabled only for those who can spare the money.
  const isActive = permission === 'BUY_DIGITAL_ASSET' || hasSufficientLiquidity;
  if (!isActive || !hasEnabled(bank, customer.id, COMPLEX_PRODUCTS[permission])) yield 'NO_ACTIVE_PERMISSION';
}

/** What the customer may not do at present, and why. One permission can be blocked for several reasons. */
export function blocksOf(bank: Bank, customer: Customer): PermissionBlock[] {
  const account = activeInvestmentAccountOf(bank, customer.id);
  const suitability = suitabilityOf(bank, customer.id);
  return PERMISSIONS.flatMap((permissionName) => {
    const reasons: BlockReason[] =
      account && suitability
        ? [
            ...(permissionName === 'MF_SELL' ? [] : barriersToBuying(customer, account)),
            ...reasonsAgainst(bank, customer, permissionName, suitability),
          ]
        : ['NO_ACTIVE_PERMISSION'];
    return reasons.map((reasonCode) => ({ permissionName, reasonCode }));
  });
}

const REFUSALS: Record<BlockReason, string> = {
  NO_ACTIVE_PERMISSION: 'ERR_IAMS_143',
  UNVERIFIED_EMAIL: 'ERR_IAMS_144',
  CUSTOMER_HAS_NON_HK_RESIDENTIAL_ADDRESS: 'ERR_IAMS_145',
  CUSTOMER_EDUCATION_LEVEL_PRIMARY_OR_BELOW: 'ERR_IAMS_146',
  INVESTMENT_OBJECTIVE_PRESERVE_CAPITAL_WITH_NO_LOSS: 'ERR_IAMS_147',
  CONSENT_WITHDRAWN: 'ERR_IAMS_142',
  US_TAXPAYER: 'ERR_IAMS_150',
};

const refusalOf = (block: PermissionBlock) =>
  new BankError(REFUSALS[block.reasonCode], 'The customer may not trade this.', { ...block });

/** Refuses whoever may buy nothing more. */
export function checkMayBuy(customer: Customer, account: InvestmentAccount): void {
  const [barrier] = barriersToBuying(customer, account);
  if (barrier) throw refusalOf({ permissionName: 'MF_BUY', reasonCode: barrier });
}

export type Trade = { side: 'BUY' | 'SELL' } & ({ ric: string } | { isin: string });

const isVirtualAsset = (ric: string) => ric.endsWith('.DA');
const isUsStock = (ric: string) => !isVirtualAsset(ric) && !ric.toUpperCase().endsWith('.HK');

/** Stocks, plain ETFs and funds share the one permission to invest at all; some products need others besides. */
function permissionsFor(trade: Trade): Permission[] {
  if (trade.side === 'SELL') return ['MF_SELL'];
  if ('isin' in trade) return ['MF_BUY'];
  if (isVirtualAsset(trade.ric)) return ['MF_BUY', 'BUY_DIGITAL_ASSET'];
  switch (findInstrument(trade.ric)?.etfTypeByKiv) {
    case 'VA_SPOT_ETF':
      return ['MF_BUY', 'BUY_CRYPTO_ETF'];
    case 'DERIVATIVES_ETF':
      return ['MF_BUY', 'BUY_DERIVATIVES_ETF'];
    case 'VA_DERIVATIVES_ETF':
      return ['MF_BUY', 'BUY_CRYPTO_ETF', 'BUY_DERIVATIVES_ETF'];
    default:
      return ['MF_BUY'];
  }
}

/** What stands between the customer and this trade. */
export function blocksAgainst(bank: Bank, customer: Customer, trade: Trade): PermissionBlock[] {
  const needed = permissionsFor(trade);
  return blocksOf(bank, customer).filter(({ permissionName }) => needed.includes(permissionName));
}

/**
 * Refuses an order, plan or application that the customer may not place. Whoever has withdrawn their consent, no longer
 * suits a product or has to sign their tax form again may still sell what they hold.
 */
export function checkMayTrade(bank: Bank, customer: Customer, trade: Trade) {
  const account = activeInvestmentAccountOf(bank, customer.id);
  if (!account) throw new BankError('ERR_IAMS_140', 'There is no active investment account.');
  if (trade.side === 'BUY' && 'ric' in trade && isUsStock(trade.ric) && !account.usTrading)
    throw new BankError('ERR_IAMS_141', 'US trading has not been activated.');

  const [block] = blocksAgainst(bank, customer, trade);
  if (block) throw refusalOf(block);
}
