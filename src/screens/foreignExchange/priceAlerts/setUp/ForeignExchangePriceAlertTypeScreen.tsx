/*
 * Lists the kinds of price alert and marks the one that the params name as chosen. The page keeps
 * no state: a press goes straight back to the target page with the new kind in its params, and
 * that page derives its fields from there. Labels, descriptions and icons are all looked up by the
 * kind itself, so a new kind needs an entry in each of those places.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CardColumn } from '../../hub/CardColumn';
import { PRICE_ALERT_ICONS, PriceAlertTypes } from '../PriceAlertTypes';

const ICON_SIZE = 24;

/**
 * The params go back whole, with only priceAlertType replaced, so that the currency pair and the
 * completion options of the flow survive the detour. Pressing the kind that is already chosen
 * returns in the same way, with the same value. The rows follow the order in which PriceAlertTypes
 * declares its entries.
 */
export function ForeignExchangePriceAlertTypeScreen({
  route: { params },
}: ScreenProps<'ForeignExchangePriceAlertType'>) {
  const t = useTranslation();
  return (
    <GroundPage title={t('accounts.fx.priceAlert.type')}>
      <CardColumn>
        <Module moduleBodyStyle={styles.card}>
          {/* A choice leads back at once, so the arrow keys must not make one. */}
          <DividedRows role="group">
            {Object.values(PriceAlertTypes).map((kind) => (
              <PressableOpacity
                key={kind}
                role="radio"
                aria-checked={kind === params.priceAlertType}
                onPress={() =>
                  NavigationService.popTo(Routes.ForeignExchangePriceAlertTarget, { ...params, priceAlertType: kind })
                }
              >
                <View style={styles.row}>
                  <PriceAlertTypeIcon name={PRICE_ALERT_ICONS[kind]} />
                  <View style={styles.words}>
                    <Text type="H4MediumBlack">{t(`accounts.fx.priceAlert.type.${kind}`)}</Text>
                    <Text type="Label2LightGrey700">{t(`accounts.fx.priceAlert.type.${kind}.description`)}</Text>
                  </View>
                  {kind === params.priceAlertType && <Icon name="tick" size={ICON_SIZE} color={Colors.Primary.brand} />}
                </View>
              </PressableOpacity>
            ))}
          </DividedRows>
        </Module>
      </CardColumn>
    </GroundPage>
  );
}

/**
 * Adds the margin that separates the icon from the words; the tick at the other end of the row is
 * drawn without it.
 */
function PriceAlertTypeIcon({ name }: { name: KivIconName }) {
  return <Icon name={name} size={ICON_SIZE} mr="M" />;
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', padding: Spacings.M },
  words: { flex: 1 },
});
