const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

if (process.env.NODE_ENV === 'production' && !process.env.EXPO_PUBLIC_APP_ENV) {
  throw new Error('A release must name its environment: set EXPO_PUBLIC_APP_ENV to "dev", "stg" or "prod".');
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
  // One copy, whether it is imported or required: the store switches on a setting in the copy that the toolkit uses.
  if (name === 'immer') return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
