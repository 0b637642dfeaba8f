import { calculatesStepUpOptions } from './calculatesStepUpOptions';

const ALL = ['SmsOtp', 'CsVideo', 'ADoSFace', 'ADoS'];

test.each([
  ['no preference gives the default order', [], ALL, ALL, ['ADoSFace', 'CsVideo', 'SmsOtp']],
  ['a preference keeps its order and hides the rest', ['SmsOtp', 'ADoSFace'], ALL, ALL, ['SmsOtp', 'ADoSFace']],
  ['what is not offered is dropped', [], ['SmsOtp'], ALL, ['SmsOtp']],
  ['what is not enabled is dropped', ['ADoSFace', 'CsVideo'], ALL, ['CsVideo'], ['CsVideo']],
  ['the passcode is no step-up, and preferring it brings back no default', ['ADoS'], ALL, ALL, []],
])('%s', (_, preferred, available, enabled, expected) => {
  expect(calculatesStepUpOptions(preferred, available, enabled)).toEqual(expected);
});
