/*
 * Lets the customer choose both currencies of a pair, or swap them. The pair belongs to the
 * parent: each choice is handed up as a whole new pair, and the new value comes back through the
 * props. Each side is a flag button with its own drawer, filled from the supported currencies.
 */
import '#/domain/fx/pickers/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import type { SavedRate } from '#/domain/accounts/depositsSlice';
import {
  useForeignExchangeSupportedCurrencies,
  useSupportedCurrenciesStatus,
} from '#/domain/fx/exchange/useForeignExchangeSupportedCurrencies';
import { FlagIndicatorComponent } from '#/domain/fx/pickers/CurrencyIndicators';
import { UnreadList } from '#/domain/fx/pickers/UnreadList';
import { SwitchButton } from '#/domain/fx/rates/CurrencyRate';

/** Choosing the other side's currency turns the pair round. */
export function CurrencyPairPicker({ pair, onChange }: { pair: SavedRate; onChange: (pair: SavedRate) => void }) {
  const t = useTranslation();
  // Keeps a pair from having the same currency on both sides. With USD against HKD, choosing HKD
  // on the left would give HKD against HKD; the swap gives HKD against USD instead.
  const swap = () => onChange({ buyCurrency: pair.sellCurrency, sellCurrency: pair.buyCurrency });
  return (
    <View style={styles.row}>
      <CurrencyChoice
        title={t('accounts.fx.rates.currency')}
        currency={pair.buyCurrency}
        onChange={(buyCurrency) => (buyCurrency === pair.sellCurrency ? swap() : onChange({ ...pair, buyCurrency }))}
      />
      <SwitchButton aria-label={t('accounts.fx.exchange.swap')} onPress={swap} />
      <CurrencyChoice
        title={t('accounts.fx.rates.quotedIn')}
        currency={pair.sellCurrency}
        onChange={(sellCurrency) => (sellCurrency === pair.buyCurrency ? swap() : onChange({ ...pair, sellCurrency }))}
      />
    </View>
  );
}

function CurrencyChoice({
  title,
  currency,
  onChange,
}: {
  title: string;
  currency: CurrencyCode;
  onChange: (currency: CurrencyCode) => void;
}) {
  // Belongs to one side only, so opening the drawer for one currency leaves the other closed.
  const drawer = useIsVisible();
  const labelOf = useGetCurrencyLabel();
  // Goes to UnreadList, which the drawer gets as the content for an empty list of options.
  const status = useSupportedCurrenciesStatus();
  // The currency code serves as the key, so the key of the chosen option can be passed to onChange
  // as it is.
  const options = useForeignExchangeSupportedCurrencies().map((key) => ({
    key,
    title: key,
    description: labelOf(key),
  }));
  return (
    <View>
      <FlagIndicatorComponent
        currency={currency}
        aria-label={`${title}: ${currency}`}
        onPressDropdown={drawer.show}
        showChevron
      />
      <OptionsDrawer
        title={title}
        options={options}
        selectedOption={{ key: currency }}
        tickSelectedOption
        emptyComponent={<UnreadList {...status} />}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onChange={({ key }) => {
          // The drawer closes on any choice, also when the current currency is picked again. The
          // parent then gets a pair with the same currencies.
          drawer.hide();
          onChange(key);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.M,
    paddingBottom: Spacings.M,
  },
});
