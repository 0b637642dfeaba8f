/*
 * Sets out the composition of a cover for each motif: the land behind, and the things placed on it
 * or hung above it. The table is plain data, built once with `thing` when the module loads.
 * `Record<Motif, …>` ties it to the list of motifs, so one added there doesn't compile until it
 * has an entry here. The artwork route also looks up the first part of a picture's address among
 * these keys, so renaming a key changes which addresses are answered.
 */
import type { Motif } from './artwork.ts';

/** What lies behind the things of a picture. */
export type Land = 'hills' | 'sea' | 'city' | 'table';

/** A drawing of `@iconify-json/fluent-emoji-flat`. Measures are points of a cover, from the middle of its ground. */
export type Thing = {
  /**
   * The icon's name within that set. Its type is any string, so the compiler doesn't notice a
   * misspelt one. It needn't be unique in a picture: `savings` has three coins, told apart only by
   * place and size.
   */
  readonly name: string;
  /**
   * Zero is the middle, and a negative value lies on the other side of it from a positive one. In
   * `travel` the luggage at -14 is nearly central, with the camera at 66 on one side and the map
   * at -88 on the other.
   */
  readonly x: number;
  /**
   * In the same points as `x`, so the two have to be weighed together. The main thing of a picture
   * has mostly 100 to 126, and those around it far less.
   */
  readonly size: number;
  /** How high it hangs above the ground. Without it, it stands there and has a shadow. */
  readonly lift?: number;
  /** In degrees. */
  readonly tilt?: number;
};

/**
 * Spreads `hanging` last, so that a thing without it has no `lift` key at all, which is what makes
 * it stand. A tilt alone doesn't lift it: the red envelope of `gifts` has `tilt: -6` and still
 * stands on the ground. A lift may also be below zero, as with Mount Fuji at -14.
 */
const thing = (name: string, x: number, size: number, hanging: Pick<Thing, 'lift' | 'tilt'> = {}): Thing => ({
  name,
  x,
  size,
  ...hanging,
});

/** Things further back come first. */
export const MOTIFS: Record<Motif, { land: Land; things: readonly Thing[] }> = {
  travel: {
    land: 'hills',
    things: [
      thing('cloud', -118, 46, { lift: 96 }),
      thing('airplane', 92, 62, { lift: 84 }),
      thing('luggage', -14, 104),
      thing('camera', 66, 56),
      thing('world-map', -88, 60),
    ],
  },
  beach: {
    land: 'sea',
    things: [
      thing('sailboat', 104, 44, { lift: 22 }),
      thing('palm-tree', -92, 124),
      thing('umbrella-on-ground', 4, 98),
      thing('tropical-drink', 74, 50),
    ],
  },
  japan: {
    land: 'hills',
    things: [
      thing('mount-fuji', 0, 148, { lift: -14 }),
      thing('cherry-blossom', -126, 40, { lift: 84, tilt: -12 }),
      thing('cherry-blossom', 118, 30, { lift: 98, tilt: 18 }),
      thing('shinto-shrine', -84, 66),
      thing('bullet-train', 84, 64),
    ],
  },
  food: {
    land: 'table',
    things: [
      thing('steaming-bowl', 0, 118),
      thing('dumpling', -96, 60),
      thing('bubble-tea', 92, 76),
      thing('chopsticks', 50, 46, { lift: 92, tilt: 24 }),
    ],
  },
  coffee: {
    land: 'table',
    things: [
      thing('potted-plant', 104, 80),
      thing('hot-beverage', -6, 112),
      thing('croissant', -100, 62),
      thing('cookie', 68, 40),
    ],
  },
  shopping: {
    land: 'city',
    things: [
      thing('t-shirt', -86, 66, { lift: 46, tilt: -8 }),
      thing('shopping-bags', 0, 114),
      thing('running-shoe', 92, 62),
      thing('label', 84, 38, { lift: 90, tilt: 14 }),
    ],
  },
  groceries: {
    land: 'table',
    things: [
      thing('shopping-cart', -8, 112),
      thing('avocado', -98, 52),
      thing('tangerine', 78, 48),
      thing('leafy-green', 120, 52),
    ],
  },
  savings: {
    land: 'hills',
    things: [
      thing('coin', -112, 38, { lift: 84, tilt: -12 }),
      thing('coin', 110, 30, { lift: 98, tilt: 10 }),
      thing('potted-plant', 0, 120),
      thing('money-bag', -86, 66),
      thing('coin', 78, 50),
    ],
  },
  investing: {
    land: 'city',
    things: [
      thing('chart-increasing', -8, 112),
      thing('coin', 82, 52),
      thing('coin', 116, 36),
      thing('magnifying-glass-tilted-left', -98, 58),
    ],
  },
  protection: {
    land: 'hills',
    things: [
      thing('cloud-with-rain', -98, 56, { lift: 88 }),
      thing('house-with-garden', 26, 108),
      thing('umbrella', -66, 86),
      thing('deciduous-tree', 112, 74),
    ],
  },
  home: {
    land: 'table',
    things: [
      thing('framed-picture', -88, 46, { lift: 84 }),
      thing('couch-and-lamp', 0, 122),
      thing('potted-plant', 104, 68),
      thing('teddy-bear', -96, 54),
    ],
  },
  friends: {
    land: 'hills',
    things: [
      thing('balloon', -104, 66, { lift: 62, tilt: -8 }),
      thing('balloon', 112, 54, { lift: 76, tilt: 10 }),
      thing('birthday-cake', 0, 106),
      thing('party-popper', -78, 58),
      thing('wrapped-gift', 80, 60),
    ],
  },
  gifts: {
    land: 'hills',
    things: [
      thing('sparkles', -106, 42, { lift: 86 }),
      thing('sparkles', 110, 30, { lift: 98 }),
      thing('wrapped-gift', 0, 114),
      thing('red-envelope', -86, 64, { tilt: -6 }),
      thing('party-popper', 86, 58),
    ],
  },
  cards: {
    land: 'hills',
    things: [
      thing('sparkles', 108, 40, { lift: 88 }),
      thing('credit-card', -12, 126, { lift: 4, tilt: -10 }),
      thing('mobile-phone', 84, 74),
      thing('coin', -106, 44),
    ],
  },
  health: {
    land: 'hills',
    things: [
      thing('sun-behind-small-cloud', -104, 50, { lift: 88 }),
      thing('bicycle', 0, 122),
      thing('green-apple', -98, 48),
      thing('running-shoe', 98, 56),
    ],
  },
  cinema: {
    land: 'city',
    things: [
      thing('popcorn', 0, 112),
      thing('clapper-board', -88, 66),
      thing('admission-tickets', 88, 58, { tilt: 8 }),
    ],
  },
  city: {
    land: 'city',
    things: [thing('ferry', 6, 116), thing('tram-car', -98, 66), thing('taxi', 102, 58)],
  },
  phone: {
    land: 'hills',
    things: [
      thing('speech-balloon', -88, 58, { lift: 70 }),
      thing('high-voltage', 96, 42, { lift: 80 }),
      thing('mobile-phone', 0, 118),
      thing('headphone', 86, 62),
      thing('key', -84, 44),
    ],
  },
  stars: {
    land: 'hills',
    things: [
      thing('glowing-star', -106, 44, { lift: 84, tilt: -10 }),
      thing('glowing-star', 104, 32, { lift: 98, tilt: 14 }),
      thing('trophy', 0, 112),
      thing('rocket', 86, 64, { lift: 8 }),
      thing('sports-medal', -84, 60),
    ],
  },
};
