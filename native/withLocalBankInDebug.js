const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withFinalizedMod, withXcodeProject } = require('expo/config-plugins');

const DEBUG_PLIST = 'Debug-Info.plist';
const NO_LOCAL_NETWORK = /(<key>NSAllowsLocalNetworking<\/key>\s*)<false\/>/;

/**
 * The local bank and the bundler speak plain HTTP. Android allows that in its debug manifests; iOS has one
 * property list for all builds, so its debug build gets a copy of its own that does.
 */
module.exports = function withLocalBankInDebug(config) {
  const withDebugSetting = withXcodeProject(config, (mod) => {
    const [, target] = IOSConfig.Target.findFirstNativeTarget(mod.modResults);
    const [, debug] = IOSConfig.XcodeUtils.getBuildConfigurationForListIdAndName(mod.modResults, {
      configurationListId: target.buildConfigurationList,
      buildConfiguration: 'Debug',
    });
    debug.buildSettings.INFOPLIST_FILE = `"${mod.modRequest.projectName}/${DEBUG_PLIST}"`;
    return mod;
  });

  return withFinalizedMod(withDebugSetting, [
    'ios',
    (mod) => {
      const folder = IOSConfig.Paths.getSourceRoot(mod.modRequest.projectRoot);
      const release = readFileSync(join(folder, 'Info.plist'), 'utf8');
      writeFileSync(join(folder, DEBUG_PLIST), release.replace(NO_LOCAL_NETWORK, '$1<true/>'));
      return mod;
    },
  ]);
};
