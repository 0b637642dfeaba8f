import { useState } from 'react';
import { TextInput, type TextInputProps } from '#/designKit/textInput/TextInput';
import { toPlainText } from '#/platform/keyboard/plainText';

const SLOT = '#';

type PatternInputProps = Omit<TextInputProps, 'value' | 'onChangeText'> & {
  /** "#" stands for a digit, anything else for itself: "###-######-###". */
  pattern: string;
  /** The digits alone. */
  value: string;
  onChangeText: (digits: string) => void;
};

function applyPattern(digits: string, pattern: string): string {
  const remaining = Array.from(digits);
  return Array.from(pattern, (mark) => {
    if (remaining.length === 0) return '';
    return mark === SLOT ? remaining.shift() : mark;
  }).join('');
}

/** Digits in a fixed shape, such as an account number. Nothing uses it yet. */
export function PatternInput({ pattern, value, onChangeText, onBlur, ...props }: PatternInputProps) {
  // Reshaping an edit in the middle would throw the cursor to the end, so that waits until the field is left.
  const [draft, setDraft] = useState<{ text: string; digits: string }>();
  const shown = draft?.digits === value ? draft.text : applyPattern(value, pattern);

  const change = (text: string) => {
    const typed = toPlainText(text).replace(/\D/g, '');
    if (typed.length > pattern.split(SLOT).length - 1) return;
    const isAtEnd = text.startsWith(shown) || shown.startsWith(text);
    const isOneKey = Math.abs(text.length - shown.length) === 1 && (typed !== value || text.length < shown.length);
    setDraft(isOneKey && !isAtEnd ? { text, digits: typed } : undefined);
    if (typed !== value) onChangeText(typed);
  };

  return (
    <TextInput
      inputMode="numeric"
      autoCorrect={false}
      placeholder={pattern.replaceAll(SLOT, '0')}
      {...props}
      value={shown}
      onChangeText={change}
      onBlur={(event) => {
        setDraft(undefined);
        onBlur?.(event);
      }}
    />
  );
}
