import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { SelectAccountListProps } from '#/domain/accounts/pickers/SelectAccountList';
import { SelectAccountList } from '#/domain/accounts/pickers/SelectAccountList';
import { ScheduleRow } from '#/domain/payments/transfers/schedule/ScheduleRow';

type Props = Pick<SelectAccountListProps, 'accounts' | 'currency' | 'onSelect'> & {
  label: string;
  selected: NamedAccount & { id: string };
};

/** A row that names one of the customer's accounts and opens the list of them. */
export function AccountRow({ label, selected, onSelect, ...list }: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();

  return (
    <Card disableShadow>
      <ScheduleRow icon="wallet" label={label} value={getAccountName(t, selected)} onPress={drawer.show} />
      <ScrollViewDrawer isVisible={drawer.isVisible} title={label} onDismiss={drawer.hide}>
        <SelectAccountList
          {...list}
          aria-label={label}
          selectedAccountId={selected.id}
          onSelect={(account) => {
            drawer.hide();
            onSelect(account);
          }}
        />
      </ScrollViewDrawer>
    </Card>
  );
}
