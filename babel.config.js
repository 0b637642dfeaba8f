module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    './scripts/codegen/inlineEnums.cjs',
    // Jest runs modules as CommonJS, where `import()` has to become a `require`.
    ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : []),
  ],
});
