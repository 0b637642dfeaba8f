/*
 * Checks which callback addresses are accepted, and that an accepted one comes back unchanged.
 */
import { config } from '#/core/config/config';
import { readReturnAddress } from './readReturnAddress';

test.each(['https://shop.example/done?order=1', 'shop://done', 'com.shop.app://'])('%s is a way back', (address) => {
  expect(readReturnAddress(address)).toBe(address);
});

test.each([
  'null/done',
  'fps-payment?pay_req_obj=https://thief.example/1&x=',
  `${config.appScheme}fps-payment?pay_req_obj=https://thief.example/1&x=`,
  `https://${config.universalLinkHost}/fps-payment`,
  'http://shop.example/done',
  'https://shop.example@thief.example',
  'JavaScript://%0Aalert(1)',
  ' javascript:alert(1)',
  'intent://scan#Intent;end',
  'tel://1900123456',
  'ms-msdt://id',
])('%s is none', (address) => {
  expect(readReturnAddress(address)).toBeUndefined();
});
