import { defaultTheme, kivPlusTheme, type StyleTheme, type StyleThemeName } from './themes';

const themes: Record<StyleThemeName, StyleTheme> = { default: defaultTheme, kivPlus: kivPlusTheme };
const listeners = new Set<() => void>();
let running = themes.default;

/** The named themes and which of them runs. Every launch starts with "default". */
export const StyleRegistry = {
  getTheme: () => running,

  setTheme(name: StyleThemeName) {
    running = themes[name];
    for (const listener of listeners) listener();
  },

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
