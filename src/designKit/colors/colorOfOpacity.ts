const HEX_COLOR = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
const RGB_COLOR = /^rgba?\(\s*(\d+)[\s,]+(\d+)[\s,]+(\d+)/;

/** Red, green and blue, each 0 to 255. */
export function getChannels(color: string): number[] | undefined {
  const hex = HEX_COLOR.exec(color)?.[1];
  if (hex === undefined) return RGB_COLOR.exec(color)?.slice(1).map(Number);

  const digits = hex.length <= 4 ? hex.replace(/./g, '$&$&') : hex;
  return [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
}

/** The colour with its opacity (0 to 1) replaced. What is neither hex nor rgb comes back as it is. */
export function colorOfOpacity(color: string, opacity: number): string {
  const channels = getChannels(color);
  return channels ? `rgba(${channels.join(', ')}, ${opacity})` : color;
}
