/*
 * Lets the user switch between currencies in a TapToggle.
 */
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import type { CurrencyCode } from '#/core/graphql/schema.generated';

type Props = {
  currencies: readonly CurrencyCode[];
  selected: CurrencyCode;
  onSelect: (currency: CurrencyCode) => void;
};

export function CurrencyToggle({ currencies, selected, onSelect }: Props) {
  // The currency code is both key and label, so the pressed key can go to onSelect as it is.
  const options = currencies.map((currency) => ({ ...commonTabOptionConfig, key: currency, label: currency }));
  return <TapToggle options={options} selectedKey={selected} onPressTap={onSelect} />;
}
