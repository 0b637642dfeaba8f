/** Where a purchase belongs, by merchant. Any other is shopping. */
export const MERCHANT_CATEGORIES = new Map([
  ['Harbour Fresh Market', 'Groceries'],
  ['Pier Seven Coffee', 'FoodDrinks'],
  ['Golden Dumpling House', 'FoodDrinks'],
  ['City Transit Top-up', 'TransportAuto'],
  ['Peak Yoga Studio', 'Wellness'],
  ['Lantern Cinema', 'Entertainment'],
  ['Zephyr Air', 'Travel'],
  ['Harbour Language School', 'Education'],
]);
