import '../../common/marketTexts';
import './texts';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDimensions } from '#/designKit/theme/useDimensions';

const { Hk, Us } = InvestmentExchangeCountryCode;
const MIN_WIDTH = 70;

type Props = {
  selectedTab: InvestmentExchangeCountryCode;
  onPressTab: (market: InvestmentExchangeCountryCode) => void;
};

export function TapToggleByStockMarkets({ selectedTab, onPressTab }: Props) {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  return (
    <TapToggle
      testID="button_stocks_hkus"
      options={[
        { ...commonTabOptionConfig, key: Hk, label: t('investments.exchangeCountryCode.hk') },
        { ...commonTabOptionConfig, key: Us, label: t('investments.exchangeCountryCode.us') },
      ]}
      selectedKey={selectedTab}
      onPressTap={onPressTab}
      optionContentStyle={{ justifyContent: 'center', minWidth: getResponsiveValue(MIN_WIDTH) }}
    />
  );
}
