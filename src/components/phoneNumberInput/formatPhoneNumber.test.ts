import { getCountries, getCountryCallingCode } from 'libphonenumber-js/min';
import { formatPayeeAddress, formatPhoneNumber, splitFormattedPhoneNumber } from './formatPhoneNumber';

test('equal numbers read the same, masked ones keep their shape', () => {
  expect([formatPhoneNumber('852', '91234567'), formatPhoneNumber('+852', '9123-4567')]).toEqual([
    '+852 9123 4567',
    '+852 9123 4567',
  ]);
  expect(formatPhoneNumber('+86', '1380*******')).toBe('+86 138 0*** ****');
});

test.each(['+852-91234567', '+852 9123 4567', '+85291234567', '85291234567', '9123 4567'])('%p is split', (text) => {
  expect(splitFormattedPhoneNumber(text)).toEqual({ countryCode: '+852', number: '91234567' });
});

test.each([
  ['+852 55500201', '+852 5550 0201'],
  ['+86 13800138000', '+86 138 0013 8000'],
  ['6210045518207733', '6210045518207733'],
  ['ann@example.com', 'ann@example.com'],
])('the address %p reads %p', (address, text) => {
  expect(formatPayeeAddress(address)).toBe(text);
});

test('every dialling code is found without a separator', () => {
  const codes = getCountries().map((country) => `+${getCountryCallingCode(country)}`);
  expect(codes.map((code) => splitFormattedPhoneNumber(`${code}5551234`).countryCode)).toEqual(codes);
});
