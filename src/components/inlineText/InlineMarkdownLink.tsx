import type { ReactNode } from 'react';
import { useLaunchUrlWithPopup } from '#/components/hooks/useLaunchUrlWithPopup';
import { TextLink } from '#/designKit/textLink/TextLink';

/** A link inside a sentence that asks before it leaves the app. Nothing uses it yet. */
export function InlineMarkdownLink({ ctaUrl = '', children }: { ctaUrl?: string; children: ReactNode }) {
  const { onPressCta, popupAlert } = useLaunchUrlWithPopup(ctaUrl);

  return (
    <>
      <TextLink text={children} onPress={onPressCta} />
      {popupAlert}
    </>
  );
}
