// What only the phones need. It stands apart from app.json, which the app reads and so carries along.
const permissionTexts = require('./native/permissionTexts.json');
const alternateIcons = require('./native/alternateIcons.json');
const privacyManifests = require('./native/privacyManifest.json');
const ownLinks = require('./src/core/config/ownLinks.json');
const universalLinkTypes = require('./src/core/links/universalLinkTypes.json');

const BRAND_COLOR = '#00756B';
const MARK = './native/icons/mark.png';
const OUTSIDE_SCHEMES = ['mailto', 'tel', 'whatsapp'];

/** Staging stands beside production on a phone, as an app of its own. */
const isStaging = process.env.EXPO_PUBLIC_APP_ENV === 'stg';
const APP_ID = isStaging ? 'hk.kivbank.app.stg' : 'hk.kivbank.app';
const LOOK = isStaging ? 'Ink' : '';
const ICON = `./native/icons/icon${LOOK}.png`;
const ICON_MARK = `./native/icons/mark${LOOK}.png`;
const ICON_GROUND = isStaging ? alternateIcons.Ink.ground : BRAND_COLOR;

/** The stores take each number once. */
const buildNumber = Number(process.env.BUILD_NUMBER ?? 1);
if (!Number.isInteger(buildNumber) || buildNumber < 1)
  throw new Error('BUILD_NUMBER must be a whole number from 1 on.');

const { scheme, hosts: linkHosts } = ownLinks[isStaging ? 'stg' : 'prod'];
const hosts = Object.values(linkHosts);
const { en } = permissionTexts;

/** Of the bank's own site only some paths are the app's: on the others stand fees, terms and the way to the store. */
const dataOf = (host) =>
  host === linkHosts.web
    ? Object.values(universalLinkTypes).map((path) => ({ scheme: 'https', host, pathPrefix: `/${path}` }))
    : [{ scheme: 'https', host }];

module.exports = ({ config }) => ({
  ...config,
  name: isStaging ? `${config.name} Staging` : config.name,
  scheme,
  icon: ICON,
  locales: Object.fromEntries(Object.entries(permissionTexts).map(([language, ios]) => [language, { ios }])),
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber: String(buildNumber),
    // The app encrypts only to protect its own traffic, logins and data.
    config: { usesNonExemptEncryption: false },
    privacyManifests,
    associatedDomains: hosts.map((host) => `applinks:${host}`),
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      LSApplicationQueriesSchemes: OUTSIDE_SCHEMES,
      NSPhotoLibraryAddUsageDescription: en.NSPhotoLibraryAddUsageDescription,
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: false },
    },
  },
  android: {
    package: APP_ID,
    versionCode: buildNumber,
    allowBackup: false,
    adaptiveIcon: { foregroundImage: ICON_MARK, monochromeImage: ICON_MARK, backgroundColor: ICON_GROUND },
    // The modules bring the others themselves.
    permissions: ['BLUETOOTH_CONNECT', 'POST_NOTIFICATIONS'],
    blockedPermissions: [
      'READ_MEDIA_IMAGES',
      'SYSTEM_ALERT_WINDOW',
      'WRITE_CONTACTS',
      'com.google.android.gms.permission.AD_ID',
    ],
    intentFilters: hosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: dataOf(host),
    })),
  },
  plugins: [
    // The app speaks no language that runs from right to left, so it isn't mirrored on a phone that does.
    ['expo-localization', { supportsRTL: false, allowDynamicLocaleChangesAndroid: false }],
    ['expo-secure-store', { faceIDPermission: en.NSFaceIDUsageDescription }],
    ['expo-local-authentication', { faceIDPermission: en.NSFaceIDUsageDescription }],
    [
      'expo-camera',
      { cameraPermission: en.NSCameraUsageDescription, microphonePermission: en.NSMicrophoneUsageDescription },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: en.NSLocationWhenInUseUsageDescription,
        locationFullAccuracyPermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    ['expo-contacts', { contactsPermission: en.NSContactsUsageDescription }],
    ['expo-image-picker', { photosPermission: en.NSPhotoLibraryUsageDescription }],
    ['expo-tracking-transparency', { userTrackingPermission: en.NSUserTrackingUsageDescription }],
    ['expo-notifications', { icon: './native/icons/notification.png', largeIcon: ICON, color: BRAND_COLOR }],
    ['expo-splash-screen', { image: MARK, imageWidth: 200, backgroundColor: '#0F1C24' }],
    ['./native/withEachIconWhole', Object.keys(alternateIcons)],
    [
      'expo-alternate-app-icons',
      Object.entries(alternateIcons).map(([name, { ground }]) => ({
        name,
        ios: `./native/icons/icon${name}.png`,
        android: { foregroundImage: `./native/icons/mark${name}.png`, backgroundColor: ground },
      })),
    ],
    ['./native/withOutsideApps', OUTSIDE_SCHEMES],
    './native/withLinksOpenedOnce',
    './native/withLocalBankInDebug',
    './native/withoutCloudCopies',
    './native/withReleaseSigning',
  ],
});
