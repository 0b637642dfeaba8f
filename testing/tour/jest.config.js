const { preset, testTimeout, maxWorkers, workerGracefulExitTimeout, ...shared } = require('../../jest.config');
const compiledFor = require('../compiledFor');

const rootDir = require('node:path').join(__dirname, '../..');

// Chosen tables are walked in one go.
const parts = process.env.TOUR_TABLES ? '1' : '*';

const projectOf = (platform) => ({
  ...shared,
  displayName: platform,
  rootDir,
  preset: `jest-expo/${platform}`,
  testMatch: [`<rootDir>/testing/tour/parts/${parts}.tour.ts`],
  setupFiles: [...shared.setupFiles, '<rootDir>/testing/tour/hermes.ts'],
  transform: compiledFor(platform),
});

module.exports = {
  rootDir,
  projects: ['ios', 'android'].map(projectOf),
  // The app stays loaded from leg to leg, and each leg leaves something behind.
  workerIdleMemoryLimit: '1GB',
  testTimeout: 3 * testTimeout,
  // The app is never shut down on a phone either, and keeps its timers and its socket.
  forceExit: true,
};
