import type { PostGroup } from './Post.ts';

export const postGroups: readonly PostGroup[] = [];
