/*
 * Draws one balance as an account row with flag, name and amount, and with a lock and a note if it
 * is of the locked type. Whether amounts are hidden is read from the store. A press hands the
 * balance's data to `onFxHubAccountItemClicked`.
 */
import '#/domain/accounts/pickers/texts';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { AccountItem } from '#/domain/accounts/pickers/AccountItem';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import { onFxHubAccountItemClicked } from './fxNavigation';
import type { HubBalance } from './getForeignExchange';
import { ZUZUV_OVUV } from './getForeignExchange';

/**
 * The account id tells apart two balances in one currency. Without an id, a USD balance gets the
 * key "USD-".
 */
export const keyOfBalance = ({ currencyCode, accountId = '' }: HubBalance) => `${currencyCode}-${accountId}`;

export function FXHubAccountOverViewAccountRow({
  item: { type, currencyCode, balance },
  accountId,
}: {
  item: HubBalance;
  /**
   * The overview passes the main account's id here, not the `accountId` of the item.
   */
  accountId: string;
}) {
  const t = useTranslation();
  const labelOf = useGetCurrencyLabel();
  const isHidden = useTypedSelector((state) => state.deposits.hasHiddenAccountBalance);
  // The note makes the row taller, which the placeholder in the overview allows for with
  // `NOTE_HEIGHT`.
  const isLocked = type === ZUZUV_OVUV;
  return (
    <AccountItem
      title={labelOf(currencyCode)}
      titleDescription={isLocked && <RowNote>{t('accounts.accountItem.zuzuvOvuv')}</RowNote>}
      bottomRightIcon={isLocked ? 'lockOn' : undefined}
      backgroundFlag={currencyCode}
      balance={balance}
      currency={currencyCode}
      hasHiddenAccountBalance={isHidden}
      itemHeight={48}
      iconRadiusWithoutProgressCircle={16}
      sidePadding={Spacings.M}
      rightArrow
      onPress={() => onFxHubAccountItemClicked(type, currencyCode, balance, accountId)}
    />
  );
}
