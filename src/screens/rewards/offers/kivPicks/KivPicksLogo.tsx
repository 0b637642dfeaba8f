/*
 * Shows the KivPicks logo from a content URL, with a white variant for dark backgrounds.
 */
import { Image, type ImageProps } from 'react-native';
import { useAspectRatio } from '#/components/carousel/useAspectRatio';
import { useContentPicture } from '#/components/hooks/useContentPicture';

type Props = Omit<ImageProps, 'source'> & { isDarkMode?: boolean };

export function KivPicksLogo({ isDarkMode = false, style, ...props }: Props) {
  const uri = useContentPicture(`discover.rewards.kivPicks.logo.${isDarkMode ? 'white.' : ''}url`);
  const source = { uri };
  const aspectRatio = useAspectRatio(source);
  // The ratio is applied only once it is a number. The caller's style follows it and so wins;
  // callers here set just a height.
  return (
    <Image
      resizeMode="contain"
      accessible
      aria-label="KivPicks"
      {...props}
      source={source}
      style={[typeof aspectRatio === 'number' && { aspectRatio }, style]}
    />
  );
}
