import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import {
  InvestmentExchangeCountryCode,
  InvestmentProductType,
  InvestmentRuleProductType as ProductType,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useBuyingBarrier } from '../../common/permissions/useBuyingBarrier';
import { UsTradeActivationTooltip } from '../../lists/trade/UsTradeActivationTooltip';
import { useIsEligibleToInvestmentProduct } from '../../lists/trade/useIsEligibleToInvestmentProduct';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { setInvestmentHubSelectedTab, setStartsPlans } from '../../state/investmentsSlice';
import { AssetBasketsInfoDrawer } from '../gates/AssetBasketsInfoDrawer';
import { useAssetBasketsIntro } from '../gates/useAssetBasketsIntro';
import { RULE_GRADIENT, RULE_ICONS } from './ruleIcons';
import { useAvailablePlanTypes } from './useAvailablePlanTypes';

type PlannedType = Exclude<ProductType, 'MODEL_PORTFOLIO'>;

/** The hub's tab on which the product is chosen. */
const HUB_TABS = {
  [ProductType.SecuritiesUs]: 'Stocks',
  [ProductType.DigitalAsset]: 'Crypto',
  [ProductType.FundExclusive]: 'Funds',
} as const;

type Props = {
  productTypesWithoutExistingActiveRules: readonly ProductType[];
  /** Closes what the choice stands in, before another screen opens. */
  onLeave?: () => void;
};

const isPlanned = (type: ProductType): type is PlannedType => type !== ProductType.ModelPortfolio;

export function CreationNewInvestmentRulesView({ productTypesWithoutExistingActiveRules, onLeave }: Props) {
  const styles = useStyles();
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const productTypes = useAvailablePlanTypes().filter(isPlanned);
  const stocksInfo = useIsVisible();
  const activation = useUsTradeActivation(InvestmentExchangeCountryCode.Us);
  // Before the account has been read, nobody knows whether there is anything to activate.
  const isAccountKnown = useTypedSelector((state) => state.investments.accountStatus !== null);
  const usTrading = {
    ...activation,
    isVisible: activation.isVisible && isAccountKnown,
    isAwaited: activation.isAwaited && isAccountKnown,
  };
  const { isIneligible: isIneligibleForStocks } = useIsEligibleToInvestmentProduct(InvestmentProductType.StockTrading);

  const barrier = useBuyingBarrier();

  const intro = useAssetBasketsIntro({
    onNavigateToBaskets() {
      onLeave?.();
      dispatch(setStartsPlans(true));
      NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketThemesList);
    },
  });

  function open(type: PlannedType) {
    if (type === ProductType.Basket) return void intro.onPressViewBaskets();
    onLeave?.();
    dispatch(setInvestmentHubSelectedTab(HUB_TABS[type]));
    dispatch(setStartsPlans(true));
    NavigationService.navigateWithParams(Routes.InvestmentsStack, {
      screen: Routes.InvestmentsHub,
      params: { isForPlan: true },
    });
  }

  const tradesStocks = (type: ProductType) => type === ProductType.SecuritiesUs || type === ProductType.Basket;
  const noteFor = (type: PlannedType) => {
    if (barrier) return barrier.title;
    if (isIneligibleForStocks && tradesStocks(type)) return t('investments.recurringRule.createNewPlan.notEligible');
    return productTypesWithoutExistingActiveRules.includes(type)
      ? undefined
      : t('investments.recurringRule.createNewPlan.another');
  };

  return (
    <View style={styles.column}>
      {productTypes.map((type) => {
        const isDisabled =
          barrier !== undefined || (tradesStocks(type) && (isIneligibleForStocks || usTrading.isVisible));
        const note = noteFor(type);
        return (
          <PressableOpacity
            key={type}
            disabled={isDisabled}
            onPress={() => open(type)}
            viewStyle={[styles.entry, isDisabled && styles.disabled]}
          >
            <GradientIcon iconName={RULE_ICONS[type]} gradient={RULE_GRADIENT} width={24} height={24} />
            <View style={styles.texts}>
              <Text type="Label1MediumBlack">{t(`investments.recurringRule.createNewPlan.${type}`)}</Text>
              {note && <Text type="Label2LightGrey700">{note}</Text>}
            </View>
            <Icon name="chevronForward" size={20} color={Colors.Supporting.grey700} />
          </PressableOpacity>
        );
      })}
      {productTypes.some(tradesStocks) && (
        <>
          <UsTradeActivationTooltip {...usTrading} />
          <View style={styles.links}>
            <TextLink
              type="Label1MediumBrand"
              text={t('investments.recurringRule.createNewPlan.aboutStocks')}
              onPress={stocksInfo.show}
            />
            {productTypes.includes(ProductType.Basket) && (
              <TextLink
                type="Label1MediumBrand"
                text={t('investments.recurringRule.createNewPlan.aboutBaskets')}
                onPress={intro.showInfoDrawer}
              />
            )}
          </View>
        </>
      )}

      <AssetBasketsInfoDrawer
        isVisible={intro.isInfoDrawerVisible}
        onDismiss={intro.hideInfoDrawer}
        showCtaButton={intro.showCtaButton}
        onPressCtaButton={intro.onPressInfoDrawerCta}
      />
      <ScrollViewDrawer
        title={t('investments.recurringRule.usStocks.title')}
        isVisible={stocksInfo.isVisible}
        onDismiss={stocksInfo.hide}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: stocksInfo.hide }}
      >
        <Text type="BodyLightBlack" mx="L">
          {t('investments.recurringRule.usStocks.description')}
        </Text>
      </ScrollViewDrawer>
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  column: { gap: Spacings.SM },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getResponsiveValue(Spacings.M),
    minHeight: getResponsiveValue(64),
    paddingHorizontal: getResponsiveValue(Spacings.M),
    borderWidth: StyleSheet.hairlineWidth * 2,
    borderColor: Colors.Supporting.grey300,
    borderRadius: Theme.borderRadius.l,
  },
  disabled: { opacity: 0.5 },
  texts: { flex: 1 },
  links: { alignItems: 'flex-start', gap: Spacings.M, marginTop: Spacings.S },
}));
