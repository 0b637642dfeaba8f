import { TextInput } from 'react-native';

/** Reports where in the window the focused text input ends, if one has the focus. */
export function measureFocusedInput(report: (bottom: number) => void): void {
  TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, top, _width, height) => report(top + height));
}
