import './texts';
import { StyleSheet } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { ContactRow } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactTitle } from '#/domain/payments/payees/lists/contactSearch';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { convertIdentifierToString } from '#/domain/payments/payees/model/identifiers';
import { getRecipientName } from '#/domain/remit/getRecipientName';
import type { RemitRecipient } from '#/domain/remit/remitSlice';

export type SavedRecipient = RemitRecipient | SavedPayee;

export function SavedRecipientListItem({ recipient, onPress }: { recipient: SavedRecipient; onPress: () => void }) {
  const t = useTranslation();
  const isOverseas = recipient.__typename === 'InternationalRecipient';
  const title = isOverseas ? getRecipientName(recipient) : getContactTitle(recipient);
  return (
    <ContactRow
      noBackground
      icon={<IconInitials name={title} />}
      title={title}
      description={
        isOverseas ? recipient.accountSummary : convertIdentifierToString(recipient, { withoutBankCode: true })
      }
      trailing={
        <Pill
          type={PillType.POSITIVE}
          text={isOverseas ? recipient.currency : t('remit.recipient.byFps', { currency: recipient.currency })}
          containerStyle={styles.pill}
        />
      }
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ pill: { alignSelf: 'center' } });
