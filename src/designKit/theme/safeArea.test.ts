/*
 * Checks that the bottom paddings of four modules each exceed the height of Android's navigation
 * bar.
 */
import { createScreenDimensions } from './screenDimensions';

const NAVIGATION_BAR = 48;

test('footers and sheets end above the buttons of Android’s navigation bar', async () => {
  // The inset and the platform are read once, while `safeArea` loads. So the module registry is
  // emptied and both are replaced before the dynamic imports; a static import would have fixed the
  // values too early.
  jest.resetModules();
  jest.doMock('react-native-safe-area-context', () => ({
    initialWindowMetrics: { insets: { bottom: NAVIGATION_BAR } },
  }));
  jest.replaceProperty((await import('react-native')).Platform, 'OS', 'android');
  const { SAFE_AREA_BOTTOM_PADDING } = await import('./safeArea');
  const { CONTENT_PADDING_BOTTOM } = await import('#/designKit/blurModal/geometry');
  const { getKRVDrawerContentBottomMargin } = await import('#/designKit/drawer/geometry');
  const { getSafeAreaBottomPaddingTertiaryButton } = await import('#/designKit/userInputTemplate/footerStyles');
  const { getResponsiveValue, selectOnScreenHeightSize } = createScreenDimensions(360, 640, 2);

  const paddings = [
    SAFE_AREA_BOTTOM_PADDING,
    CONTENT_PADDING_BOTTOM,
    getKRVDrawerContentBottomMargin(getResponsiveValue),
    getSafeAreaBottomPaddingTertiaryButton(selectOnScreenHeightSize),
  ];

  // Comparing the failing paddings with an empty list shows their values when the test fails.
  // Exactly 48 fails too.
  expect(paddings.filter((padding) => padding <= NAVIGATION_BAR)).toEqual([]);
});
