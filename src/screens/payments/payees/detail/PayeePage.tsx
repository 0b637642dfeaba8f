import '../texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { ActionButton, type ActionButtonProps } from '#/components/pressableCard/ActionButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { IdentifierKeyValueFields } from '#/domain/payments/payees/identifier/IdentifierKeyValueFields';
import { getContactTitle } from '#/domain/payments/payees/lists/contactSearch';
import { isAtKiv, type SavedPayee } from '#/domain/payments/payees/model/contacts';

type Props = {
  contact: SavedPayee;
  banks: readonly NamedBank[];
  moreRows?: readonly KeyValueItemType[];
  actions: readonly ActionButtonProps[];
  children?: ReactNode;
};

/** Who a payee is and what can be done with them. `children` stand below the details. */
export function PayeePage({ contact, banks, moreRows = [], actions, children }: Props) {
  const t = useTranslation();
  const title = getContactTitle(contact);

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} isTransparent />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <IconInitials name={title} size="LG" isKiv={isAtKiv(contact)} />
          <Text type="H2BoldBlack" role="heading" textAlign="center">
            {title}
          </Text>
          {contact.isRegisteredPayee && (
            <Pill type={PillType.POSITIVE} text={t('payment.payee.registered')} containerStyle={styles.pill} />
          )}
        </View>
        <View style={styles.actions}>
          {actions.map((action) => (
            <ActionButton key={action.label} {...action} />
          ))}
        </View>
        <Card disableShadow mx="L" py="S">
          <IdentifierKeyValueFields
            identifier={contact}
            banks={banks}
            moreRows={[...moreRows, { keyTitle: t('payment.payee.currency'), value: contact.currency }]}
          />
        </Card>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { gap: Spacings.L, paddingBottom: Spacings.XXL },
  header: { alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.L },
  pill: { alignSelf: 'center' },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: Spacings.L, paddingHorizontal: Spacings.L },
});
