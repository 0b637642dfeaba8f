/*
 * Shows where a customer earns cashback: one card for merchants with limited cashback, one for
 * unlimited, and below them what was earned this month. Both cards are the same component, which
 * picks its picture and wording by tier and opens the merchant list for that tier. The amount and
 * the month name are read once in the page body and handed down as props, so the earned block
 * fetches nothing itself. The page body is exported apart from the full screen, which adds only
 * the outer container.
 */
import '../programme/spending/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useEarnedThisMonth } from '#/domain/rewards/programme/useEarnedThisMonth';
import { navigateToTieredFoundingMerchantScreen } from '../programme/merchants/navigateToTieredFoundingMerchantScreen';
import { TierType } from '../programme/merchants/TierType';

/**
 * Also decides where the cards begin, together with the negative top margin of `main`: 240 - 80 =
 * 160 points below the top of the scrolled content. Change one and the overlap changes.
 */
const PATTERN_HEIGHT = 240;
const CARD_RADIUS = 16;
const VIEW_EARNINGS_WIDTH = 155;

/**
 * `as const` keeps the text keys and image names as literals, which lets the compiler check them
 * where they are used. A tier added to TierType needs an entry here, since the card destructures
 * the result without a fallback.
 */
const TIERS = {
  [TierType.Limited]: { image: 'programmeMerchants', text: 'cards.cvp.spendingBenefit.limitedCashback' },
  [TierType.Unlimited]: {
    image: 'programmeSupermarkets',
    text: 'cards.cvp.spendingBenefit.unlimitedAtSupermarket',
  },
} as const;

/**
 * Both cards show the same "view all" label, so the button's aria-label adds the tier's text; a
 * screen reader could not tell the two buttons apart otherwise.
 */
function MerchantListSection({ tier }: { tier: TierType }) {
  const t = useTranslation();
  const { image, text } = TIERS[tier];
  return (
    <Card borderRadius={CARD_RADIUS} disableShadow borderColor={Colors.Supporting.grey200}>
      <View style={styles.tier}>
        <Illustration imageType={image} imageSize="MODULE" />
        <Text type="BodyBoldBlack" textAlign="center" my="S">
          {t(text)}
        </Text>
        <Button
          size="SM"
          label={t('cards.cvp.spendingBenefit.viewAll')}
          aria-label={`${t('cards.cvp.spendingBenefit.viewAll')}: ${t(text)}`}
          onPress={() => navigateToTieredFoundingMerchantScreen(tier)}
        />
      </View>
    </Card>
  );
}

export const LimitedMerchantListSection = () => <MerchantListSection tier={TierType.Limited} />;
export const UnlimitedMerchantListSection = () => <MerchantListSection tier={TierType.Unlimited} />;

/**
 * Takes a finished month name, not a date, and puts it into the translated sentence as `date`. The
 * currency is fixed to HKD, so the caller must pass an amount in that currency.
 */
export function EarnedSection({ earnedCashback, earnedIn }: { earnedCashback: number; earnedIn: string }) {
  const t = useTranslation();
  return (
    <View style={styles.earned}>
      <Amount amount={earnedCashback} currencyLabel="HKD" />
      <Text type="BodyLightBlack" mb="S">
        {t('cards.cvp.spendingBenefit.earnedIn', { date: earnedIn })}
      </Text>
      <View style={styles.viewEarnings}>
        <Button
          type="secondary"
          size="SM"
          label={t('cards.cvp.spendingBenefit.btn.viewEarningActivity')}
          onPress={() => NavigationService.navigateWithParams(Routes.CashbackEarning)}
        />
      </View>
    </View>
  );
}

/**
 * Supplies the flex container that the body needs: the body returns a fragment, so its nav bar and
 * scroll view lay themselves out directly in this view.
 */
export function CashbackSpendingBenefitScreen() {
  return (
    <View style={styles.screen}>
      <UnlimitedCashbackSpendingBenefit />
    </View>
  );
}

export function UnlimitedCashbackSpendingBenefit() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // The month follows the calendar day in Hong Kong, not the device's time zone, so a customer
  // abroad near midnight on the last day still sees Hong Kong's month.
  const month = dates.getLocalisedFormat('fullMonth', useHongKongToday());
  // Undefined means there is no figure to show, and the earned block is left out. Zero is a real
  // amount and still renders it, which is why the check below compares with undefined instead of
  // testing for truth.
  const { amount: earned } = useEarnedThisMonth('Cashback');

  return (
    <>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={t('cards.cvp.spendingBenefit.title')}
        headerBackgroundColor={Colors.Supporting.selection}
      />
      <ScrollView style={styles.screen} contentContainerStyle={{ paddingBottom: Theme.bottomSpace + Spacings.L }}>
        <SafeLinearGradient colors={[Colors.Supporting.selection, Colors.Supporting.background]} style={styles.pattern}>
          <Text type="BodyLightBlack" textAlign="center">
            {t('cards.cvp.spendingBenefit.description')}
          </Text>
        </SafeLinearGradient>
        <View style={styles.main}>
          <LimitedMerchantListSection />
          <UnlimitedMerchantListSection />
          {earned !== undefined && <EarnedSection earnedCashback={earned} earnedIn={month} />}
        </View>
      </ScrollView>
    </>
  );
}

/**
 * The pattern's gradient starts in the nav bar's colour and ends in the screen's background, so
 * neither edge shows. `main` comes after it and is pulled up 80 points, which lays the first card
 * over the gradient's lower third.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  pattern: { width: '100%', height: PATTERN_HEIGHT, paddingTop: Spacings.XL, paddingHorizontal: Spacings.XL },
  main: { gap: Spacings.M, marginTop: -80, paddingHorizontal: Spacings.L },
  tier: { alignItems: 'center', padding: Spacings.L },
  earned: { alignItems: 'center', marginTop: Spacings.S },
  viewEarnings: { width: VIEW_EARNINGS_WIDTH },
});
