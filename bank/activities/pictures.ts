import { setting } from '../content/texts.ts';
import type { ContentTexts } from '../frame/domain.ts';

/** Each picture's motif, for `npm run contentPictures`. */
export const LAISEE_COVERS = {
  cny202501: 'snake',
  cny202502: 'tangerine',
  cny202503: 'firecracker',
  cny202504: 'cherry-blossom',
  cny202505: 'coin',
  cny202601: 'horse-face',
  cny202602: 'red-paper-lantern',
  cny202603: 'peach',
  cny202604: 'tropical-fish',
  cny202605: 'dragon-face',
};

export const MERCHANT_LOGOS = {
  airline: 'airplane',
  coffee: 'hot-beverage',
  electronics: 'laptop',
  furniture: 'couch-and-lamp',
  hotel: 'maple-leaf',
  music: 'headphone',
  noodles: 'steaming-bowl',
  power: 'high-voltage',
  broadband: 'satellite-antenna',
  card: 'credit-card',
  estate: 'office-building',
  gas: 'fire',
  tax: 'classical-building',
  water: 'droplet',
  taxi: 'taxi',
};

export const pictureTexts: ContentTexts = Object.fromEntries([
  ...Object.keys(LAISEE_COVERS).flatMap((id) => [
    [`payment.sendLaisee.background.${id}`, setting(`/static/laisee/${id}.png`)],
    [`payment.sendLaisee.background.${id}.pair`, setting(`/static/laisee/${id}-pair.png`)],
  ]),
  ...Object.keys(MERCHANT_LOGOS).map((id) => [
    `transactions.merchantLogo.${id}`,
    setting(`/static/merchants/${id}.png`),
  ]),
]);
