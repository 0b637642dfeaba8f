/*
 * Lists the customer's accounts in sections so that one can be chosen for a transfer. The caller
 * supplies the title and the sections and decides through `needsBalance` whether empty accounts
 * are blocked, so the same list can serve either side. A tap hands back the id and currency of the
 * account, and what follows is up to the caller.
 */
import './texts';
import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { AccountItem } from '#/domain/accounts/pickers/AccountItem';
import { DepositAccountItem } from '#/domain/accounts/pickers/DepositAccountItem';
import { InsufficientBalance } from '#/domain/accounts/pickers/InsufficientBalance';
import type { TransferAccount } from './accountRules';
import type { AccountSection, OwnAccount } from './accountSections';

type Props = {
  title: string;
  sections: readonly AccountSection[];
  /** An account that holds nothing cannot be chosen as the source. */
  needsBalance?: boolean;
  onSelect: (account: TransferAccount) => void;
};

export function FromToAccountSectionList({ title, sections, needsBalance, onSelect }: Props) {
  const t = useTranslation();
  const isFirstScreen = useNavigationState(({ index }) => index === 0);
  // The first value is kept for as long as the screen is mounted. When another screen is pushed on
  // top, the navigator's index becomes 1, and without this the first screen would swap its close
  // button for a back button.
  const [opensFlow] = useState(isFirstScreen);

  function renderAccount({ id, kind, name, currency, balance, depositAccount }: OwnAccount) {
    // Shared by both kinds of row, so a deposit account is disabled by the same rule as the
    // others. With `needsBalance`, a balance of 0 or below blocks the row; without it, any balance
    // can be chosen.
    const row = {
      currency,
      itemHeight: 72,
      isDisabled: needsBalance && balance <= 0,
      // The currency goes along with the id because one account can be listed once for each
      // currency.
      onPress: () => onSelect({ id, currency }),
    };
    // A deposit account is drawn by its own component from the full deposit record. It has to be
    // caught first, as the row below knows just a title, a balance and an icon.
    if (depositAccount) return <DepositAccountItem {...row} account={depositAccount} />;
    return (
      <AccountItem
        {...row}
        title={name}
        balance={balance}
        icon={kind === 'investment' ? 'investments' : 'barChart'}
        amountDescription={row.isDisabled && <InsufficientBalance />}
      />
    );
  }

  // The list key joins id and currency, since the id alone would repeat for an account with
  // several currencies. Thirty rows are drawn at once, so a usual list appears without gaps
  // filling in later.
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={opensFlow ? CloseButtonProps : BackButtonProps} />
      <SectionList
        sections={sections}
        keyExtractor={({ account }) => `${account.id} ${account.currency}`}
        ListHeaderComponent={
          <Text type="H2BoldBlack" role="heading" textAlign="center" mx="L" my="M">
            {title}
          </Text>
        }
        renderSectionHeader={({ section }) => (
          <SectionHeader title={t(`payment.transferMoney.section.${section.kind}`)} />
        )}
        renderItem={({ item }) => renderAccount(item.account)}
        initialNumToRender={30}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { paddingBottom: Spacings.XXL },
});
