/*
 * Offers the saved bills and all merchants in one searchable list, from which one row can be
 * selected. Both kinds share the Row type, so that search, keys, credit support and selection work
 * alike for them, with the payee telling a saved bill from a plain merchant. Search narrows the
 * sections on each render, while the selection is kept apart from it. Next passes the selected
 * merchant and payee to onNext.
 */
import '#/domain/payments/texts';
import '../texts';
import { useState } from 'react';
import { Keyboard, SectionList, StyleSheet, View } from 'react-native';
import { searchByText } from '#/components/strings/searchByText';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SearchRow } from '#/designKit/drawer/SearchRow';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { MerchantIcon } from '#/domain/bills/merchants/MerchantIcon';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import { useIsCNIdHolder } from '#/domain/customer/selectors';
import { ContactRow } from '#/domain/payments/payees/lists/ContactListItem';

/**
 * A row with a payee is a saved bill. Without one it is a merchant whose bill is still to be
 * chosen.
 */
type Row = { merchant: BillMerchant; payee?: BillPayeeFragment };

/**
 * Identifies a row both for the list and for the selection. A merchant can appear in both
 * sections, and because a saved bill goes by its own id, selecting it doesn't also mark the plain
 * merchant row.
 */
const keyOf = ({ merchant, payee }: Row) => payee?.id ?? merchant.merchantNo;

/**
 * Both languages are searched whatever the locale, so an English name is found in the Chinese app
 * too. A missing nickname joins as an empty piece, not as the word undefined.
 */
const wordsOf = ({ merchant: { merchantName, merchantNo }, payee }: Row) =>
  [merchantName.en, merchantName.zh, merchantNo, payee?.nickname].join(' ');

/**
 * A saved bill is judged by its own bill type, a merchant by whether at least one of its types
 * takes credit. With types A (no) and B (yes), the merchant row stays open while a saved bill of
 * type A is disabled. A saved bill without a type, or a merchant without bills, counts as not
 * supported.
 */
const takesCredit = ({ merchant, payee }: Row) =>
  (payee ? [payee.bill] : merchant.bills).some((bill) => bill?.isCreditCardSupported);

function MerchantRow({ row, isSelected, onPress }: { row: Row; isSelected: boolean; onPress: () => void }) {
  const t = useTranslation();
  const merchantName = getEpscoTranslation(useLocale(), row.merchant.merchantName);
  // Undefined for a plain merchant, whose name is already the title. A saved bill needs it, as its
  // nickname may take the title's place.
  const details = row.payee && `${merchantName} · ${row.payee.billAccount}`;
  return (
    <View style={isSelected && styles.selected}>
      <ContactRow
        noBackground
        role="radio"
        aria-checked={isSelected}
        icon={<MerchantIcon merchant={row.merchant} />}
        title={row.payee?.nickname ?? merchantName}
        description={takesCredit(row) ? details : t('lending.balanceTransfer.application.choseMerchant.noCredit')}
        isDisabled={!takesCredit(row)}
        trailing={isSelected && <Icon name="tickBold" size={Spacings.ML} color={Colors.Primary.brand} />}
        onPress={onPress}
      />
    </View>
  );
}

type Props = {
  merchants: readonly BillMerchant[];
  payees: readonly BillPayeeFragment[];
  initial: Row | undefined;
  onNext: (merchant: BillMerchant | undefined, payee: BillPayeeFragment | undefined) => void;
};

export function ChooseMerchant({ merchants, payees, initial, onNext }: Props) {
  const t = useTranslation();
  const isCNIdHolder = useIsCNIdHolder();
  const [search, setSearch] = useState('');
  // Holds the whole row, not a position in the list, so a search that hides the row doesn't lose
  // the choice.
  const [selected, setSelected] = useState(initial);

  const sectionOf = (key: 'payees' | 'merchants', rows: readonly Row[]) => ({
    key,
    title: t(`lending.balanceTransfer.application.choseMerchant.${key}`),
    data: searchByText(rows, search, wordsOf),
  });
  // Sections without a match are dropped at the end. A section left in with no rows would still
  // show its title and keep the list from counting as empty, and the message for no results would
  // not appear.
  const sections = [
    sectionOf(
      'payees',
      payees.map((payee) => ({ merchant: payee.merchant, payee })),
    ),
    sectionOf(
      'merchants',
      merchants.map((merchant) => ({ merchant })),
    ),
  ].filter(({ data }) => data.length > 0);

  // The keyboard has to be closed here, because the list lets a tap on a row through while it is
  // open instead of using that tap to close it.
  function select(row: Row) {
    Keyboard.dismiss();
    setSelected(row);
  }

  return (
    <View style={styles.page}>
      <Text type="H2BoldBlack" role="heading" mx="L" my="M">
        {t('lending.balanceTransfer.application.choseMerchant.title')}
      </Text>
      {isCNIdHolder && (
        <Text type="Label1LightGrey700" mx="L" mb="M">
          {t('lending.balanceTransfer.application.choseMerchant.mainland')}
        </Text>
      )}
      <SearchRow value={search} placeholder={t('payment.billPayment.merchantList.search')} onChangeText={setSearch} />
      <SectionList
        sections={sections}
        keyExtractor={keyOf}
        initialNumToRender={16}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        renderSectionHeader={({ section }) => (
          <Text type="Label2MediumGrey700" role="heading" mx="L" mt="M" mb="XS">
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => (
          <MerchantRow
            row={item}
            isSelected={keyOf(item) === (selected && keyOf(selected))}
            onPress={() => select(item)}
          />
        )}
        ListEmptyComponent={
          <NoItemsAnimatedView
            isAnswer
            animationType="NoResult"
            imageSize="MODULE"
            title={t('payment.billPayment.merchantList.empty.title')}
            description={t('payment.billPayment.merchantList.empty.description')}
          />
        }
      />
      <CtaFooter
        isBlurred={false}
        footerStyle={styles.footer}
        primaryBtn={{
          label: t('common.cta.next'),
          isDisabled: !selected,
          // A plain merchant comes with an undefined payee. chooseBill takes the same pair and
          // looks at the payee first.
          onPress: () => onNext(selected?.merchant, selected?.payee),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  selected: { backgroundColor: Colors.Supporting.selection },
  footer: { position: 'relative' },
});
