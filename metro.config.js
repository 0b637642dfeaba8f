const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

if (process.env.NODE_ENV === 'production' && !process.env.EXPO_PUBLIC_APP_ENV) {
  throw new Error('A release must name its environment: set EXPO_PUBLIC_APP_ENV to "dev", "stg" or "prod".');
}

const isForCustomers = process.env.NODE_ENV === 'production' && process.env.EXPO_PUBLIC_APP_ENV === 'prod';
const vendorModules = path.resolve(__dirname, process.env.KIV_VENDOR_MODULES ?? 'src/app/vendorModules.ts');
if (isForCustomers) {
  const settings = readFileSync(path.join(__dirname, 'src/core/config/deployed.ts'), 'utf8').match(/EXPO_PUBLIC_\w+/g);
  const linked = readFileSync(vendorModules, 'utf8');
  const missing = [
    ...new Set(settings.filter((name) => !process.env[name])),
    ...require('./src/platform/standIns/neededModules.json').filter(
      (name) => !new RegExp(`\\b${name}\\b`).test(linked),
    ),
  ];
  if (missing.length > 0)
    throw new Error(`A production build needs these settings and modules: ${missing.join(', ')}.`);
}

const config = getDefaultConfig(__dirname);

// Public variables are written into the transformed code, so each set of them needs its own cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// A module runs when it is first used, not when it is imported, so the start pays only for what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.blockList = [config.resolver.blockList ?? [], /\/\.(cache|local-bank)\//].flat();

// The kit's gallery and the benchmark's empty page are built like the app, from an entry of their own.
const entry = process.env.KIV_ENTRY;

config.resolver.resolveRequest = (context, name, platform) => {
  if (entry && name === './src/app/main')
    return context.resolveRequest(context, path.resolve(__dirname, entry), platform);
  if (isForCustomers) {
    if (name === './vendorModules') return { type: 'sourceFile', filePath: vendorModules };
    if (/\/(standIn\/|create\w+StandIn$)/.test(name)) return { type: 'empty' };
  }
  // One copy, whether it is imported or required: the store switches on a setting in the copy that the toolkit uses.
  if (name === 'immer') return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
