/** Symbol, English and Chinese name, price in US dollars. */
export const VIRTUAL_ASSETS = [
  ['BTC', 'Bitcoin', '比特幣', '61480'],
  ['ETH', 'Ether', '以太幣', '2934.5'],
  ['SKN', 'Skein', null, '4.82'],
  ['TARN', 'Tarn', '塔恩', '0.1374'],
] as const;
