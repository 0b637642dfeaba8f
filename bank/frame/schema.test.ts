import assert from 'node:assert/strict';
import { test } from 'node:test';
import { domains } from '../domains.ts';
import type { Domain } from './domain.ts';
import { buildBankSchema } from './schema.ts';

test('a second resolver for a field stops the start', () => {
  const rival: Domain = { name: 'rival', resolvers: { Query: { deviceIpAddress: () => '10.0.0.1' } } };
  assert.throws(() => buildBankSchema([...domains, rival]), /Both base and rival resolve Query.deviceIpAddress/);
});
