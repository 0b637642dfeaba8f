import { Image, type ImageProps } from 'react-native';

// Not through the table of all pictures, which the first screens do without.
const LOGO = require('#/assets/images/kivLogoWhiteBlue.webp');

/** The bank's mark, for a dark ground. */
export function KivLogo(props: Omit<ImageProps, 'source'>) {
  return <Image source={LOGO} resizeMode="contain" {...props} />;
}
