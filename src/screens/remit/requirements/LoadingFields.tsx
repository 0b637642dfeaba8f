import { StyleSheet, View } from 'react-native';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { InputStates } from '#/designKit/inputFrame/InputStates';
import { InputWrapper } from '#/designKit/inputFrame/InputWrapper';
import { DEFAULT_FONT } from '#/designKit/inputFrame/inputStyles';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { useFont } from '#/designKit/typography/useFont';

const USUAL_FIELDS = ['purpose', 'reference'];

/** Holds the room of what the bank usually asks about a transfer. */
export function LoadingFields() {
  const { lineHeight } = useFont(DEFAULT_FONT);
  return (
    <FieldGroup>
      {USUAL_FIELDS.map((field) => (
        <InputWrapper key={field} state={InputStates.INACTIVE}>
          <View style={[styles.line, { height: lineHeight }]}>
            <RectangleLoadingSkeleton width={120} height={12} borderRadius="circular" />
          </View>
        </InputWrapper>
      ))}
    </FieldGroup>
  );
}

const styles = StyleSheet.create({ line: { alignItems: 'center' } });
