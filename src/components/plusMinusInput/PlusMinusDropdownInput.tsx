import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type DrawerOption, OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { DropDownIcon } from '#/designKit/inputFrame/DropDownIcon';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import { InputWrapper } from '#/designKit/inputFrame/InputWrapper';
import { DEFAULT_DISABLED_FONT, DEFAULT_FONT } from '#/designKit/inputFrame/inputStyles';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { useFont } from '#/designKit/typography/useFont';
import { StepButton } from './StepButton';

export type Props<Option extends DrawerOption> = {
  /** The field's label and the drawer's title. */
  title: string;
  /** In rising order. */
  options: readonly Option[];
  selectedOption?: Option;
  onChange: (option: Option) => void;
  errorMessage?: string;
  isDisabled?: boolean;
};

/** Steps through a list of options, or opens it. */
export function PlusMinusDropdownInput<Option extends DrawerOption>({
  title,
  options,
  selectedOption,
  onChange,
  errorMessage,
  isDisabled,
}: Props<Option>) {
  const t = useTranslation();
  const { lineHeight } = useFont(DEFAULT_FONT);
  const messageId = useId();
  const drawer = useIsVisible();
  const [stepped, setStepped] = useState<string>();
  const [marked, setMarked] = useFreshOnOpening(drawer.isVisible, selectedOption);

  const index = options.findIndex(({ key }) => key === selectedOption?.key);
  const isAllowed = (option: Option) => !option.disabled;
  function step(option: Option) {
    setStepped(option.key);
    onChange(option);
  }
  const drawStep = (direction: 'decrease' | 'increase', option: Option | undefined) => (
    <StepButton
      direction={direction}
      fieldLabel={title}
      isDisabled={isDisabled || !option}
      onPress={() => option && step(option)}
    />
  );

  const confirm = () => {
    if (marked) onChange(marked);
    drawer.hide();
  };

  return (
    <>
      <InputWrapper
        state={getInputState(false, selectedOption !== undefined)}
        label={title}
        hasError={Boolean(errorMessage)}
        bottomText={errorMessage}
        bottomTextId={messageId}
        isDisabled={isDisabled}
        leftElement={drawStep('decrease', options.slice(0, Math.max(index, 0)).findLast(isAllowed))}
        rightElement={drawStep('increase', options.slice(index + 1).find(isAllowed))}
      >
        <PressableOpacity
          aria-label={selectedOption ? `${title}, ${selectedOption.title}` : title}
          aria-haspopup="dialog"
          aria-describedby={errorMessage && messageId}
          disabled={isDisabled}
          onPress={drawer.show}
          viewStyle={[styles.value, { minHeight: lineHeight }]}
        >
          <Text type={isDisabled ? DEFAULT_DISABLED_FONT : DEFAULT_FONT} textAlign="center">
            {selectedOption?.title}
          </Text>
          {selectedOption && <DropDownIcon />}
        </PressableOpacity>
      </InputWrapper>
      <SpokenValue>{selectedOption?.key === stepped ? selectedOption?.title : undefined}</SpokenValue>
      <OptionsDrawer
        title={title}
        options={options}
        selectedOption={marked}
        onChange={setMarked}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        isMaxHeight
        primaryBtn={{ label: t('common.cta.confirm'), isDisabled: !marked, onPress: confirm }}
      />
    </>
  );
}

const styles = StyleSheet.create({ value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });
