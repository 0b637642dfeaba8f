/*
 * Takes an HKID in three inputs, for letters, digits and check character, while the caller sees
 * one joined string. An edit goes through `editHKID`, which returns the new sections and the one
 * to focus next, and `update` then stores, reports and focuses. The string is the caller's, but
 * how it is divided is kept here.
 */
import { useId, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputKeyPressEvent, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { AnimatedLabel } from '#/designKit/inputFrame/AnimatedLabel';
import { BottomText } from '#/designKit/inputFrame/BottomText';
import { FocusArea } from '#/designKit/inputFrame/FocusArea';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  editHKID,
  type HKIDSection,
  type HKIDSections,
  isCompleteHKID,
  isValidHKID,
  joinHKID,
  splitHKID,
} from './hkid';
import { SectionInput } from './SectionInput';
import './texts';

/**
 * Where Backspace goes on from an empty section; there is nothing before the letters.
 */
const PREVIOUS_SECTION = { letters: undefined, digits: 'letters', check: 'digits' } as const;

type HKIDInputProps = {
  value: string;
  /** Capitals and digits only, as in "A1234563". */
  onChangeText: (value: string) => void;
  label?: string;
  /** Replaces the field's own message about a wrong check character. */
  errorMessage?: string;
  isDisabled?: boolean;
  autoFocus?: boolean;
  onSubmit?: () => void;
  testID?: string;
};

export function HKIDInput({
  value,
  onChangeText,
  label,
  errorMessage,
  isDisabled,
  autoFocus,
  onSubmit,
  testID,
}: HKIDInputProps) {
  const t = useTranslation();
  const inputs = useRef<Partial<Record<HKIDSection, TextInputInstance | null>>>({});
  const [focused, setFocused] = useState<HKIDSection>();
  // With a digit taken out of the middle, the value alone no longer says which one is the check character.
  const [typed, setTyped] = useState(() => splitHKID(value));
  // The typed sections stand as long as they join to the caller's value. A, 12345 and 3 make
  // "A123453", and the 3 stays in the check box. If the caller resets the value or does not accept
  // a change, the joined texts differ and the value is split afresh.
  const sections =
    joinHKID(typed) === joinHKID(splitHKID(value)) || joinHKID(typed) === value ? typed : splitHKID(value);

  const title = label ?? t('common.hkid.label');
  // An empty `errorMessage` falls through to the field's own check, which stays silent until the
  // number is complete.
  const error = errorMessage || (isCompleteHKID(value) && !isValidHKID(value) ? t('common.hkid.invalid') : undefined);
  const errorId = useId();
  const isExpanded = focused !== undefined || value !== '';

  const update = (changed: HKIDSections, next: HKIDSection) => {
    setTyped(changed);
    // Compared with the sections on screen, so an edit that leaves the joined text as it was is
    // stored but not reported.
    if (joinHKID(changed) !== joinHKID(sections)) onChangeText(joinHKID(changed));
    inputs.current[next]?.focus();
  };

  const deleteBackwards = (section: HKIDSection, event: TextInputKeyPressEvent) => {
    const previous = PREVIOUS_SECTION[section];
    // A section that still has text deletes its own character in the usual way.
    if (event.nativeEvent.key !== 'Backspace' || sections[section] || !previous || isDisabled) return;
    // Focus is about to move, and the same key press could otherwise delete once more in the
    // section before.
    event.preventDefault();
    // With the check box empty, digits 123456 become 12345 and take the focus.
    update({ ...sections, [previous]: sections[previous].slice(0, -1) }, previous);
  };

  // The section's name also picks its label text and its style, so the three must be renamed
  // together.
  const propsOf = (section: HKIDSection) => ({
    ref: (input: TextInputInstance | null) => {
      inputs.current[section] = input;
    },
    'aria-label': t(`common.hkid.${section}`, { label: title }),
    'aria-invalid': Boolean(error),
    'aria-describedby': error && errorId,
    value: sections[section],
    isFocused: focused === section,
    readOnly: isDisabled,
    onFocus: () => setFocused(section),
    // The next section may report its focus before this one reports its blur, so a blur clears
    // just its own mark.
    onBlur: () => setFocused((current) => (current === section ? undefined : current)),
    onChangeText: (text: string) => {
      const edit = editHKID(sections, section, text);
      update(edit.sections, edit.next);
    },
    onKeyPress: (event: TextInputKeyPressEvent) => deleteBackwards(section, event),
    onSubmitEditing: onSubmit && (() => onSubmit()),
    style: [styles[section], Boolean(error) && styles.error],
  });

  // Before there is focus or a value, the brackets are hidden and a press on the `FocusArea`
  // starts at the letters.
  return (
    <View testID={testID} style={[styles.root, isDisabled && styles.disabled]}>
      <View style={styles.row}>
        <AnimatedLabel
          label={title}
          isExpanded={isExpanded}
          hasErrorStyling={Boolean(error)}
          containerStyle={styles.label}
        />
        <SectionInput {...propsOf('letters')} autoFocus={autoFocus} />
        <SectionInput {...propsOf('digits')} inputMode="numeric" />
        {isExpanded && <RoundBracket bracket="(" />}
        <SectionInput {...propsOf('check')} returnKeyType="done" />
        {isExpanded && <RoundBracket bracket=")" />}
        {!isExpanded && !isDisabled && <FocusArea onPress={() => inputs.current.letters?.focus()} />}
      </View>
      <BottomText id={errorId} text={error} kind="error" />
    </View>
  );
}

/**
 * Hidden from screen readers, as the inputs carry labels of their own.
 */
export function RoundBracket({ bracket }: { bracket: '(' | ')' }) {
  return (
    <Text aria-hidden type="H3LightGrey700" mb={5}>
      {bracket}
    </Text>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%' },
  disabled: { opacity: 0.5 },
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
  },
  label: { top: 20 },
  letters: { width: 64, marginRight: Spacings.M },
  digits: { flex: 1, marginRight: Spacings.XS },
  check: { width: 34 },
  error: { borderBottomColor: Colors.State.negative },
});
