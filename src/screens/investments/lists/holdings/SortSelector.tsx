/*
 * Shows the current order on a button that opens a drawer with the other choices. It holds only
 * whether the drawer is open; the options and the selection belong to `useStockSorting`, whose
 * result is spread into it.
 */
import './texts';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { useStockSorting } from './useStockSorting';

export function SortSelector({ options, selectedOption, setSelectedOption }: ReturnType<typeof useStockSorting>) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();

  return (
    <>
      <DropdownButton label={selectedOption.title} isActive={false} onPress={show} />
      <OptionsDrawer
        title={t('investments.stockHoldings.sortBy')}
        options={options}
        selectedOption={selectedOption}
        isVisible={isVisible}
        onDismiss={hide}
        onChange={(option) => {
          // Dismissing merely hides the drawer, so the order changes only here.
          setSelectedOption(option);
          hide();
        }}
      />
    </>
  );
}
