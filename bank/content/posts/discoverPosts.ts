import type { Post } from './Post.ts';

/** The posts of the Discover home. */
export const discoverPosts: readonly Post[] = [];
