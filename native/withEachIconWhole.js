const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, IOSConfig, withAndroidManifest, withFinalizedMod } = require('expo/config-plugins');

/**
 * What `expo-alternate-app-icons` leaves out; it stands behind this plugin in the list, and so runs before it.
 * On Android a chosen icon takes the main activity's place, and has to open all that the activity opens. On iOS the
 * stores refuse an icon that could be transparent, which resizing makes of it.
 */
module.exports = function withEachIconWhole(config, names) {
  const withLinks = withAndroidManifest(config, (mod) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    for (const alias of application['activity-alias'] ?? []) alias['intent-filter'] = activity['intent-filter'];
    return mod;
  });

  return withFinalizedMod(withLinks, [
    'ios',
    (mod) => {
      const { projectRoot } = mod.modRequest;
      const pictures = join(IOSConfig.Paths.getSourceRoot(projectRoot), 'Images.xcassets');
      for (const name of names) {
        copyFileSync(
          join(projectRoot, `native/icons/icon${name}.png`),
          join(pictures, `${name}.appiconset`, `icon${name}.png`),
        );
      }
      return mod;
    },
  ]);
};
