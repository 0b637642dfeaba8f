/*
 * Offers currencies as a capsule of options, each with its code as both key and label, so the
 * pressed key goes to `onSelect` as the currency itself.
 */
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import type { CurrencyCode } from '#/core/graphql/schema.generated';

type Props<Currency> = {
  currencies: readonly Currency[];
  selected: Currency;
  onSelect: (currency: Currency) => void;
};

export function CurrencyToggle<Currency extends CurrencyCode>({ currencies, selected, onSelect }: Props<Currency>) {
  const options = currencies.map((currency) => ({ ...commonTabOptionConfig, key: currency, label: currency }));
  return <TapToggle options={options} selectedKey={selected} onPressTap={onSelect} />;
}
