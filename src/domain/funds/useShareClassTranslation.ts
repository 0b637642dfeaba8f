import '#/domain/investments/texts';
import '#/domain/investments/orders/texts';
import { type Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';

/** "HKD · Distributing", for a share class and its currency. */
export function useShareClassTranslation(journey: Journey) {
  const t = useTranslation();
  const translate = useDynamicTranslation();

  return (shareClass: string | null | undefined, currency: string | null | undefined): string => {
    const unknown = t('investments.unknown');
    if (!shareClass) return unknown;
    return t('mutualFunds.product.details.shareClass.format', {
      currency: currency ?? unknown,
      shareClass: translate(`mutualFunds.product.details.shareClass.${shareClass}`, {
        fallback: shareClass,
        logNamespace: 'useShareClassTranslation',
        squad: Squad.MF,
        journey,
      }),
    });
  };
}
