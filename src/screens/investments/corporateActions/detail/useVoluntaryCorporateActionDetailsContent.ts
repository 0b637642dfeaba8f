import { getLocalizedString } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { mapRicToTradingCurrency } from '#/domain/investments/instruments/markets';
import type { CorporateAction } from '../corporateActionStatuses';
import { getFooterKeyValues, getPillDescription, HEADER_MAP, SUBTITLE_MAP, TITLE_MAP } from './detailTexts';

export function useVoluntaryCorporateActionDetailsContent(
  action: CorporateAction,
  buyingPower: number | undefined,
  totalEstimatedAmount: number | undefined,
  setAside: number,
) {
  const t = useTranslation();
  const locale = useLocale();
  const { ric, type, entitledAmount, descriptionEn, descriptionZhHk } = action;
  const currency = mapRicToTradingCurrency(ric);

  return {
    header: t(HEADER_MAP[type]),
    title: t(TITLE_MAP[type]),
    subtitle: t(SUBTITLE_MAP[type]),
    pillDescription: getPillDescription(t, type, entitledAmount),
    footerKeyValues: getFooterKeyValues(t, locale, action, currency, buyingPower, totalEstimatedAmount, setAside),
    descriptionDrawerContent: getLocalizedString(locale, { english: descriptionEn, chinese: descriptionZhHk }),
  };
}
