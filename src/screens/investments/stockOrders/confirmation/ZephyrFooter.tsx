/*
 * Shows a panel with an icon, a line of text and a button that opens the Zephyr entry screen. It
 * appears only when the customer flag is on and the campaigns hook reports a campaign, and
 * otherwise renders nothing.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { MODULE_BODY_BORDER_RADIUS } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useActivelyEnrolledOrEligibleCampaigns } from '../../hub/home/zephyr/useActivelyEnrolledOrEligibleCampaigns';

/**
 * Declaration merging adds this flag's name to the shared CustomerFlagNames from here, beside the
 * code that reads it.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_zephyr: true;
  }
}

/** Purchases count towards the miles programme while one of its campaigns runs. */
export function ZephyrFooter() {
  const t = useTranslation();
  const isEnabled = useIsCustomerFeatureFlagEnabled('invest_zephyr');
  // Hooks can't be called conditionally, so this one runs on each render and is given the flag
  // instead of being skipped.
  const { hasActivelyEnrolledOrEligibleCampaigns } = useActivelyEnrolledOrEligibleCampaigns({ isEnabled });
  // An undefined answer counts as no campaign, so the panel stays hidden until the hook says yes.
  if (!isEnabled || !hasActivelyEnrolledOrEligibleCampaigns) return null;
  return (
    <View style={styles.panel}>
      <Icon name="Zephyr" size={40} />
      <View style={styles.text}>
        <Text type="Label1LightGrey700">{t('investments.order.zephyr.description')}</Text>
      </View>
      <View style={styles.button}>
        <Button
          type="tertiary"
          size="SM"
          label={t('investments.order.zephyr.cta')}
          onPress={() => NavigationService.navigateWithParams(Routes.ZephyrEntry)}
        />
      </View>
    </View>
  );
}

/**
 * The text takes the width left between icon and button, and may shrink, so a long description
 * wraps.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: MODULE_BODY_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  text: { flexShrink: 1, flexGrow: 1 },
  button: { alignSelf: 'flex-start' },
});
