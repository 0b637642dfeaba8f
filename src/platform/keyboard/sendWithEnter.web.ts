import type { TextInputProps } from 'react-native';

const hasMouse = () => window.matchMedia('(hover: hover) and (pointer: fine)').matches;

/** Shift+Enter begins a line. */
export const sendWithEnter = (send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({
  onKeyPress(event) {
    const { nativeEvent } = event;
    if (!(nativeEvent instanceof KeyboardEvent) || !hasMouse()) return;
    const { key, shiftKey, repeat, isComposing, keyCode } = nativeEvent;
    // While Chinese is being typed, Enter only accepts the characters. Safari says so by the code alone.
    if (key !== 'Enter' || shiftKey || isComposing || keyCode === 229) return;
    event.preventDefault();
    if (!repeat) send();
  },
});
