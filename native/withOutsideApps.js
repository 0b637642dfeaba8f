const { withAndroidManifest } = require('expo/config-plugins');

/** From Android 11 on, an app is told that nothing opens an address unless it has named the scheme beforehand. */
module.exports = function withOutsideApps(config, schemes) {
  return withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    const others = (queries.intent ?? []).filter(({ data }) => !schemes.includes(data?.[0]?.$['android:scheme']));
    queries.intent = [
      ...others,
      ...schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    ];
    return mod;
  });
};
