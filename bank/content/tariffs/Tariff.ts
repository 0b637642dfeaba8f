import type { Wording } from '../DomainContent.ts';

interface Fee {
  readonly title: Wording;
  readonly value: string | Wording;
  readonly description: Wording;
}

export interface Tariff {
  readonly id: string;
  readonly title: Wording;
  readonly sections: readonly { id: string; title: Wording; items: readonly Fee[] }[];
}

type Pair = [en: string, zh: string];

export const FREE: Wording = { en: 'Free', zh: '免費' };

export const fee = (title: Pair, value: Fee['value'], description: Pair): Fee => ({
  title: { en: title[0], zh: title[1] },
  value,
  description: { en: description[0], zh: description[1] },
});

export const upTo = (rate: string): Wording => ({ en: `Up to ${rate}`, zh: `最高 ${rate}` });
