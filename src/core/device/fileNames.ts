/** The base name, which ends at its first dot. */
export const getFileNameFromPath = (path: string): string => path.replace(/^.*\//, '').replace(/\..*$/, '');

/** Nothing uses it yet. */
export function getShortenFileNameFromPath(path: string): string {
  const name = getFileNameFromPath(path);
  return `${name.slice(0, 5)}...${name.slice(-5)}.${path.slice(path.lastIndexOf('.') + 1)}`;
}

/** Some pickers report a type that does not exist. */
export const fixFileType = (type: string): string => (type === 'image/jpg' ? 'image/jpeg' : type);
