import '../../common/marketTexts';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentEtfThemesStrategy, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { AssetRow } from './AssetRow';
import { useCryptoTabEtfsQuery } from './cryptoEtfs.generated';

const { Hk, Us } = InvestmentExchangeCountryCode;
const THEMES = [InvestmentEtfThemesStrategy.Cr, InvestmentEtfThemesStrategy.Bc];
/** More than there are of either market. */
const SHOWN = 50;

export function CryptoEFTList() {
  const t = useTranslation();
  const locale = useLocale();
  const { width } = useDimensions();
  const [market, setMarket] = useState<InvestmentExchangeCountryCode>(Hk);
  const { data, hasError, refetch } = useQueryState(
    useCryptoTabEtfsQuery({
      variables: {
        input: { exchangeCountryCode: market, themesStrategies: THEMES, size: SHOWN },
      },
    }),
    ({ investmentEtfExplore }) => investmentEtfExplore.etfs,
  );

  return (
    <View>
      <Text type="H4MediumBlack" role="heading" mx="L" mb="S">
        {t('investments.explore.va.etfs.title')}
      </Text>
      <TapToggle
        options={[
          { ...commonTabOptionConfig, key: Hk, label: t('investments.exchangeCountryCode.hk') },
          { ...commonTabOptionConfig, key: Us, label: t('investments.exchangeCountryCode.us') },
        ]}
        selectedKey={market}
        onPressTap={setMarket}
        optionContentStyle={{ minWidth: width / 2 - 3 * Spacings.L }}
      />
      <View style={styles.list}>
        {!data && !hasError && <LoadingActivityItemSkeleton />}
        {!data && hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />}
        {data?.map((etf) => (
          <AssetRow
            key={etf.ric}
            ticker={etf.ticker}
            name={getLocalized(locale, { english: etf.stockNameEn, chinese: etf.stockNameZhHk })}
            price={etf.price}
            decimalPlaces={getInvestmentPriceSupportedDecimalPlaces(market, etf.price)}
            currency={etf.currency}
            percentageChange={etf.percentageChange}
            onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric: etf.ric })}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginTop: Spacings.S } });
