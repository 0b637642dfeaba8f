/** What the bank's marketing pictures show. */
export type Motif =
  | 'travel'
  | 'beach'
  | 'japan'
  | 'food'
  | 'coffee'
  | 'shopping'
  | 'groceries'
  | 'savings'
  | 'investing'
  | 'protection'
  | 'home'
  | 'friends'
  | 'gifts'
  | 'cards'
  | 'health'
  | 'cinema'
  | 'city'
  | 'phone'
  | 'stars';

export type Palette = 'jade' | 'blue' | 'purple' | 'coral' | 'amber' | 'night';

/** In points. A cover also serves as the thumbnail of its page, so that the picture is there when the page opens. */
export const ARTWORK_SIZES = {
  cover: { width: 390, height: 300 },
  /** A cover with room for a title on its ground. */
  poster: { width: 342, height: 250 },
  card: { width: 342, height: 200 },
  banner: { width: 342, height: 128 },
  story: { width: 390, height: 844 },
} as const;

export type ArtworkSize = keyof typeof ARTWORK_SIZES;

/** The path of a picture on the bank's own address. */
export const artwork = (motif: Motif, palette: Palette, size: ArtworkSize = 'cover') =>
  `/artwork/${motif}.${palette}.${size}.png` as const;
