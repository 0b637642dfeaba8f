/*
 * Builds the Funds tab of the investments hub: an introduction, a currency toggle, the highlight
 * lists and a button to the full search. The selected currency lives in the hub context, not here.
 * It is mapped to a currency code, which goes to each highlight's query and to the search screen.
 * Each highlight keeps filters of its own, so changing one list leaves the other as it is.
 */
import '../texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { InvestmentsContenfulSectionIds as SectionIds } from '#/components/legalDocument/sectionIds';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { CurrencyCode, InvestmentCurrency, MutualFundSearchOrderBy as OrderBy } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useGetCurrencyCode } from '#/domain/accounts/data/currencyTexts';
import { TabContainer } from '../../../hub/frame/TabContainer';
import { InvestmentsHubContext } from '../../../hub/InvestmentsHubContext';
import { useAssetClassOptions } from '../filters';
import { FundsHighlightModule } from './FundsHighlightModule';
import { IntroBulletsView } from './IntroBulletsView';
import { useTopFunds } from './useTopFunds';

/**
 * The toggle and the hub context use InvestmentCurrency while the fund queries take CurrencyCode.
 * This table bridges the two enums.
 */
const CURRENCIES = { [InvestmentCurrency.Hkd]: CurrencyCode.HKD, [InvestmentCurrency.Usd]: CurrencyCode.USD } as const;

type ToggleProps = {
  selectedTab: InvestmentCurrency;
  onPressTab: (currency: InvestmentCurrency) => void;
  testID?: string;
  isTestIDStatic?: boolean;
};

/**
 * A controlled toggle: it keeps no selection itself, so a press changes nothing until the parent
 * passes a new selectedTab. The test id props are passed on untouched through the rest object. The
 * minimum width keeps both options equally wide as long as their labels fit in it.
 */
export function TapToggleByCurrency({ selectedTab, onPressTab, ...ids }: ToggleProps) {
  const getCurrencyCode = useGetCurrencyCode();
  const { getResponsiveValue } = useDimensions();
  return (
    <TapToggle
      {...ids}
      options={[
        { ...commonTabOptionConfig, key: InvestmentCurrency.Hkd, label: getCurrencyCode(CurrencyCode.HKD) },
        { ...commonTabOptionConfig, key: InvestmentCurrency.Usd, label: getCurrencyCode(CurrencyCode.USD) },
      ]}
      selectedKey={selectedTab}
      onPressTap={onPressTab}
      optionContentStyle={{ justifyContent: 'center', minWidth: getResponsiveValue(70) }}
    />
  );
}

/**
 * The body drops its padding and clips its content, because the picture is shifted 12 points past
 * the right edge and would otherwise stick out of the rounded card.
 */
export function FundsIntroCard({ titleTestID }: { titleTestID?: string }) {
  const t = useTranslation();
  return (
    <Module moduleContainerStyle={styles.inset} moduleBodyStyle={styles.clipped}>
      <IntroBulletsView
        imageSource="investMutualFundsIntro"
        sectionId={SectionIds.fundsHubModuleDescription}
        contentStyle={styles.intro}
        imageStyle={styles.introPicture}
        title={
          <GradientText type="H3MediumBlack" colors={Gradients.Main.S5PurpleBlue} testID={titleTestID}>
            {t('mutualFunds.hub.intro.title')}
          </GradientText>
        }
      />
    </Module>
  );
}

/**
 * Navigation is left to the caller, so the button can be used where the target or its parameters
 * differ.
 */
export function ViewAllFundsButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.viewAll}>
      <Text type="Label2BoldBlack">{t('mutualFunds.hub.viewAll')}</Text>
      <Icon name="chevronForward" size={16} />
    </PressableOpacity>
  );
}

/**
 * The key serves three ends: topReturns is the React key, the end of the title's text key
 * mutualFunds.hub.topReturns and the end of the test id funds_topReturns. Renaming one means
 * changing the texts and tests with it. The array order is the order on screen.
 */
const HIGHLIGHTS = [
  { key: 'topReturns', orderBy: OrderBy.ReturnDesc, sectionId: SectionIds.fundsHubTopReturns },
  { key: 'topDividends', orderBy: OrderBy.DividendDesc, sectionId: SectionIds.fundsHubTopDividends },
] as const;

type HighlightProps = { highlight: (typeof HIGHLIGHTS)[number]; currency: CurrencyCode };

/**
 * A component per highlight gives each its own hook calls, and with them its own filter state and
 * query. Calling the hook inside the map of the tab would tie the number of hooks to the length of
 * the array.
 */
function Highlight({ highlight: { key, orderBy, sectionId }, currency }: HighlightProps) {
  const t = useTranslation();
  // The hook returns the filter's value and handler only, so the options are added below. That
  // hook call sits inside the JSX but runs on every render, which keeps the order of hooks stable.
  const { assetClassFilter, returnPeriodFilter, list } = useTopFunds(currency, orderBy);
  return (
    <FundsHighlightModule
      title={t(`mutualFunds.hub.${key}`)}
      moreInfoSectionId={sectionId}
      assetClassFilter={{ ...assetClassFilter, options: useAssetClassOptions() }}
      returnPeriodFilter={returnPeriodFilter}
      fundGroupList={list}
      filterButtonOptionsTestID={`funds_${key}`}
    />
  );
}

/**
 * The highlights are keyed by their own key and not by currency. Switching from HKD to USD
 * therefore keeps them mounted, with their chosen asset class and return period, and only the
 * query variables change.
 */
export function FundsTab() {
  const { selectedTab, setSelectedTab } = use(InvestmentsHubContext).funds;
  // The search screen opens with the same currency as the lists above the button.
  const currency = CURRENCIES[selectedTab];
  return (
    <TabContainer tab="Funds">
      <FundsIntroCard />
      <TapToggleByCurrency selectedTab={selectedTab} onPressTab={setSelectedTab} testID="button_funds_currency" />
      {HIGHLIGHTS.map((highlight) => (
        <Highlight key={highlight.key} highlight={highlight} currency={currency} />
      ))}
      <View style={styles.inset}>
        <ViewAllFundsButton
          onPress={() => NavigationService.navigateWithParams(Routes.MutualFundSearchResults, { currency })}
        />
      </View>
    </TabContainer>
  );
}

/**
 * The picture's size is given in percent of the card, so it scales with the content that sets the
 * card's height.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: Spacings.M },
  clipped: { padding: 0, overflow: 'hidden' },
  intro: { marginTop: Spacings.L },
  introPicture: { width: '38%', height: '70%', right: -12 },
  viewAll: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
