/*
 * Joins what a quote and a company record say about a business into one flat object for display.
 * The two arguments may be missing independently of each other: a missing company leaves an empty
 * description and no headquarters, while a missing quote leaves the listing date, sector and theme
 * undefined. The locale decides how the headquarters are written, and the industry goes through
 * its own translation hook.
 */
import type { InvestmentEtfThemesStrategy, InvestmentIndustrySector } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import type { StockCompanyQuery } from '../product.generated';

type Company = NonNullable<StockCompanyQuery['stockCompany']>;
type Address = Company['companyAddress'];

type Quote = {
  listingDate?: string | null;
  industryGroup?: string | null;
  industrySector?: InvestmentIndustrySector | null;
  etfData?: { themestrategy?: InvestmentEtfThemesStrategy | null } | null;
};

/** Chinese addresses begin with the largest part. */
export function getHeadquarters(locale: SupportedLanguages, address: Address | undefined): string | undefined {
  const { country, state, city } = address ?? {};
  // An empty state gives way to the city here, which a ?? would not allow. Country US with state
  // California and city Cupertino reads "California, US"; with an empty state it reads "Cupertino,
  // US".
  const region = state || city;
  if (!country) return undefined;
  if (!region) return country;
  return locale === SupportedLanguages.ZhHant ? `${country}${region}` : `${region}, ${country}`;
}

export function useCompanyInfo(quote: Quote | null | undefined, company: Company | null | undefined) {
  const locale = useLocale();
  const translate = useIndustrySectorGroupTranslation();
  return {
    description: company?.companyDescription ?? '',
    headquarters: getHeadquarters(locale, company?.companyAddress),
    listingDate: quote?.listingDate ?? undefined,
    industry: translate('industryGroup', quote?.industryGroup),
    sectorCode: quote?.industrySector ?? undefined,
    themesStrategy: quote?.etfData?.themestrategy ?? undefined,
  };
}
