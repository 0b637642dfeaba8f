import './texts';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import type { OptionGroup } from '#/components/checkbox/CheckboxGroupedOptions';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { maskAccountNumber } from '#/domain/cards/data/cardLooks';
import type { SubscriptionAccountFragment } from './cardOnFile.generated';

export type SubscriptionAccount = SubscriptionAccountFragment;

const LOGO_SIZE = 32;
const LOGOS: Record<string, ImageType | undefined> = {
  SKYLARK_MOBILE: 'merchantMobile',
  HARBOUR_BROADBAND: 'merchantBroadband',
};

function groupedAccounts(accounts: readonly SubscriptionAccount[]) {
  const codeNames = [...new Set(accounts.map(({ serviceCodeName }) => serviceCodeName))];
  return codeNames.map((codeName) => ({
    codeName,
    accounts: accounts.filter(({ serviceCodeName }) => serviceCodeName === codeName),
  }));
}

function useServiceName() {
  const translate = useDynamicTranslation();
  return (codeName: string) => translate(`cards.cardOnFile.serviceCode.${codeName}`, { fallback: codeName });
}

function GroupLabel({ codeName }: { codeName: string }) {
  const nameOf = useServiceName();
  return (
    <View style={styles.label}>
      <View style={styles.merchant}>
        <Image source={getImage(LOGOS[codeName] ?? 'noticeCardRenewal')} aria-hidden style={styles.logo} />
        <Text type="Label2LightBlack" role="heading">
          {nameOf(codeName)}
        </Text>
      </View>
      <Divider />
    </View>
  );
}

/** Keyed by id: two merchants may know the customer by the same number. */
export const generateCheckboxGroups = (all: readonly SubscriptionAccount[]): OptionGroup[] =>
  groupedAccounts(all).map(({ codeName, accounts }) => ({
    key: codeName,
    label: <GroupLabel codeName={codeName} />,
    groupedOptions: accounts.map(({ id, accountNumber }) => ({ key: id, label: maskAccountNumber(accountNumber) })),
  }));

export function AccountsList({ accounts: all }: { accounts: readonly SubscriptionAccount[] }) {
  const t = useTranslation();
  const nameOf = useServiceName();
  return groupedAccounts(all).map(({ codeName, accounts }, index) => (
    <View key={codeName} style={styles.group}>
      {index > 0 && <Divider my="S" />}
      <KeyValueField
        my="S"
        keyTitle={t('cards.cardOnFile.billSelection.confirmation.subscription')}
        value={nameOf(codeName)}
      />
      {accounts.map(({ id, accountNumber }) => (
        <KeyValueField
          key={id}
          my="S"
          keyTitle={t('cards.cardOnFile.billSelection.confirmation.accountNo')}
          value={maskAccountNumber(accountNumber)}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  label: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: LOGO_SIZE / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Supporting.grey300,
  },
  group: { paddingHorizontal: Spacings.L },
});
