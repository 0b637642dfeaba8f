/*
 * Draws one alert as a row: an icon, the pair with its expiry, the kind of alert and, at the end,
 * the condition. The kind is worked out once with `getAlertType`, and both the icon and the
 * wording follow from it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getPairName } from '../rates/getPairName';
import { describeCondition } from './describeCondition';
import { getAlertType, PRICE_ALERT_ICONS } from './PriceAlertTypes';
import type { PriceAlertFragment } from './priceAlerts.generated';

const ICON_SIZE = 20;

/**
 * Takes the alert's fields as props, so callers spread the alert. No number of decimals is passed
 * on, so a target rate keeps the places it came with.
 */
export function PriceAlertTrigger(alert: PriceAlertFragment) {
  const t = useTranslation();
  // An alert of an unknown kind still gets a row, with the general icon and without the line that
  // names the kind.
  const kind = getAlertType(alert.priceAlertType, alert.referenceRate);
  return (
    <View style={styles.row}>
      <Icon name={kind ? PRICE_ALERT_ICONS[kind] : 'alert'} size={ICON_SIZE} color={Colors.Primary.brand} />
      <View style={styles.words}>
        <View style={styles.title}>
          <Text type="Label1MediumBlack">{getPairName(alert)}</Text>
          <Pill type={PillType.FREQUENCY} text={t(`accounts.fx.priceAlert.expiry.${alert.expirationType}`)} />
        </View>
        {kind && <Text type="Label2LightGrey700">{t(`accounts.fx.priceAlert.type.${kind}`)}</Text>}
      </View>
      <Text type="Label1BoldBlack" hasTabularFigures>
        {describeCondition(alert)}
      </Text>
    </View>
  );
}

/**
 * `row` grows and shrinks to fit beside a checkbox, and `words` takes what the icon and the
 * condition leave over. `title` wraps, so the pill moves below the pair when space is short.
 */
const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
  },
  words: { flex: 1, gap: Spacings.XXS },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacings.S },
});
