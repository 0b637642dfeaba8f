import { StyleSheet, View } from 'react-native';
import { BottomText } from '#/designKit/inputFrame/BottomText';
import { Label } from '#/designKit/inputFrame/Label';
import { Spacings } from '#/designKit/theme/Spacings';
import { CharInput } from './CharInput';
import { type CodeFieldProps, useCodeField } from './useCodeField';

type CodeInputProps = CodeFieldProps & {
  isLabelHidden?: boolean;
  isForceVisible?: boolean;
};

/** A code as a row of cells: a one-time password or, masked, a PIN. */
export function CodeInput({ isLabelHidden, isForceVisible, ...props }: CodeInputProps) {
  const { value, label, masked, errorMessage, helperText, isDisabled } = props;
  const { field, isFocused, positions, messageId } = useCodeField(props);
  const hasError = Boolean(errorMessage);

  return (
    <View style={styles.root}>
      <View>
        {!isLabelHidden && <Label label={label} hasErrorStyling={hasError} isDisabled={isDisabled} />}
        <View aria-hidden style={[styles.cells, isDisabled && styles.disabled]}>
          {positions.map((position) => (
            <CharInput
              key={position}
              value={value.charAt(position)}
              masked={masked}
              isForceVisible={isForceVisible}
              editing
              isActive={isFocused && position === value.length}
              hasError={hasError}
            />
          ))}
        </View>
        {field}
      </View>
      <BottomText id={messageId} text={errorMessage || helperText} kind={hasError ? 'error' : 'helper'} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignSelf: 'stretch' },
  cells: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: Spacings.S,
    paddingHorizontal: Spacings.ML,
  },
  disabled: { opacity: 0.5 },
});
