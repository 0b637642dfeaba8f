import './texts';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { KIV_ICON } from '../../rules/bankDefaults/domestic';
import { KORVEL_BANK_NAME } from './bankCodes';
import { getLocalizedBankName } from './bankLabels';
import type { NamedBank } from './paymentBanks';

type RowProps = { onPress: () => void; isSelected?: boolean };

const BADGE_SIZE = 40;

function BankRow({ onPress, isSelected = false, children }: RowProps & { children: ReactNode }) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [styles.row, (isSelected || pressed) && styles.tinted]}
    >
      {children}
    </Pressable>
  );
}

export function DefaultBankItem({ title, description, ...row }: RowProps & { title?: string; description?: string }) {
  const t = useTranslation();
  return (
    <>
      <BankRow {...row}>
        <View style={styles.texts}>
          <Text type="Label1LightBlack">{title ?? t('payment.bankCodes.defaultBank')}</Text>
          <Text type="Label2LightGrey700">{description ?? t('payment.bankCodes.defaultBank.description')}</Text>
        </View>
      </BankRow>
      <Divider />
    </>
  );
}

export function KivBankItem({ maskedName, ...row }: RowProps & { maskedName?: string }) {
  return (
    <BankRow {...row}>
      <View style={[styles.badge, styles.kivBadge]}>
        <Image source={getImage(KIV_ICON.image)} style={KIV_ICON.style} resizeMode="contain" aria-hidden />
      </View>
      <View style={styles.texts}>
        <Text type="Label1LightBlack">{KORVEL_BANK_NAME}</Text>
        {maskedName ? (
          <Text type="Label2LightGrey700" numberOfLines={1} ellipsizeMode="tail">
            {maskedName}
          </Text>
        ) : null}
      </View>
    </BankRow>
  );
}

export function BankItem({ bank, ...row }: RowProps & { bank: NamedBank }) {
  const locale = useLocale();
  return (
    <BankRow {...row}>
      <View style={styles.badge}>
        <Text type="Label2MediumBlack" hasTabularFigures>
          {bank.bankCode}
        </Text>
      </View>
      <Text type="Label1LightBlack">{getLocalizedBankName(bank, locale)}</Text>
    </BankRow>
  );
}

export function SearchNoResults() {
  const t = useTranslation();
  return (
    <Text type="BodyLightGrey700" role="alert" textAlign="center" my="M">
      {t('common.search.noResults')}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  tinted: { backgroundColor: colorOfOpacity(Colors.Accounts.debit, 0.1) },
  texts: { flex: 1 },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Supporting.grey100,
  },
  kivBadge: { backgroundColor: Colors.Primary.black },
});
