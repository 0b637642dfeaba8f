/*
 * Closes the onboarding with a list of product kinds, each marked as open or not.
 * `useProductEligibilities` supplies the kinds, the eligible ones among them and the state of
 * loading. `OnboardedProducts` makes an `ItemRow` of each kind, and the row picks its icon, text
 * style and mark by eligibility.
 */
import '../../profile/eligibility/texts';
import './texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import type { InvestmentProductType } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { assetTypeMap } from '../../profile/eligibility/productEligibility';
import { useProductEligibilities } from './useProductEligibilities';

const ICON_SIZE = 20;

export function ItemRow({ product, isEligible }: { product: InvestmentProductType; isEligible: boolean }) {
  // The text key is put together from the product at run time, so the compiler can't vouch for it.
  // The raw product name is the fallback, and the tags tell the log where it was needed.
  const dynamicT = useDynamicTranslation();
  const t = useTranslation();
  // A kind may have no entry in the map. Its row then goes without the leading icon, but keeps its
  // name and its mark.
  const look = assetTypeMap[product];

  // The leading icon has a gradient if the product is eligible and is grey if not. Only the mark
  // at the end has an `aria-label`, so that label is what tells a screen reader the state.
  return (
    <View style={styles.row}>
      {look && isEligible && (
        <GradientIcon iconName={look.iconName} width={ICON_SIZE} height={ICON_SIZE} gradient={look.gradient} />
      )}
      {look && !isEligible && <Icon name={look.iconName} size={ICON_SIZE} color={Colors.Supporting.grey500} />}
      <View style={styles.name}>
        <Text type={isEligible ? 'BodyMediumBlack' : 'BodyLightGrey700'}>
          {dynamicT(`investments.assetType.${product}`, {
            fallback: product,
            logNamespace: 'onboard done, product name',
            squad: Squad.INVESTMENTS,
            journey: Journey.INVESTMENT_VA_ONBOARD,
          })}
        </Text>
      </View>
      {isEligible ? (
        <View style={styles.badge}>
          <Icon
            name="tick"
            size={13}
            color={Colors.Primary.white}
            aria-label={t('investments.profile.eligibility.state.ELIGIBLE')}
          />
        </View>
      ) : (
        <Icon
          name="risk"
          size={ICON_SIZE}
          color={Colors.State.negative}
          aria-label={t('investments.profile.eligibility.state.INELIGIBLE')}
        />
      )}
    </View>
  );
}

/** How the onboarding ends: each kind of product, and whether it is open now. */
export function OnboardedProducts() {
  const t = useTranslation();
  // A kind that `eligibility` doesn't hold shows as ineligible. Error, wheel and rows have
  // separate conditions: rows that are already there stay during a reload, when no wheel appears,
  // and can stand below an error block.
  const { products, eligibility, isLoading, hasError, refetch } = useProductEligibilities();

  // The relative position puts the footer into the layout below the scroll view, so this page
  // needs no measured padding, unlike the introduction. The top bar gets no back button; the way
  // out on the page is the footer's button.
  return (
    <>
      <TopNavBar />
      <ScrollView contentContainerStyle={styles.page}>
        <Text type="H2BoldBlack" role="heading" textAlign="center">
          {t('investments.va.onboard.done.title')}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="S" mb="L">
          {t('investments.va.onboard.done.description')}
        </Text>
        {hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />}
        {isLoading && products.length === 0 && <LoadingWheel />}
        {products.map((product, index) => (
          <View key={product}>
            {index > 0 && <Divider />}
            <ItemRow product={product} isEligible={eligibility.has(product)} />
          </View>
        ))}
      </ScrollView>
      <CtaFooter
        footerStyle={{ position: 'relative' }}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}
      />
    </>
  );
}

/**
 * Half of the size as radius turns the 20 by 20 badge into a circle, with a tick of 13 centred in
 * it.
 */
const styles = StyleSheet.create({
  page: { padding: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.M },
  name: { flex: 1 },
  badge: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON_SIZE / 2,
    backgroundColor: Colors.State.positive,
  },
});
