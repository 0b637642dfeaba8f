const { withAppBuildGradle } = require('expo/config-plugins');

const DEBUG_KEYS = '    signingConfigs {\n';
const RELEASE_KEYS = `        release {
            storeFile System.getenv('ANDROID_KEYSTORE') ? file(System.getenv('ANDROID_KEYSTORE')) : null
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }
`;
const SIGNED_WITH_DEBUG_KEY = /(\n {8}release \{(?:\n\s*\/\/[^\n]*)*\n\s*signingConfig signingConfigs\.)debug/;
const REFUSAL = `
gradle.taskGraph.whenReady { graph ->
    def missing = ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS', 'ANDROID_KEY_PASSWORD'].findAll { !System.getenv(it) }
    if (missing && graph.allTasks.any { it.project == project && it.name ==~ /(package|sign|bundle|assemble)Release(Bundle)?/ }) {
        throw new GradleException("A release is signed with the bank's own key. Set " + missing.join(', ') + '.')
    }
}
`;

/** The template signs releases with a key that everybody has. Ours comes from the environment, or there is no release. */
module.exports = function withReleaseSigning(config) {
  return withAppBuildGradle(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(REFUSAL)) return mod;
    if (!contents.includes(DEBUG_KEYS) || !SIGNED_WITH_DEBUG_KEY.test(contents)) {
      throw new Error('The Android project no longer signs releases as this plugin expects.');
    }
    mod.modResults.contents =
      contents.replace(SIGNED_WITH_DEBUG_KEY, '$1release').replace(DEBUG_KEYS, DEBUG_KEYS + RELEASE_KEYS) + REFUSAL;
    return mod;
  });
};
