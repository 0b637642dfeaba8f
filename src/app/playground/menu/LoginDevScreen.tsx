/*
 * Renders a developer menu with a customer search, test buttons, links to playground screens,
 * switches and facts about the build. The switches hold no state of their own: locale, look and
 * icon are read from the store or the icon hook, and a press asks for a change that comes back the
 * same way. Only the scanning flag is local, raised around the Jumio call. The overlay it shows is
 * a sibling of the page and not a child, so it can cover the whole of it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { Tagger } from '#/core/analytics/Tagger';
import { AppsFlyerClass } from '#/core/analytics/vendors/AppsFlyerClass';
import { config } from '#/core/config/config';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { setEnableKivPlusDarkMode, setMaliciousApps } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { SupportedLanguages } from '#/core/texts/languages';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { changeLocale } from '#/domain/customer/setLocale';
import { APP_ICON_NAMES } from '#/platform/appIcons/appIconPictures';
import { copyText } from '#/platform/clipboard/copyText';
import { uuid } from '#/platform/crypto/random';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { DocumentCapture } from '#/screens/onboarding/identity/DocumentCapture';
import { ZolozService } from '#/screens/onboarding/identity/scanners';
import { useAppIcon } from '#/screens/settings/general/appearance/useAppIcon';
import { CustomerLookup } from './CustomerLookup';
import { DebugItem } from './DebugItem';
import { DevSection } from './DevSection';
import { developmentTaggings } from './developmentTaggings';
import { FeatureButtonItem } from './FeatureButtonItem';
import { FeatureToggleItem } from './FeatureToggleItem';
import { initAndStartJumioSdk, startJumioSdk } from './startJumioSdk';

/**
 * Button text and route of each playground, in the order shown. `as const` keeps each pair a tuple
 * of literal types, so the route reaches the navigation call as a known name and not as a plain
 * string. The route is also the React key, so it may be listed only once.
 */
const PLAYGROUNDS = [
  ['Amounts', Routes.AmountPlaygroundScreen],
  ['Background blur', Routes.BackgroundBlurScreen],
  ['Calculator', Routes.CalculatorPlaygroundScreen],
  ['Files and animation', Routes.FEEPlaygroundScreen],
  ['Geolocation', Routes.GeolocationPlaygroundScreen],
  ['Icons', Routes.IconPlaygroundScreen],
  ['Image marker', Routes.ImageMarkerPlaygroundScreen],
  ['PDF', Routes.PDFTermsAndConditionsScreen],
  ['QR codes', Routes.QRCodePlaygroundScreen],
  ['Screen transitions', Routes.ScreenTransitionDemo],
  ['Sharing', Routes.SharePlaygroundScreen],
  ['Wallet cards', Routes.WalletCardPlaygroundScreen],
  ['Insurance', Routes.InsurancePlaygroundScreen],
  ['Investments', Routes.InvestmentPlaygroundScreen],
  ['Lending', Routes.LendingPlaygroundScreen],
  ['Account data sharing', Routes.IADSTestScreen],
] as const;

const trackTestEvent = () => Tagger.track(developmentTaggings.debug_action_clicked);

/**
 * Both values are asked for at once and the alert waits for the two of them; if either call
 * rejects, no alert is shown. A value that is undefined is absent from the text, since
 * `JSON.stringify` leaves such keys out.
 */
async function onPressAppsFlyerData() {
  const appsFlyer = AppsFlyerClass.getInstance();
  const [conversionData, appsFlyerId] = await Promise.all([appsFlyer.getConversionData(), appsFlyer.getAppsFlyerId()]);
  await showSystemAlert({
    title: 'AppsFlyer Data',
    message: JSON.stringify({ appsFlyerId, conversionData }, null, 2),
    confirmLabel: 'OK',
  });
}

/**
 * The text is awaited before the dialog is asked for, so a rejected call opens none.
 */
async function showZolozMetaInfo() {
  await showSystemAlert({ title: 'Zoloz', message: await ZolozService.getMetaInfo(), confirmLabel: 'OK' });
}

