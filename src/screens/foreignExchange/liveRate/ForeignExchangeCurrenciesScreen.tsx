/*
 * Lets the customer choose the two currencies and accounts of an exchange before entering amounts.
 * ExchangeGate takes the starting choice from the route params and hands the sides to PairForm,
 * which owns no selection of its own. The pickers and the swap button change those sides, the live
 * rate follows the pair, and Next passes the current choice on to the input screen.
 */
import './texts';
import '#/domain/fx/pickers/texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ExchangeGate } from '#/domain/fx/exchange/ExchangeGate';
import { CurrencyFlagSelector } from '#/domain/fx/pickers/CurrencyFlagSelector';
import type { Selection } from '#/domain/fx/pickers/Selection';
import { SidePicker } from '#/domain/fx/pickers/SidePicker';
import { SwapButton } from '#/domain/fx/pickers/SwapButton';
import type { ExchangeSidesState } from '#/domain/fx/pickers/useExchangeSides';
import { useSideAccount } from '#/domain/fx/pickers/useSideAccount';
import { LiveRateInfo } from './LiveRateInfo';

/**
 * The form is a function child, as it can only be drawn with the sides that the gate supplies.
 */
export function ForeignExchangeCurrenciesScreen({ route }: ScreenProps<'ForeignExchangeCurrencies'>) {
  // The screen can be opened without params; all four values are then undefined and the gate gets
  // no preset.
  const { sellCurrency, buyCurrency, fromAccountId, toAccountId } = route.params ?? {};
  return (
    <ExchangeGate sell={{ currency: sellCurrency, id: fromAccountId }} buy={{ currency: buyCurrency, id: toAccountId }}>
      {(sides) => <PairForm sides={sides} />}
    </ExchangeGate>
  );
}

/**
 * Reads both selections from sides on each render, so a swap or a new pick reaches the fields, the
 * rate line and goOn together.
 */
function PairForm({ sides }: { sides: ExchangeSidesState }) {
  const t = useTranslation();
  const { sell, buy } = sides;
  const pair = { sellCurrency: sell.currency, buyCurrency: buy.currency };
  // Sends the account ids along with the currencies, since a currency alone does not say which
  // account was picked.
  const goOn = () =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeInput, {
      ...pair,
      fromAccountId: sell.id,
      toAccountId: buy.id,
    });

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('accounts.fx.currencies.title')}
        primaryBtn={{ label: t('common.cta.next'), onPress: goOn }}
      >
        <View style={styles.form}>
          <SideField title={t('accounts.fx.exchange.sell.picker')} selection={sell} setSelection={sides.setSell} />
          <View style={styles.swap}>
            <SwapButton onPress={sides.swap} />
          </View>
          <SideField title={t('accounts.fx.exchange.buy.picker')} selection={buy} setSelection={sides.setBuy} />
          <LiveRateInfo {...pair} />
        </View>
      </UserInputTemplate>
    </>
  );
}

/**
 * One side of the pair, used for both selling and buying. The whole side object is spread into
 * SidePicker, so the picker shows the same title as the field and writes straight back through
 * setSelection.
 */
function SideField(side: { title: string; selection: Selection; setSelection: (selection: Selection) => void }) {
  // Each field has its own drawer state, so opening one side's picker leaves the other closed.
  const drawer = useIsVisible();
  // The account's name appears under the currency as helper text.
  const { name } = useSideAccount(side.selection);
  return (
    <>
      <CurrencyFlagSelector
        placeholder={side.title}
        currency={side.selection.currency}
        helperText={name}
        onPressDropdown={drawer.show}
      />
      <SidePicker {...side} drawer={drawer} />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  swap: { alignSelf: 'center' },
});
