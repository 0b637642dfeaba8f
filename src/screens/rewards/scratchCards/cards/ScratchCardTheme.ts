/** The look of a campaign's cards. */
export const ScratchCardTheme = {
  Generic: 'Generic',
  Christmas: 'Christmas',
  CNY: 'CNY',
  CNY26: 'CNY26',
  MGM: 'MGM',
} as const;
export type ScratchCardTheme = keyof typeof ScratchCardTheme;

export const toScratchCardTheme = (value: string | null | undefined): ScratchCardTheme =>
  Object.values(ScratchCardTheme).find((theme) => theme === value) ?? ScratchCardTheme.Generic;
