import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';

type Props = { refetch: () => unknown; backIconType?: 'close' | 'back' };

/** Stands in for a content page that could not be loaded. */
export function DetailedErrorPage({ refetch, backIconType = 'close' }: Props) {
  return <FullscreenError withNavbar leftButtonType={backIconType} bgColor={Colors.Primary.white} refetch={refetch} />;
}
