const TURNS = 2;

/** From -1 to 1, always the same for a place and a seed. */
function turningPoint(place: number, seed: number): number {
  let hash = Math.imul(place ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(Math.round(seed * 1e6) + 1, 0xc2b2ae35);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 31 - 1;
}

/** A line that goes up and down as often as a wave, but as unevenly as a market. `rounds` counts the wave's lengths. */
export function wander(rounds: number, seed: number): number {
  const place = Math.floor(rounds * TURNS);
  const share = (1 - Math.cos(Math.PI * (rounds * TURNS - place))) / 2;
  return turningPoint(place, seed) * (1 - share) + turningPoint(place + 1, seed) * share;
}
