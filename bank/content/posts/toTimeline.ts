/*
 * Turns a timeline worded in two languages into a one-language answer, with its items nested under
 * itemsCollection.
 */
import type { Wording } from '../DomainContent.ts';
import type { Timeline } from './Post.ts';

/**
 * An item that names no envs gets all three.
 */
const ENVIRONMENTS = ['dev', 'stg', 'prod'];

/** As the content service answers. */
export const toTimeline = ({ items, title, ...timeline }: Timeline, language: keyof Wording) => ({
  ...timeline,
  title: title?.[language],
  itemsCollection: {
    items: items.map(({ envs = ENVIRONMENTS, ...item }) => ({
      ...item,
      envs: [...envs],
      title: item.title[language],
      content: item.content?.[language],
    })),
  },
});
