import type { Domain } from '../../frame/domain.ts';
import { banners, builtInBannerTexts } from './banners.ts';
import { storyResolvers } from './resolvers.ts';
import { STORIES } from './stories.ts';

/** Serves the stories and banners of all domains, and has the general ones itself. */
export const stories: Domain = {
  name: 'stories',
  schema: new URL('./schema.graphql', import.meta.url),
  texts: builtInBannerTexts,
  content: { banners, stories: STORIES },
  resolvers: { Query: storyResolvers },
};
