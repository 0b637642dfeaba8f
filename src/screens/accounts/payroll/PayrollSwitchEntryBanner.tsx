/*
 * Draws a pressable strip about payroll whose words and target depend on the salary that
 * usePayroll reports. The promo check comes first and can remove the strip altogether; after that
 * an empty box stands in while either answer is loading. One value, isPaidHere, settles both the
 * sentence and the screen that a press opens, so the two cannot disagree.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useIsPayrollPromoEnabled } from '#/domain/content/posts/payrollPromo';
import { PayrollHubEvents, payrollHubTaggings } from './payrollHubTaggings';
import { usePayroll } from './usePayroll';

/**
 * Taller than the strip's 56, and pulled up by a negative margin, so the picture stands out above
 * the upper edge.
 */
const IMAGE_SIZE = 67;

/** Leads to the offer, or to the hub for a customer who is already paid here. */
export function PayrollSwitchEntryBanner({ isInCard }: { isInCard?: boolean }) {
  const t = useTranslation();
  const promo = useIsPayrollPromoEnabled();
  const { data, isLoading } = usePayroll();
  // Only a settled answer removes the strip; "not enabled" while still loading falls through to
  // the placeholder.
  if (!promo.isEnabled && !promo.isLoading) return null;
  // Keeps its place, so that what stands below it does not jump.
  if (promo.isLoading || isLoading) return <View style={[styles.banner, isInCard && styles.inCard]} />;
  // Whoever may be paid here already is not asked to begin. The hub reads it again.
  const isPaidHere = !data || data.totalSalary > 0;

  // Tracked before the screen changes. A salary of 0 opens the promo page; 25000, or no data at
  // all, opens the hub.
  function open() {
    Tagger.track(payrollHubTaggings[PayrollHubEvents.PAYROLL_HUB_BANNER_HKD_KIV_ACCOUNT]);
    NavigationService.navigateWithParams(isPaidHere ? Routes.PayrollHub : Routes.PayrollCvpPromoScreen);
  }

  return (
    <View style={isInCard && styles.inCard}>
      <PressableOpacity onPress={open} viewStyle={styles.banner}>
        <Image aria-hidden source={getImage('promotions')} resizeMode="contain" style={styles.image} />
        <View style={styles.texts}>
          <Text type="Label1MediumBlack">
            {t(isPaidHere ? 'accounts.payroll.banner.hub' : 'accounts.payroll.banner.switch')}
          </Text>
        </View>
        <Icon name="chevronForward" size={Spacings.M} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The placeholder and the loaded strip share `banner` and `inCard`, so a new height or margin
 * reaches both and they stay the same size.
 */
const styles = StyleSheet.create({
  inCard: { margin: Spacings.M },
  banner: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.M,
    borderRadius: 30,
    backgroundColor: Colors.Supporting.selection,
  },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, marginTop: -Spacings.M, marginBottom: 0 },
  texts: { flex: 1, marginHorizontal: Spacings.M },
});
