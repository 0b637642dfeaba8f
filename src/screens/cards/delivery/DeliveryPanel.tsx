import '#/domain/cards/notices/texts';
import { StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CardDeliveryStatus } from '#/domain/cards/delivery/deliveryEstimate';
import '../texts';

const STAGES = Object.values(CardDeliveryStatus);

type Props = {
  cardDeliveryStatus: CardDeliveryStatus;
  estimatedDeliveryTime?: { from: string; to: string };
  onActivateButtonPress: () => void;
};

export function DeliveryPanel({
  cardDeliveryStatus: status,
  estimatedDeliveryTime: time,
  onActivateButtonPress,
}: Props) {
  const t = useTranslation();
  const locale = useLocale();

  return (
    <>
      <View style={styles.picture}>
        <Illustration imageType="cardDelivery" />
      </View>
      <Text type="H3MediumBlack" role="heading" textAlign="center" mt="M">
        {t(`cards.details.delivery.${status}`)}
      </Text>
      {(time || status === CardDeliveryStatus.IN_PROGRESS) && (
        <Text type="Label1LightGrey700" textAlign="center" mt="XS">
          {time
            ? t('cards.details.delivery.estimate', { dates: formatDateRange(time.from, time.to, locale) })
            : t('cards.details.delivery.noEstimate')}
        </Text>
      )}
      <View aria-hidden style={styles.stages}>
        {STAGES.map((stage, index) => (
          <View key={stage} style={styles.share}>
            <View style={[styles.bar, index <= STAGES.indexOf(status) && styles.reached]} />
            <Text type={stage === status ? 'Label2BoldBlack' : 'Label2LightGrey700'} textAlign="center" mt="S">
              {t(`cards.details.delivery.step.${stage}`)}
            </Text>
          </View>
        ))}
      </View>
      {status !== CardDeliveryStatus.IN_PROGRESS && (
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button size="SM" label={t('cards.activate')} onPress={onActivateButtonPress} />
          </View>
          {status === CardDeliveryStatus.DELIVERED && (
            <View style={styles.button}>
              <Button
                size="SM"
                type="secondary"
                label={t('cards.details.delivery.missing')}
                onPress={() => NavigationService.navigateWithParams(Routes.CardReplacement)}
              />
            </View>
          )}
        </View>
      )}
      <View style={styles.note}>
        <Icon name="moreInfo" size={18} color={Colors.Supporting.grey700} />
        <View style={styles.share}>
          <Text type="Label2LightGrey700" ml="XS">
            {t('cards.details.delivery.note')}
          </Text>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  stages: { flexDirection: 'row', gap: Spacings.XS, marginTop: Spacings.L },
  share: { flex: 1 },
  bar: { height: Spacings.XS, borderRadius: Theme.borderRadius.s, backgroundColor: Colors.Supporting.grey200 },
  reached: { backgroundColor: Colors.Primary.brand },
  buttons: { flexDirection: 'row-reverse', marginTop: Spacings.L },
  button: { flex: 1, marginHorizontal: 5 },
  note: {
    flexDirection: 'row',
    marginTop: Spacings.L,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.background,
  },
});
