import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { IADSBankLogo } from '../blocks/IADSBankLogo';
import { useRenewal } from './renewal';

const HEIGHT = 98;

type Props = { clientName?: string; bankCode?: string; expiryDate: string; isConsumer?: boolean; onPress: () => void };

export function AccountInformationItem({ clientName = '', bankCode = '', expiryDate, isConsumer, onPress }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { isPending } = useRenewal(expiryDate);
  const minHeight = useDimensions().getResponsiveValue(HEIGHT);
  return (
    <ListItem onPress={onPress} containerStyle={[styles.item, { minHeight }]}>
      <IADSBankLogo type="small" clientId={bankCode} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text type="Label1LightBlack">{clientName}</Text>
          {isPending && (
            <View style={styles.pill}>
              <Text type="Label2LightGrey700" textAlign="center">
                {t('settings.securitySettings.accountInformationSharing.item.pendingRenewal')}
              </Text>
            </View>
          )}
        </View>
        <Text type="Label2LightGrey700">
          {t(
            isConsumer
              ? 'settings.securitySettings.accountInformationSharing.item.consumer'
              : 'settings.securitySettings.accountInformationSharing.item.provider',
          )}
        </Text>
        <View style={styles.line}>
          <Text type="Label2LightGrey700">
            {t('settings.securitySettings.accountInformationSharing.item.date.title')}
          </Text>
          <Text type="Label2LightGrey700">{dates.getLocalisedFormat('dayMonthYear', expiryDate)}</Text>
        </View>
      </View>
    </ListItem>
  );
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    marginHorizontal: 0,
    paddingHorizontal: Spacings.M,
  },
  lines: { flex: 1, gap: Spacings.XXS },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  pill: {
    minHeight: Spacings.M,
    paddingHorizontal: Spacings.S,
    borderRadius: 30,
    backgroundColor: Colors.Label.negative,
  },
});
