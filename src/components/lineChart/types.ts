export interface ChartDimension {
  readonly width: number;
  readonly height: number;
  readonly marginVertical?: number;
  readonly marginHorizontal?: number;
}

export interface ChartPoint {
  /** The point's time: a timestamp or a label. */
  readonly x: number | string;
  readonly y: number;
}

/** A place on the drawing surface, in points. */
export interface Position {
  readonly left: number;
  readonly top: number;
}

export type PlottedPoint = ChartPoint & Position;

export interface PathResponse {
  /** Oldest first. */
  readonly data: readonly PlottedPoint[];
  readonly line: string;
  /** The line, closed along the bottom of the surface. */
  readonly area: string;
  readonly width: number;
  readonly height: number;
}

export interface GradientStop {
  readonly offset: string;
  readonly stopOpacity: number;
  readonly stopColor: string;
}

export interface GradientBackground {
  readonly gradientFillId: string;
  readonly linearGradientStops?: readonly GradientStop[];
}
