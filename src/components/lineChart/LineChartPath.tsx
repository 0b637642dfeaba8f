/*
 * Draws a prepared path as SVG: the area with its fading fill first, if a gradient colour is
 * given, and the line after it, so that the stroke stays on top. Both shapes come ready made from
 * `PathResponse`, and nothing is scaled here.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { PathResponse } from './types';

export interface LineChartPathProps {
  pathResponse?: PathResponse | null;
  strokeColor: string;
  strokeWidth?: number;
  /** Fills the area under the line, fading towards the bottom. */
  gradientColor?: string;
}

export function LineChartPath({ pathResponse, strokeColor, strokeWidth, gradientColor }: LineChartPathProps) {
  // Each instance needs an id of its own, because `url(#…)` looks it up across the whole page in a
  // browser.
  const fillId = useId();
  // The line is an empty string when there are no points to draw, so this covers that case as well
  // as a missing path.
  if (!pathResponse?.line) return null;
  return (
    <>
      {gradientColor && (
        <>
          <Defs>
            <LinearGradient id={fillId} x1={0} x2={0} y1={0} y2={1}>
              <Stop offset={0} stopColor={gradientColor} stopOpacity={0.18} />
              <Stop offset={1} stopColor={gradientColor} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={pathResponse.area} fill={`url(#${fillId})`} />
        </>
      )}
      <Path
        d={pathResponse.line}
        fill="none"
        stroke={strokeColor}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}
