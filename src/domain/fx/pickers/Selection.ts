import type { CurrencyCode } from '#/core/graphql/schema.generated';

/** One side of an exchange. */
export type Selection = {
  currency: CurrencyCode;
  /** The account's. */
  id: string;
  /** Fixed by the screen that opened the exchange. */
  isStaticAccount?: boolean;
  defaultAmount?: number;
};
