import '../texts';
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import { useTranslation } from '#/core/texts/useTranslation';
import { openCredit } from '#/domain/credit/navigation/openCredit';
import { ContentNotFound } from '../ContentNotFound';
import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { useCreditFeaturedPost } from '../lendingPosts';
import { FeaturedPost } from './FeaturedPost';

/** For customers who may apply. The others have done so before, and find the way to what became of it. */
export function ApplyCreditPost({ entryId, backgroundImage }: FeaturedPostMetadata) {
  const t = useTranslation();
  const item = useCreditFeaturedPost(entryId);
  const isFocused = useIsFocused();
  const [wasCovered, setWasCovered] = useState(false);
  if (!isFocused && !wasCovered) setWasCovered(true);
  // Whoever has applied on the pages above goes back to where the post was found.
  useLeaveWhenSuperseded(useRoute().key, item.isClosed && wasCovered);

  if (item.isClosed) {
    return (
      <ContentNotFound
        title={t('discover.featured.creditApplied.title')}
        description={t('discover.featured.creditApplied.description')}
        button={{ label: t('discover.featured.creditApplied.cta'), onPress: openCredit }}
      />
    );
  }
  return <FeaturedPost item={item} backgroundImage={backgroundImage} />;
}
