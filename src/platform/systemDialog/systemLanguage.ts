let isChinese = false;

/** The stand-ins' dialogs cannot reach the app's texts, so they are told its language. */
export function setSystemDialogLocale(locale: string): void {
  isChinese = locale.startsWith('zh');
}

export const inSystemLanguage = (english: string, chinese: string): string => (isChinese ? chinese : english);
