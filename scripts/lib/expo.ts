/*
 * Starts Expo's command line in the project's root, with the Node that is already running.
 */
import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { join } from 'node:path';
import { ROOT } from './paths.ts';

/**
 * Later entries win: the caller's env over the fixed settings, those over process.env, and that
 * over the 'dev' default.
 */
export function spawnExpo(args: string[], { env, ...options }: SpawnOptions = {}): ChildProcess {
  return spawn(process.execPath, [join(ROOT, 'node_modules/expo/bin/cli'), ...args], {
    cwd: ROOT,
    env: {
      EXPO_PUBLIC_APP_ENV: 'dev',
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_TYPESCRIPT_SETUP: '1',
      ...env,
    },
    ...options,
  });
}
