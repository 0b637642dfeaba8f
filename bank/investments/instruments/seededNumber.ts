/** A number from 0 up to 1 that is always the same for an instrument and a purpose. */
export function seededNumber(ric: string, purpose: string): number {
  let hash = 2166136261;
  for (const character of `${purpose} ${ric}`) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}
