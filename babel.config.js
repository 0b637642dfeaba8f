module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest runs modules as CommonJS, where `import()` has to become a `require`.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
