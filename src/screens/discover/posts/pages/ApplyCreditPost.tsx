import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { useCreditFeaturedPost } from '../lendingPosts';
import { FeaturedPost } from './FeaturedPost';

/** For customers who may apply. The others find that the page has moved on. */
export function ApplyCreditPost({ entryId, backgroundImage }: FeaturedPostMetadata) {
  return <FeaturedPost item={useCreditFeaturedPost(entryId)} backgroundImage={backgroundImage} />;
}
