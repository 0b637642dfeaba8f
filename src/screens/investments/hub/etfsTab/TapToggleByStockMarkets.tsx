import '#/screens/investments/common/marketTexts';
import './texts';
import { BackgroundType, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useDimensions } from '#/designKit/theme/useDimensions';

const { Hk, Us } = InvestmentExchangeCountryCode;
const LOOK = {
  backgroundType: BackgroundType.Color,
  activeColor: Colors.Primary.black,
  inactiveColor: Colors.Primary.white,
} as const;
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
        { ...LOOK, key: Hk, label: t('investments.exchangeCountryCode.hk') },
        { ...LOOK, key: Us, label: t('investments.exchangeCountryCode.us') },
      ]}
      selectedKey={selectedTab}
      onPressTap={onPressTab}
      optionContentStyle={{ justifyContent: 'center', minWidth: getResponsiveValue(MIN_WIDTH) }}
    />
  );
}
