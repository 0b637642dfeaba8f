import assert from 'node:assert/strict';
import { test } from 'node:test';
import { soundOf } from './soundOf.ts';

test('a name is the same in whatever letters, characters and company it looks so', () => {
  for (const [name = '', ...looksLikeIt] of [
    ['Landlord', 'LandIord', 'Lаndlоrd', 'landl0rd.', '𝐋andlord', 'Landlord 🏠', 'Landlord (new)', '(Landlord)'],
    ['Lam Tai Man', 'Larn Tai Man', 'LAM TAl MAN', 'Lаm Таi Маn'],
    ['黃國強', '黄国强', '黃國強（新）'],
    ['衞生署', '衛生署', '卫生署'],
    ['🏠', '🏠️ '],
    ['***', ' * ** '],
  ])
    for (const other of looksLikeIt) assert.equal(soundOf(other), soundOf(name), `${other} for ${name}`);

  const differ = [
    'Chan Tai Man',
    'Chan Tai Man Peter',
    'Chan Tai Ming',
    '陳大文',
    '陳大明',
    'Flat 2',
    'Flat 3',
    '🏠',
    '🚗',
    '***',
    '!!!',
  ];
  assert.equal(new Set(differ.map(soundOf)).size, differ.length);
  assert.equal(soundOf(' - '), '', 'no name at all');
});
