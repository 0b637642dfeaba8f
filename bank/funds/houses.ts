import type { Wording } from '../content/DomainContent.ts';

export const HOUSES = {
  quillmere: { en: 'Quillmere', zh: '昆美雅' },
  orsano: { en: 'Orsano', zh: '奧薩諾' },
  larkhaven: { en: 'Larkhaven', zh: '雀灣' },
  pellwyn: { en: 'Pellwyn', zh: '珀雲' },
  halvere: { en: 'Halvere', zh: '哈維爾' },
} satisfies Record<string, Wording>;

export type House = keyof typeof HOUSES;
