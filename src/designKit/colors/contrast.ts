import { Colors } from './Colors';
import { getChannels } from './colorOfOpacity';

function getLuminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = (getChannels(color) ?? []).map((channel) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1 (none) to 21. Text needs 4.5. */
export function getContrast(first: string, second: string): number {
  const luminances = [getLuminance(first), getLuminance(second)];
  return (Math.max(...luminances) + 0.05) / (Math.min(...luminances) + 0.05);
}

export function isDarkColor(color: string): boolean {
  if (color === Colors.Primary.transparent || color === 'transparent') return false;
  return getContrast(color, Colors.Primary.white) > getContrast(color, Colors.Primary.black);
}
