/*
 * Guards the icon names and the font behind them, then checks how one icon is drawn. The generated
 * glyph map is compared with the table of drawings it is built from, so a change to the table
 * without a rebuilt font shows up here.
 */
import { render, screen } from '@testing-library/react-native';
import glyphMap from '#/assets/fonts/iconGlyphs.json';
import { Colors } from '#/designKit/colors/Colors';
import { ICON_DRAWINGS } from '../../../scripts/iconDrawings';
import { Icon } from './Icon';
import { isKivIcon, KivIconNameList } from './KivIconName';

// Content and the server send these names, so the compiler would not notice one going missing.
const NAMES_IN_USE = `
  add addMoney adHoc alert arrow atmCashWithdrawal balanceTransfer bank bankTransfer billSwitch borrow
  cameraFlip cardDetailView cashLoan chat chevronBack ChevronDoubleUp chevronDown chevronForward clear close
  copy CorePortfolio credit creditCard creditLimitIncrease currencies date dismiss dispute dynamic edit endCall
  error errorCircle exclamation faceID feesCharges file filter gift giftsDonations goals hamburger help2
  Homecontent hongKong idCard insight insurance investCrypto investmentFunds investments IPO laisee language
  lockOn Lumen mobile moreHz moreInfo mute newYearsEve order Paycation peerPeer people photoGallery qrCode
  recurring recurringPayment Remit rewards risk salary scan search searchHistory setAGoal share speaker
  splitInstalments statement Stocks tap tick timeDeposit timer topUp trash travel user utilities workout Zephyr
  star governmentTransfer chevronUp hidePassword seePassword promotions link videoPlay
  investmentMutualFundTrading fpsEn fpsTc`;

// The names that fail are collected, so a failure lists all the missing ones at once.
test('every name in use has a glyph', () => {
  expect(
    NAMES_IN_USE.trim()
      .split(/\s+/)
      .filter((name) => !isKivIcon(name)),
  ).toEqual([]);
});

test('the font has been built from the present table', () => {
  // Compares order as well as content.
  expect(KivIconNameList).toEqual(Object.keys(ICON_DRAWINGS));
  for (const name of KivIconNameList) {
    // Several names may share one glyph. Two names must have the same code point exactly when they
    // have the same drawing, which catches both a lost alias and two drawings on one code.
    const sharingItsGlyph = KivIconNameList.filter((other) => glyphMap[other] === glyphMap[name]);
    expect(sharingItsGlyph).toEqual(KivIconNameList.filter((other) => ICON_DRAWINGS[other] === ICON_DRAWINGS[name]));
  }
});

// Names are case-sensitive, and "constructor" is inherited by plain objects without being a glyph.
test.each(['remit', 'Tick', '', 'constructor', null])('%p is no icon', (name) => {
  expect(isKivIcon(name)).toBe(false);
});

test('an icon is a small black glyph that screen readers skip', async () => {
  await render(<Icon name="tick" forceWidthHeight ml="S" testID="icon" />);

  // The default query passes over hidden elements, so null here means that the icon is hidden, not
  // that it is absent; the next query includes them.
  expect(screen.queryByTestId('icon')).toBeNull();
  const icon = screen.getByTestId('icon', { includeHiddenElements: true });
  expect(icon).toHaveTextContent(String.fromCodePoint(glyphMap.tick));
  expect(icon).toHaveStyle({ fontSize: 12, width: 12, height: 12, marginLeft: 8, color: Colors.Primary.black });
});
