import { CardRow } from '#/components/groundPage/CardRow';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EddaStatus } from '#/core/graphql/schema.generated';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getLocalizedBankName } from '#/domain/payments/payees/banks/bankLabels';
import type { SavedBankFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { Status } from '#/domain/payments/rules/Status';
import '../texts';

type Props = {
  savedBanks: readonly SavedBankFragment[];
  rightIcon: KivIconName;
  /** A row without it cannot be pressed. */
  getOnPress: (saved: SavedBankFragment) => (() => void) | undefined;
};

export function SavedBankList({ savedBanks, rightIcon, getOnPress }: Props) {
  const t = useTranslation();
  const locale = useLocale();

  return (
    <Card disableShadow>
      <DividedRows>
        {savedBanks.map((saved) => {
          const onPress = getOnPress(saved);
          return (
            <CardRow
              key={saved.id}
              leftIcon="bank"
              title={getLocalizedBankName(saved, locale)}
              description={t('payment.pullFunds.accountEnding', { last4: saved.accountNumber.slice(-4) })}
              rightComponent={saved.status === EddaStatus.Confirmed ? undefined : <Status rule={saved} />}
              rightIcon={onPress && rightIcon}
              onPress={onPress}
            />
          );
        })}
      </DividedRows>
    </Card>
  );
}
