/*
 * Shows the chosen option in a field and opens a drawer to change it. The parent holds the choice
 * and this component holds the drawer's visibility: a pick goes to the parent at once, while the
 * drawer closes a little later by a timer. Opening, picking again and unmounting each cancel that
 * timer.
 */
import { useEffect, useRef, useState } from 'react';
import { StaticInput, type StaticInputProps } from '#/components/staticInput/StaticInput';
import { type DrawerOption, OptionsDrawer, type OptionsDrawerProps } from './OptionsDrawer';

/** Long enough to see the tick move. */
const CLOSING_DELAY = 200;

type DrawerOptionsInputProps<Option extends DrawerOption> = Pick<
  OptionsDrawerProps<Option>,
  'title' | 'options' | 'onChange' | 'tickSelectedOption' | 'showSearchBar' | 'isMaxHeight'
> &
  Pick<StaticInputProps, 'placeholder' | 'isDisabled' | 'errorMessage' | 'isNarrow' | 'testID'> & {
    /**
     * Key and title are enough, the key to mark the row and the title for the field, so a parent
     * need not hold the whole option.
     */
    selectedOption?: Pick<DrawerOption, 'key' | 'title'> | null;
    onOpenCallback?: () => void;
    inputContainerStyle?: StaticInputProps['containerStyle'];
  };

/** The single-choice picker: a field that opens a drawer of options. */
export function DrawerOptionsInput<Option extends DrawerOption>({
  placeholder,
  isDisabled = false,
  errorMessage,
  isNarrow,
  testID,
  onChange,
  onOpenCallback,
  inputContainerStyle,
  ...drawer
}: DrawerOptionsInputProps<Option>) {
  const [isVisible, setIsVisible] = useState(false);
  const closingTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this a pick just before the screen goes away would leave a timer running for a
  // component that is gone.
  useEffect(() => () => clearTimeout(closingTimer.current), []);

  const open = () => {
    // A drawer that is opened again within the closing delay would otherwise be shut by the
    // earlier pick.
    clearTimeout(closingTimer.current);
    setIsVisible(true);
    onOpenCallback?.();
  };

  const pick = (option: Option) => {
    onChange(option);
    // A second pick starts the delay afresh, so the drawer stays open for 200 ms after the last
    // one.
    clearTimeout(closingTimer.current);
    closingTimer.current = setTimeout(() => setIsVisible(false), CLOSING_DELAY);
  };

  return (
    <>
      <StaticInput
        placeholder={placeholder}
        value={drawer.selectedOption?.title}
        onPress={open}
        isDisabled={isDisabled}
        errorMessage={errorMessage}
        isNarrow={isNarrow}
        containerStyle={inputContainerStyle}
        testID={testID}
      />
      <OptionsDrawer {...drawer} isVisible={isVisible} onChange={pick} onDismiss={() => setIsVisible(false)} />
    </>
  );
}
