/*
 * Lists one amount component in four variants, all with a plus sign and colour: a second font
 * size, two other denominations, and a fraction (1000.23) in yen, a currency without minor units.
 */
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { SettingsPage } from '#/components/settingsList/SettingsPage';

export function AmountPlaygroundScreen() {
  return (
    <SettingsPage title="Amount Playground">
      <AmountWithDenomination amount={10_000} denomination="ZEPHYR" signType="plus" showColor />
      <AmountWithDenomination amount={10_000} denomination="ZEPHYR" signType="plus" showColor fontSize="s" />
      <AmountWithDenomination amount={10_000} denomination="HKD" signType="plus" showColor />
      <AmountWithDenomination amount={1000.23} denomination="JPY" signType="plus" showColor />
    </SettingsPage>
  );
}
