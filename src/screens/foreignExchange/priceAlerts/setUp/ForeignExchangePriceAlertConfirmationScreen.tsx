/*
 * Confirms that a price alert was set and repeats its terms. Everything shown comes from the route
 * parameters, so nothing is read from the bank here. From here the customer can close the flow or
 * go to the notification settings.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCloseResult } from '../../exchange/useCloseResult';
import { PriceAlertFacts } from '../PriceAlertFacts';

/**
 * The description depends on the expiry, so each expiration type needs a `.hint` text besides the
 * plain one that `PriceAlertFacts` uses.
 */
export function ForeignExchangePriceAlertConfirmationScreen({
  route,
}: ScreenProps<'ForeignExchangePriceAlertConfirmation'>) {
  // What is left after the two named values are the alert's terms, which go to `PriceAlertFacts`
  // whole. A new parameter that is not a term should be taken out here as well.
  const { onCompleteFlow, decimalPlaces, ...alert } = route.params;
  const t = useTranslation();
  const close = useCloseResult(onCompleteFlow);

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.fx.priceAlert.placed.title'),
        description: t(`accounts.fx.priceAlert.expiry.${alert.expirationType}.hint`),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: close }}
    >
      <PriceAlertFacts alert={alert} decimalPlaces={decimalPlaces} />
      <View style={styles.notification}>
        <GradientCircleIcon
          iconName="alert"
          iconColor={Colors.Primary.white}
          backgroundGradient="S4BlueGreen"
          iconSize={14}
          circleSize={24}
        />
        <View style={styles.words}>
          <Text type="Label1LightGrey700">{t('accounts.fx.priceAlert.notifications')}</Text>
        </View>
      </View>
      <Button
        type="tertiary"
        size="SM"
        label={t('accounts.fx.priceAlert.notifications.button')}
        onPress={() => NavigationService.navigateWithParams(Routes.NotificationSettings)}
      />
    </ConfirmationTemplate>
  );
}

/**
 * `flex: 1` makes a long notice wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  notification: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.M },
  words: { flex: 1 },
});
