import '../../investmentErrorTexts';
import { InvestmentPermission, InvestmentPermissionBlockReason as Reason } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { findPermissionBlockByName } from './permissionBlocks';

export type BuyingBarrier = { title: string; description: string };

/** The bank refuses a purchase with these codes, in the same words. */
const BARRIERS = { [Reason.ConsentWithdrawn]: 'ERR_IAMS_142', [Reason.UsTaxpayer]: 'ERR_IAMS_150' } as const;

const isBarrier = (reason: string | undefined): reason is keyof typeof BARRIERS =>
  reason !== undefined && reason in BARRIERS;

/** What bars a customer from all buying, whatever they answer or enable. What they hold can be sold. */
export const describeBuyingBarrier = (reason: string | undefined, t: TranslationFunction): BuyingBarrier | undefined =>
  isBarrier(reason)
    ? {
        title: t(`investments.errors.${BARRIERS[reason]}.title`),
        description: t(`investments.errors.${BARRIERS[reason]}.description`),
      }
    : undefined;

export function useBuyingBarrier(): BuyingBarrier | undefined {
  const t = useTranslation();
  const blocks = useTypedSelector((state) => state.investments.permissionBlocks);
  const found = [Reason.ConsentWithdrawn, Reason.UsTaxpayer].find((reason) =>
    findPermissionBlockByName(blocks, InvestmentPermission.MfBuy, reason),
  );
  return describeBuyingBarrier(found, t);
}
