import type { TextInputProps } from 'react-native';

/** In a browser on a computer, Enter sends what a field of several lines holds. A phone's own keyboard begins a line. */
export const sendWithEnter = (_send: () => void): Pick<TextInputProps, 'onKeyPress'> => ({});
