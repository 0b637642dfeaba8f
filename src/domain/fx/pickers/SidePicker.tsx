import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { extractKey } from './pickerSections';
import { SectionListDrawer } from './SectionListDrawer';
import type { Selection } from './Selection';
import { useCurrencySections } from './useCurrencySections';

type Props = {
  title: string;
  drawer: Visibility;
  selection: Selection;
  pairedSelection?: Selection;
  setSelection: (selection: Selection) => void;
};

export function SidePicker({ title, drawer, setSelection, ...sides }: Props) {
  const list = useCurrencySections({
    ...sides,
    setSelection(chosen) {
      drawer.hide();
      setSelection(chosen);
    },
  });
  return (
    <SectionListDrawer
      {...list}
      title={title}
      isVisible={drawer.isVisible}
      hide={drawer.hide}
      keyExtractor={extractKey}
    />
  );
}
