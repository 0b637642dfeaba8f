/*
 * Shows the description of a company or fund and a list of facts about it. The company query runs
 * here, and useCompanyInfo combines its answer with the quote that the caller passes in. Facts
 * without a value are left out, and the sector and the theme are links to a search for similar
 * products. The title stays in place while the body changes between error, skeleton and content.
 */
import '../texts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type {
  InvestmentEtfThemesStrategy,
  InvestmentExchangeCountryCode,
  InvestmentIndustrySector,
} from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { TextLink } from '#/designKit/textLink/TextLink';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import { getEtfThemesStrategiesTranslation } from '../../explore/exploreTranslations';
import { InvestmentSearchStockType } from '../../explore/searchStockType';
import { KeyValue } from '../blocks/KeyValue';
import { useStockCompanyQuery } from '../product.generated';
import type { GetInvestmentStockQuotesV2Query } from '../quotes/quotes.generated';
import { useCompanyInfo } from '../stats/useCompanyInfo';
import { CollapsibleText } from './CollapsibleText';

/**
 * A description of four lines or fewer gets no toggle.
 */
const CLIPPED_LINES = 4;

type Props = {
  ric: string;
  exchangeCountryCode: InvestmentExchangeCountryCode;
  quote: GetInvestmentStockQuotesV2Query['stockQuotesV2'] | undefined;
};

export function CompanyInfo({ ric, exchangeCountryCode, quote }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const translate = useIndustrySectorGroupTranslation();
  const supportedLanguage = useInvestmentLocale();
  // Held here and not in the body, so an unfolded text is still unfolded after the body has shown
  // a skeleton or an error.
  const [isExpanded, setIsExpanded] = useState(false);
  // The language is part of the variables, so a change of language asks for the texts again.
  const company = useQueryState(
    useStockCompanyQuery({ variables: { input: { ric, supportedLanguage } } }),
    (data) => data.stockCompany,
  );
  const info = useCompanyInfo(quote, company.data);
  const { sectorCode, themesStrategy } = info;
  // The search stays within the exchange of this product and looks for stocks only; openTheme does
  // the same for funds.
  const openSector = (sector: InvestmentIndustrySector) =>
    NavigationService.navigateWithParams(Routes.InvestmentsSearchResults, {
      exchangeCountryCode,
      stockType: InvestmentSearchStockType.Stock,
      industrySectors: [sector],
    });
  const openTheme = (theme: InvestmentEtfThemesStrategy) =>
    NavigationService.navigateWithParams(Routes.InvestmentsSearchResults, {
      exchangeCountryCode,
      stockType: InvestmentSearchStockType.Etf,
      themesStrategies: [theme],
    });
  // The filter at the end drops each row whose value is empty. A link row comes to its missing
  // code instead of a link, so it goes the same way: a fund with a theme but no sector shows only
  // the theme. The titles serve as keys below and have to differ from each other.
  const facts = [
    { keyTitle: t('investments.stockDetails.company.headquarters'), value: info.headquarters },
    { keyTitle: t('investments.stockDetails.company.industry'), value: info.industry },
    {
      keyTitle: t('investments.stockDetails.company.sector'),
      value: sectorCode && (
        <TextLink
          type="Label1MediumBrand"
          text={translate('industrySector', sectorCode)}
          onPress={() => openSector(sectorCode)}
        />
      ),
    },
    {
      keyTitle: t('investments.stockDetails.company.theme'),
      value: themesStrategy && (
        <TextLink
          type="Label1MediumBrand"
          text={getEtfThemesStrategiesTranslation(themesStrategy, t)}
          onPress={() => openTheme(themesStrategy)}
        />
      ),
    },
    {
      keyTitle: t('investments.stockDetails.company.listingDate'),
      value: info.listingDate && dates.getLocalisedFormat('dayMonthYear', info.listingDate),
    },
  ].filter(({ value }) => value);

  // An error goes before loading, and the facts are drawn only when neither holds. Its retry
  // button repeats just the company query, not the quote.
  function renderBody() {
    if (company.hasError) return <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={company.refetch} />;
    if (company.isLoading) return <RectangleLoadingSkeleton width="100%" height={120} borderRadius="m" />;
    return (
      <>
        {info.description ? (
          <CollapsibleText
            numberOfLinesToClip={CLIPPED_LINES}
            isExpanded={isExpanded}
            onPress={() => setIsExpanded(!isExpanded)}
          >
            {info.description}
          </CollapsibleText>
        ) : null}
        <View>
          {facts.map((fact) => (
            <KeyValue key={fact.keyTitle} multipleLines {...fact} />
          ))}
        </View>
      </>
    );
  }

  return <Module headerTitle={t('investments.stockDetails.company.title')}>{renderBody()}</Module>;
}
