import './texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CurrencyIcon } from '#/components/cornerIcon/CurrencyIcon';
import { DragList, moved } from '#/components/dragList/DragList';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import { ITEM_HEIGHT } from '#/domain/accounts/pickers/AccountItemBase';
import { getPairName } from './getPairName';
import { SaveRateErrorCodes } from './SaveRateErrors';
import { changeSavedRates, isSamePair } from './savedRates';

const FLAG_SIZE = 40;

export function SavedRatesCustomization() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const savedRates = useTypedSelector((state) => state.deposits.savedRates) ?? [];
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const change = (edit: (saved: SavedRate[]) => SavedRate[]) =>
    dispatch(changeSavedRates(edit)).catch(() => openErrorAlert({ errorCodeToTranslate: SaveRateErrorCodes.generic }));

  const rows = savedRates.map((pair) => ({
    key: getPairName(pair),
    name: getPairName(pair),
    height: ITEM_HEIGHT,
    render: (handle: ReactNode) => (
      <Item
        pair={pair}
        handle={handle}
        onDelete={() => change((saved) => saved.filter((each) => !isSamePair(each, pair)))}
      />
    ),
  }));

  return (
    <GroundPage title={t('accounts.fx.savedRates.card.title')}>
      <ScrollView contentContainerStyle={rows.length === 0 && styles.empty}>
        {rows.length === 0 ? (
          <NoItemsView
            imageType="exchangeRate"
            imageSize="FULL_PAGE"
            title={t('accounts.fx.savedRates.emptyReordering.title')}
            description={t('accounts.fx.savedRates.emptyReordering.subtitle')}
          />
        ) : (
          <>
            <Text type="Label1LightGrey700" textAlign="center" m="M">
              {t('accounts.fx.savedRates.customization.subtitle')}
            </Text>
            <SectionHeader title={t('accounts.fx.savedRates.customization.listSection')} />
            <DragList rows={rows} onMove={(from, to) => change((saved) => moved(saved, from, to))} />
          </>
        )}
      </ScrollView>
      {errorAlert}
    </GroundPage>
  );
}

function Item({ pair, handle, onDelete }: { pair: SavedRate; handle: ReactNode; onDelete: () => void }) {
  const t = useTranslation();
  const deletion = useIsVisible();
  const name = getPairName(pair);
  const edit = () =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeRateDetail, {
      initBuyCurrency: pair.buyCurrency,
      initSellCurrency: pair.sellCurrency,
      showExchangeButton: false,
      replacedPair: pair,
    });

  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-label={t('accounts.fx.savedRates.customization.remove', { pair: name })}
        aria-expanded={deletion.isVisible}
        onPress={deletion.toggle}
      >
        <Icon name="minus" size={20} color={Colors.State.negative} />
      </PressableOpacity>
      <CurrencyIcon primaryCurrency={pair.buyCurrency} secondaryCurrency={pair.sellCurrency} size={FLAG_SIZE} />
      <View style={styles.name}>
        <Text type="H4MediumBlack">{name}</Text>
      </View>
      {deletion.isVisible ? (
        <DeleteAction onPress={onDelete} />
      ) : (
        <>
          <PressableOpacity aria-label={t('accounts.fx.savedRates.customization.edit', { pair: name })} onPress={edit}>
            <Icon name="edit" size={20} />
          </PressableOpacity>
          {handle}
        </>
      )}
    </View>
  );
}

function DeleteAction({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <PressableOpacity onPress={onPress}>
      <View style={styles.delete}>
        <Icon name="trash" size={20} color={Colors.Primary.white} />
        <Text type="Label2MediumWhite">{t('common.cta.delete')}</Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingLeft: Spacings.L,
    backgroundColor: Colors.Primary.white,
  },
  name: { flex: 1 },
  empty: { padding: Spacings.L, paddingTop: 2 * Spacings.XXL },
  delete: {
    width: ITEM_HEIGHT,
    height: ITEM_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.State.negative,
  },
});
