/*
 * Draws the progress bar with square corners, unless the caller's props say otherwise.
 */
import { KRVProgressBar, type KRVProgressBarProps } from './KRVProgressBar';

export function HeaderProgressBar({ height = 4, ...rest }: KRVProgressBarProps) {
  return <KRVProgressBar height={height} isBgRoundCornered={false} {...rest} />;
}
