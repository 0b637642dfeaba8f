import { formatDistrictData, parseStreetOrVillage, parseStructuredAddress } from './addressLines';

test.each([
  [
    {
      block: '2',
      estatePhase: 'II',
      estateName: 'Harbour Garden',
      streetNumber: '18',
      streetOrVillageName: 'Hoi Fai Road',
    },
    'Block 2, Phase II, Harbour Garden, 18 Hoi Fai Road',
  ],
  [
    { block: 'Tower 1', buildingName: 'Jade Court', estateName: 'Jade Court', streetNumber: null },
    'Tower 1, Jade Court',
  ],
  [{ block: ' ', streetOrVillageName: 'Tai Om Village' }, 'Tai Om Village'],
])('an address reads as one line', (address, line) => {
  expect(parseStructuredAddress(address)).toBe(line);
});

test('missing and repeated parts leave no trace', () => {
  expect(parseStreetOrVillage({})).toBe('');
  expect(formatDistrictData({ region: 'Hong Kong', district: 'Wan Chai', subdistrict: 'Wan Chai' })).toBe(
    'Wan Chai, Hong Kong',
  );
});
