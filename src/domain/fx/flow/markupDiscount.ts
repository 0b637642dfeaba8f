import { Decimal } from 'decimal.js';
import type { MarkupInfo } from '../calculator/priceInfo';

function reasonOf(info: MarkupInfo) {
  if (info.promotionalMarkupDiscount || info.promotionalOverriddenMarkup !== undefined) return 'promotional';
  if (info.kivPlusMarkupDiscount) return 'kivPlus';
  return info.volumeBasedMarkupDiscount ? 'volumeBased' : undefined;
}

export function describeMarkupDiscount(info: MarkupInfo) {
  const reason = reasonOf(info);
  if (!reason || !info.baseMarkup || info.markup === undefined) return undefined;
  const markupRate = Decimal.div(info.markup, info.baseMarkup).times(100);
  const markupDiscount = Decimal.sub(100, markupRate);
  const values = {
    markupRate: markupRate.toFixed(),
    markupDiscount: markupDiscount.toFixed(),
    markupDiscountFloor: markupDiscount.floor().toFixed(),
  };
  return { reason, values } as const;
}
