import { CompactStaticInput } from '#/components/staticInput/CompactStaticInput';
import { StaticInput, type StaticInputProps } from '#/components/staticInput/StaticInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { getAccountName } from '../data/getAccountName';
import type { DepositAccount } from '../data/useDepositAccounts';
import { SelectAccountList, type SelectAccountListProps } from './SelectAccountList';
import './texts';

type Props = Omit<SelectAccountListProps, 'aria-label'> &
  Pick<StaticInputProps, 'placeholder' | 'errorMessage' | 'isDisabled' | 'testID'> & {
    title?: string;
    isCompact?: boolean;
  };

/** A field that shows the chosen account and opens the list of all. */
export function SelectAccountDrawer({
  title,
  placeholder,
  errorMessage,
  isDisabled,
  isCompact,
  testID,
  onSelect,
  ...list
}: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();

  const selected = list.accounts.find(({ id }) => id === list.selectedAccountId);
  const name = selected && getAccountName(t, selected, list.currency);
  const heading = title ?? t('accounts.drawer.title');
  const field = { onPress: drawer.show, errorMessage, isDisabled, testID };

  function select(account: DepositAccount) {
    drawer.hide();
    onSelect(account);
  }

  return (
    <>
      {isCompact ? (
        <CompactStaticInput label={name ?? placeholder ?? heading} {...field} />
      ) : (
        <StaticInput placeholder={placeholder ?? heading} value={name} {...field} />
      )}
      <ScrollViewDrawer isVisible={drawer.isVisible} title={heading} onDismiss={drawer.hide}>
        <SelectAccountList {...list} aria-label={heading} onSelect={select} />
      </ScrollViewDrawer>
    </>
  );
}
