import { scanFromURLAsync } from 'expo-camera';
import { File } from 'expo-file-system';
import { encode } from 'jpeg-js';
import { create } from 'qrcode';
import { readCodeInPicture } from './readCodeInPicture';

jest.mock('expo-camera', () => ({ scanFromURLAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({ File: jest.fn() }));
jest.mock('#/platform/filePicker/saveAsJpeg', () => ({ saveAsJpeg: async () => 'file:///copy.jpg' }));
jest.mock('#/platform/filePicker/pickedFiles', () => ({ pickedFiles: { remove: async () => {} } }));

const SCALE = 8;
const MARGIN = 4;

function drawCode(text: string): Uint8Array {
  const { size, data } = create(text, {}).modules;
  const side = (size + 2 * MARGIN) * SCALE;
  const moduleAt = (pixel: number) => Math.floor(pixel / SCALE) - MARGIN;
  const pixels = Array.from({ length: side * side }, (_, pixel) => {
    const [column, row] = [moduleAt(pixel % side), moduleAt(pixel / side)];
    const isInside = Math.min(column, row) >= 0 && Math.max(column, row) < size;
    const shade = isInside && data[row * size + column] ? 0 : 255;
    return [shade, shade, shade, 255];
  });
  return encode({ data: Uint8Array.from(pixels.flat()), width: side, height: side }, 90).data;
}

test('a phone without Google’s store finds the code in a picture, too', async () => {
  jest.mocked(scanFromURLAsync).mockRejectedValue(new Error('Barcode scanning requires Google Play Services.'));
  const picture = drawCode('a payment code');
  jest.mocked(File).mockImplementation(() => Object.create({ bytes: async () => picture }));
  expect(await readCodeInPicture('file:///photo.png')).toBe('a payment code');
});
