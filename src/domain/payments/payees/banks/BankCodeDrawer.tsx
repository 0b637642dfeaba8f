import './texts';
import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { searchByText } from '#/components/strings/searchByText';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { DEFAULT_BANK as DEFAULT_MAINLAND_BANK } from '../../rules/bankDefaults/crossBorder';
import { BankItem, DefaultBankItem, KivBankItem, SearchNoResults } from './BankItems';
import { DEFAULT_BANK_CODE, DEFAULT_CROSS_BORDER_BANK_CODE, isKorvelBankCode } from './bankCodes';
import { getLocalizedBankLabelWithCode } from './bankLabels';
import type { NamedBank } from './paymentBanks';

type Props = {
  banks: readonly NamedBank[];
  bankCode: string | undefined;
  onSelect: (bankCode: string) => void;
  /** For a proxy, which may be paid at whichever bank its owner has chosen. */
  defaultBankCode?: typeof DEFAULT_BANK_CODE | typeof DEFAULT_CROSS_BORDER_BANK_CODE;
  /** The payee's name at this bank. */
  maskedName?: string;
  isDisabled?: boolean;
  /** Under a search without result, in place of the note on bank codes. */
  noBankHelp?: ReactNode;
};

const searchTextOf = ({ bankName, bankNameTC, bankCode, hotTerms = [] }: NamedBank) =>
  [bankName, bankNameTC, bankCode, ...hotTerms].join(' ');

/** A field that opens the list of banks, with this bank first. One bank beside the default needs no search. */
export function BankCodeDrawer({
  banks,
  bankCode,
  onSelect,
  defaultBankCode,
  maskedName,
  isDisabled,
  noBankHelp,
}: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const drawer = useIsVisible();
  const information = useIsVisible();
  const [searchText, setSearchText] = useState('');

  const ordered = [...banks].sort(
    (a, b) => Number(isKorvelBankCode(b.bankCode)) - Number(isKorvelBankCode(a.bankCode)),
  );
  const defaultEntry = defaultBankCode && !searchText ? [{ bankCode: defaultBankCode, bankName: '' }] : [];

  const frame = {
    isVisible: drawer.isVisible,
    title: t('payment.bankCodes.drawer.title'),
    onDismiss: drawer.hide,
  };

  function renderBank({ item }: { item: NamedBank }) {
    const row = {
      isSelected: item.bankCode === bankCode,
      onPress() {
        drawer.hide();
        onSelect(item.bankCode);
      },
    };
    if (item.bankCode === DEFAULT_BANK_CODE) return <DefaultBankItem {...row} />;
    if (item.bankCode === DEFAULT_CROSS_BORDER_BANK_CODE) {
      return (
        <DefaultBankItem
          {...row}
          title={t(DEFAULT_MAINLAND_BANK.infoText)}
          description={t(DEFAULT_MAINLAND_BANK.description)}
        />
      );
    }
    return isKorvelBankCode(item.bankCode) ? (
      <KivBankItem {...row} maskedName={maskedName} />
    ) : (
      <BankItem {...row} bank={item} />
    );
  }

  return (
    <>
      <StaticInput
        placeholder={t('payment.bankCodes.title')}
        value={getLocalizedBankLabelWithCode(bankCode, banks, locale, t) || undefined}
        isDisabled={isDisabled}
        onPress={drawer.show}
      />
      {banks.length !== 1 ? (
        <ResultsListDrawer
          {...frame}
          afterDismiss={() => setSearchText('')}
          results={[...defaultEntry, ...searchByText(ordered, searchText, searchTextOf)]}
          renderItem={renderBank}
          keyExtractor={(bank) => bank.bankCode}
          searchText={searchText}
          onChangeSearchText={setSearchText}
          searchPlaceholder={t('payment.bankCodes.search')}
          shouldAutoFocus={false}
          emptyComponent={
            <View style={styles.empty}>
              <SearchNoResults />
              {noBankHelp ? (
                <View style={styles.help}>{noBankHelp}</View>
              ) : (
                <Button
                  type="tertiary"
                  size="SM"
                  label={t('payment.bankCodes.information.title')}
                  onPress={information.show}
                />
              )}
            </View>
          }
        />
      ) : (
        <ScrollViewDrawer {...frame}>
          {[...defaultEntry, ...banks].map((item) => (
            <Fragment key={item.bankCode}>{renderBank({ item })}</Fragment>
          ))}
        </ScrollViewDrawer>
      )}
      <MoreInfoDrawer
        isVisible={information.isVisible}
        onDismiss={information.hide}
        title={t('payment.bankCodes.information.title')}
        infoText={t('payment.bankCodes.information.description')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center' },
  help: { alignSelf: 'stretch', padding: Spacings.L },
});
