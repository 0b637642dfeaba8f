import type { ImageType } from '#/designKit/theme/ImageType';
import type { ScratchCardTheme } from './ScratchCardTheme';

type Backgrounds = readonly [ImageType, ...ImageType[]];

const GENERIC = [
  'scratchCardGeneric1',
  'scratchCardGeneric2',
  'scratchCardGeneric3',
  'scratchCardGeneric4',
  'scratchCardGeneric5',
  'scratchCardGeneric6',
] as const;

const CNY = [
  'scratchCardCny1',
  'scratchCardCny2',
  'scratchCardCny3',
  'scratchCardCny4',
  'scratchCardCny5',
  'scratchCardCny6',
] as const;

export const CARD_BACKGROUNDS = {
  festiveCards: [
    'scratchCardFestive1',
    'scratchCardFestive2',
    'scratchCardFestive3',
    'scratchCardFestive4',
    'scratchCardFestive5',
    'scratchCardFestive6',
  ],
  nonFestiveCards: GENERIC,
} as const satisfies Record<string, Backgrounds>;

export const CARD_BACKGROUNDS_THEME: Partial<Record<ScratchCardTheme, Backgrounds>> & { DEFAULT: Backgrounds } = {
  DEFAULT: GENERIC,
  Christmas: [
    'scratchCardChristmas1',
    'scratchCardChristmas2',
    'scratchCardChristmas3',
    'scratchCardChristmas4',
    'scratchCardChristmas5',
    'scratchCardChristmas6',
  ],
  CNY,
  CNY26: CNY,
  MGM: ['scratchCardMgm'],
};

/** Positions wrap around, so that a long stack repeats its pictures. */
const pick = (backgrounds: Backgrounds, index: number): ImageType =>
  backgrounds[index % backgrounds.length] ?? backgrounds[0];

export const getScratchCardBackground = (index: number, isFestive: boolean) =>
  pick(isFestive ? CARD_BACKGROUNDS.festiveCards : CARD_BACKGROUNDS.nonFestiveCards, index);

export const getScratchCardBackgroundTheme = (index: number, theme: ScratchCardTheme) =>
  pick(CARD_BACKGROUNDS_THEME[theme] ?? CARD_BACKGROUNDS_THEME.DEFAULT, index);

export type CardLook = { isFestive?: boolean; themeType?: ScratchCardTheme };

export const getBackgroundOf = (index: number, { isFestive = false, themeType }: CardLook) =>
  themeType ? getScratchCardBackgroundTheme(index, themeType) : getScratchCardBackground(index, isFestive);

/** How far a card of a fan stands from its middle. */
export const getFanCardOffsetScale = (index: number, count: number) => index - (count - 1) / 2;
