import '../../investmentErrorTexts';
import { InvestmentPermission, InvestmentPermissionBlockReason as Reason } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { findPermissionBlockByName } from './permissionBlocks';

type BuyingBarrier = { title: string; description: string };

/** The words in which the bank's refusal of a purchase is told, too. */
const BARRIERS = {
  [Reason.ConsentWithdrawn]: {
    title: 'investments.errors.ERR_IAMS_142.title',
    description: 'investments.errors.ERR_IAMS_142.description',
  },
  [Reason.UsTaxpayer]: {
    title: 'investments.errors.ERR_IAMS_150.title',
    description: 'investments.errors.ERR_IAMS_150.description',
  },
} as const;

const isBarrier = (reason: string | undefined): reason is keyof typeof BARRIERS =>
  reason !== undefined && reason in BARRIERS;

/** What bars a customer from all buying, whatever they answer or enable. What they hold can be sold. */
export const describeBuyingBarrier = (reason: string | undefined, t: TranslationFunction): BuyingBarrier | undefined =>
  isBarrier(reason) ? { title: t(BARRIERS[reason].title), description: t(BARRIERS[reason].description) } : undefined;

export function useBuyingBarrier(): BuyingBarrier | undefined {
  const t = useTranslation();
  const blocks = useTypedSelector((state) => state.investments.permissionBlocks);
  const found = [Reason.ConsentWithdrawn, Reason.UsTaxpayer].find((reason) =>
    findPermissionBlockByName(blocks, InvestmentPermission.MfBuy, reason),
  );
  return describeBuyingBarrier(found, t);
}
