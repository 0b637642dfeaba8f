/*
 * Ties each limit that can be edited to its texts, its screen and the step of its amounts, and
 * lists which of them are transfers. The keys of the table make up the type of an editable
 * category, so the table decides what the other code may look up.
 */
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import type { RouteName } from '#/core/navigation/routes';

/** `name` is the part of their text keys that differs. */
export const LIMIT_CATEGORIES = {
  LOCAL_TRANSFER: { name: 'setLocalTransferLimit', route: 'SetLocalTransferLimit', step: 5000 },
  NON_REGISTERED_PAYEE: { name: 'setDailyTransferLimit', route: 'SetDailyTransferLimit', step: 1000 },
  OVERSEAS_TRANSFER: { name: 'setOverseasTransferLimit', route: 'SetOverseasTransferLimit', step: 5000 },
  ATM: { name: 'setATMCashWithdrawal', route: 'SetATMLimit', step: 500 },
  ATM_OVERSEAS: { name: 'setOverseasATMWithdrawal', route: 'SetOverseasATMLimit', step: 500 },
  POS_ECOM_DEBIT: { name: 'setMerchantAndOnlinePurchaseLimit', route: 'SetMerchantPurchaseLimit', step: 1000 },
  POS_ECOM_DEBIT_NON_RECURRING_CARD_NOT_PRESENT: { name: 'setCNPLimit', route: 'SetCNPLimit', step: 1000 },
} as const satisfies Partial<Record<TransactionLimitCategory, { name: string; route: RouteName; step: number }>>;

/**
 * Taken from the table, so a new row widens it. A category without a row fails to compile where
 * this type is asked for.
 */
export type EditableCategory = keyof typeof LIMIT_CATEGORIES;

/** Those that the customer's lock on transfer limits covers. */
export const TRANSFER_CATEGORIES: readonly EditableCategory[] = [
  TransactionLimitCategory.LocalTransfer,
  TransactionLimitCategory.NonRegisteredPayee,
  TransactionLimitCategory.OverseasTransfer,
];
