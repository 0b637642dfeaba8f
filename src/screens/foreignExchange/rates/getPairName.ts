import type { SavedRate } from '#/store/deposits/depositsSlice';

export const getPairName = ({ buyCurrency, sellCurrency }: SavedRate) => `${buyCurrency}/${sellCurrency}`;
