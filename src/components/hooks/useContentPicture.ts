import { config } from '#/core/config/config';
import { useOptionalText } from '#/core/texts/optionalText';

/** The address of a picture that editors name in a text. A path is one on the content service. */
export function useContentPicture(key: string | undefined): string | undefined {
  const optionalText = useOptionalText();
  const address = key && optionalText(key);
  if (!address) return undefined;
  return address.startsWith('/') ? config.contentUrl.replace(/\/content\/graphql$/, address) : address;
}
