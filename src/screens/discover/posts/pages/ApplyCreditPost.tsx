import { useIsFocused, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { useCreditFeaturedPost } from '../lendingPosts';
import { FeaturedPost } from './FeaturedPost';

/** For customers who may apply. The others find that the page has moved on. */
export function ApplyCreditPost({ entryId, backgroundImage }: FeaturedPostMetadata) {
  const item = useCreditFeaturedPost(entryId);
  const isFocused = useIsFocused();
  const [wasCovered, setWasCovered] = useState(false);
  if (!isFocused && !wasCovered) setWasCovered(true);
  // Whoever has applied on the pages above goes back to where the post was found.
  useLeaveWhenSuperseded(useRoute().key, item.isClosed && wasCovered);

  return <FeaturedPost item={item} backgroundImage={backgroundImage} />;
}
