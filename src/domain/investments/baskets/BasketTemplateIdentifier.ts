/*
 * Identifies a basket template by its source together with its name.
 */
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';

export type BasketTemplateIdentifier = { source: InvestmentBasketTemplateSource; name: string };
