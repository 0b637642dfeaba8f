/*
 * Shows the interest rates of each currency under a headline with the highest Hong Kong dollar
 * rate. One query feeds both the headline and the tier cards. Until it has data, skeletons stand
 * in their places, and an error replaces the whole screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import { floatToPercentage } from '#/components/numbers/percentages';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getHighestRate } from '../home/useHighestCasaInterestRate';
import { useInterestRateTiersQuery } from '../interest/interestRates.generated';
import { MissionBonusModule } from '../missions/MissionBonusModule';
import { CircleInterestIcon } from './CircleInterestIcon';
import { CurrencyTiers } from './CurrencyTiers';
import './texts';

/**
 * Least height of the headline row. It is shared by the skeleton and the text, so the description
 * below does not jump when a one-line rate arrives, and a taller text can still grow.
 */
const HEADLINE_HEIGHT = 36;
/**
 * Height of the single block that stands in for all the tier cards while the rates load.
 */
const TIERS_SKELETON_HEIGHT = 160;

export function CasaBaseRateDetailScreen() {
  const t = useTranslation();
  const paddingHorizontal = useCardMargin();
  // The selector takes the tiers out of the customer, so `currencies` is the list itself and is
  // undefined until it has loaded.
  const {
    data: currencies,
    hasError,
    refetch,
  } = useQueryState(useInterestRateTiersQuery(), ({ customer }) => customer.interestRateTiers);
  // Only Hong Kong dollars count towards the headline, so a higher rate in another currency does
  // not raise it. The 0 keeps the formatter supplied with a number while nothing has loaded, and
  // the skeleton is shown then in place of the text.
  const rate = floatToPercentage(getHighestRate(currencies, [CurrencyCode.HKD]) ?? 0);

  // This comes before the loading branches, since a failed query without data would otherwise look
  // as if it were still loading.
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;

  // Headline and cards both depend on `currencies`, so they change from skeleton to content in the
  // same render. The note and the mission module are mounted only after the rates are there. An
  // empty list counts as loaded and gives the note without cards.
  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={t('accounts.baseRate.title')} />
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { paddingHorizontal }]}>
        <View style={styles.introduction}>
          <CircleInterestIcon />
          <View style={styles.headline}>
            {currencies ? (
              <Text type="H2BoldBlack" role="heading">
                {t('accounts.baseRate.upTo', { rate })}
              </Text>
            ) : (
              <RectangleLoadingSkeleton width={180} height={Spacings.L} borderRadius="circular" />
            )}
          </View>
          <Text type="Label1LightGrey700" textAlign="center">
            {t('accounts.baseRate.description')}
          </Text>
        </View>
        {currencies ? (
          <>
            {currencies.map((rates) => (
              <CurrencyTiers key={rates.denomination} rates={rates} />
            ))}
            <Text type="Label2LightGrey700" mx="XS">
              {t('accounts.baseRate.note')}
            </Text>
            <MissionBonusModule />
          </>
        ) : (
          <RectangleLoadingSkeleton width="100%" height={TIERS_SKELETON_HEIGHT} borderRadius="xl" />
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The gap spaces the cards, so they need no margins of their own.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.SM, paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L },
  introduction: { alignItems: 'center', gap: Spacings.S, padding: Spacings.M },
  headline: { minHeight: HEADLINE_HEIGHT, justifyContent: 'center' },
});
