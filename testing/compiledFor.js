/** The app as Metro would compile it for this platform. */
module.exports = (platform) => ({
  '\\.[cm]?[jt]sx?$': [
    '<rootDir>/testing/transformer.js',
    { caller: { name: 'metro', bundler: 'jest', platform, supportsReactCompiler: true } },
  ],
});
