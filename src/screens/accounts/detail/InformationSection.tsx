/*
 * Shows an account's number beside its label in one pressable row, and copies the number without
 * the label. The main account's screen and the currency screens both use it, so it is handed the
 * account and fetches nothing itself.
 */
import '#/domain/payments/receiving/texts';
import { StyleSheet, View } from 'react-native';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MainAccountWithNumberFragment } from '#/domain/payments/receiving/mainAccountDetail.generated';

/** Keeps its height while the account loads. */
export function InformationSection({ account }: { account: MainAccountWithNumberFragment | undefined }) {
  const t = useTranslation();
  // Called before the account is known, since hooks can't be conditional; the row that triggers it
  // is drawn only once there is an account.
  const copy = useCopyToClipboard(account?.accountNumber);
  const label = t('accounts.information.accountNumber');
  return (
    <View style={styles.place}>
      {account && (
        <PressableOpacity
          aria-label={t('accounts.information.copy', { label, value: account.accountNumber })}
          onPress={copy}
          viewStyle={styles.row}
        >
          <Text type="Label1LightWhite" hasTabularFigures>{`${label} ${account.accountNumber}`}</Text>
          <Icon name="copy" size={16} color={Colors.Primary.white} />
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * The outer view's minimum height holds the space while the row is missing.
 */
const styles = StyleSheet.create({
  place: { minHeight: Spacings.L, flexDirection: 'row', alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
});