/** Tools for a build under development. Its texts are for developers, and in English only. */
export function LoginDevScreen() {
  const dispatch = useTypedDispatch();
  const customerId = useTypedSelector((state) => state.auth.customerId);
  // True for `ZhHant` alone; any other locale shows the switch as off.
  const isChinese = useTypedSelector((state) => state.app.locale === SupportedLanguages.ZhHant);
  const isKivPlus = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  const appIcon = useAppIcon();
  const [isScanning, setIsScanning] = useState(false);

  // Scans under a fresh reference and shows the raw result as JSON. The overlay stays up until the
  // alert is answered and any copying is finished, because the flag is cleared only in `finally`,
  // which also takes the overlay down when the scan throws.
  async function onStartJumio() {
    setIsScanning(true);
    try {
      const reference = `dev-app-test-${uuid()}`;
      const result = JSON.stringify(await dispatch(startJumioSdk(initAndStartJumioSdk, reference)));
      const isClosed = await showSystemAlert({
        title: 'Jumio IDV instant result',
        message: result,
        confirmLabel: 'Copy and close',
      });
      // A falsy answer from the alert leaves the clipboard as it was.
      if (isClosed) await copyText(result);
    } finally {
      setIsScanning(false);
    }
  }

  // Matching against the known names turns a missing or unknown icon into `Default` and narrows
  // the type to one that `indexOf` accepts.
  const activeIcon = APP_ICON_NAMES.find((name) => name === appIcon.activeIcon) ?? 'Default';
  // Steps to the following icon and wraps round after the last: with three names, index 2 gives (2
  // + 1) % 3 = 0. An empty list would give NaN and so no name, in which case the icon row is not
  // drawn.
  const nextIcon = APP_ICON_NAMES[(APP_ICON_NAMES.indexOf(activeIcon) + 1) % APP_ICON_NAMES.length];

  // The Chinese switch drops the value it is given and dispatches `changeLocale()` bare, so its
  // position follows the locale in the store; the KivPlus switch passes its value on.
  return (
    <>
      <SettingsPage title="Developer menu">
        <View style={styles.fullWidth}>
          <CustomerLookup />
          <DevSection title="Tests" centerContent>
            <View style={styles.row}>
              <Button size="SM" label="Jumio" onPress={onStartJumio} />
              <Button size="SM" label="AppsFlyer" onPress={onPressAppsFlyerData} />
              <Button size="SM" label="Test event" onPress={trackTestEvent} />
            </View>
          </DevSection>
          <DevSection title="Playgrounds">
            <View style={styles.playgrounds}>
              {PLAYGROUNDS.map(([label, route]) => (
                <Button
                  key={route}
                  type="secondary"
                  label={label}
                  onPress={() => NavigationService.navigateWithParams(route)}
                />
              ))}
            </View>
          </DevSection>
          <DevSection title="Switches">
            <FeatureToggleItem label="Chinese" value={isChinese} onToggle={() => void dispatch(changeLocale())} />
            <FeatureToggleItem
              label="KivPlus look"
              value={isKivPlus}
              onToggle={(isOn) => void dispatch(setEnableKivPlusDarkMode(isOn))}
            />
            {appIcon.isSupported && nextIcon && (
              <FeatureButtonItem
                label={`App icon: ${activeIcon}`}
                buttonLabel={nextIcon}
                onPress={() => void appIcon.setAppIcon({ iconName: nextIcon, shouldLogEvent: false })}
              />
            )}
            <FeatureButtonItem label="Zoloz meta info" buttonLabel="Show" onPress={showZolozMetaInfo} />
            <FeatureButtonItem
              label="A malicious app is found"
              buttonLabel="Lock the app"
              onPress={() => void dispatch(setMaliciousApps(['Sample app']))}
            />
          </DevSection>
          <DevSection title="This build">
            <DebugItem title="Environment" text={`${config.envName} ${config.appVersion}`} />
            <DebugItem title="Bank" text={config.gqlUrls.apiHost} showCopyBtn />
            <DebugItem title="Customer" text={customerId ?? ''} showCopyBtn />
          </DevSection>
        </View>
      </SettingsPage>
      {isScanning && (
        <View style={styles.overlay}>
          <LoadingWheel color={Colors.Primary.white} />
        </View>
      )}
      <DocumentCapture />
    </>
  );
}

/**
 * The negative margin widens the column by `Spacings.L` on either side. The sections and the
 * customer search add the same amount back as padding, so the grey bands reach further out while
 * the content stays in line.
 */
const styles = StyleSheet.create({
  fullWidth: { gap: Spacings.M, marginHorizontal: -Spacings.L },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S },
  playgrounds: { gap: Spacings.XS },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorOfOpacity(Colors.Primary.black, 0.75),
  },
});
