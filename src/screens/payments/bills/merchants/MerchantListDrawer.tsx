/*
 * Lets a form pick a merchant: a field that shows the current choice opens a drawer with the
 * searchable list. The choice itself belongs to the parent, while the drawer's visibility and the
 * search text are kept here. A press in the list closes the drawer and passes the merchant up.
 */
import './texts';
import { useState } from 'react';
import { View } from 'react-native';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { getMaxContentContainerHeight } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { type BillMerchant, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import { MerchantList } from './MerchantList';

type Props = {
  merchants: readonly BillMerchant[];
  /**
   * Must be given even when it's undefined, so a form can't forget to pass its choice.
   */
  selectedMerchant: BillMerchant | undefined;
  onSelectMerchant: (merchant: BillMerchant) => void;
};

export function MerchantListDrawer({ merchants, selectedMerchant, onSelectMerchant }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const { height, getResponsiveValue } = useDimensions();
  const drawer = useIsVisible();
  // Kept outside the drawer's content, so closing the drawer doesn't reset it: the last search is
  // still there on reopening.
  const [searchText, setSearchText] = useState('');

  // Both ways out of the drawer hide it, but just this one reports a merchant. Dismissing leaves
  // the earlier choice as it was.
  function select(merchant: BillMerchant) {
    drawer.hide();
    onSelectMerchant(merchant);
  }

  // Without a merchant the field's value is undefined and the placeholder is there to fill it.
  // MerchantList fills its parent with `flex: 1`, so the wrapping View has to supply a height; it
  // comes from the window and not from the number of matches, which keeps the drawer from resizing
  // as the customer types.
  return (
    <>
      <StaticInput
        showDownButton
        placeholder={t('payment.billPayment.merchantListDrawer.placeholder')}
        value={selectedMerchant && getEpscoTranslation(locale, selectedMerchant.merchantName)}
        onPress={drawer.show}
      />
      <KRVDrawer
        title={t('payment.billPayment.merchantListDrawer.title')}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onBackButtonPress={drawer.hide}
      >
        <View style={{ flexShrink: 1, height: getMaxContentContainerHeight(height, getResponsiveValue) }}>
          <MerchantList
            merchants={merchants}
            selectedMerchant={selectedMerchant}
            searchBar={{ value: searchText, onSearchInputChange: setSearchText }}
            onPressMerchant={select}
          />
        </View>
      </KRVDrawer>
    </>
  );
}
