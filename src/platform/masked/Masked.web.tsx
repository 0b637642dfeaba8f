import { View } from 'react-native';
import { type GradientFill, LEFT_EDGE, type MaskedBorderProps, type MaskedProps, RIGHT_EDGE } from './types';

// A background is clipped only to the texts that are painted in the same layer as itself.
const MASKED_CSS = `
.masked { display: flex; flex-direction: column; -webkit-background-clip: text; -webkit-text-fill-color: transparent; }
.masked * { position: static !important; z-index: auto !important; }`;

const SOLID = 'linear-gradient(#000 0 0)';

export function Masked({ children, style, testID, ...fill }: MaskedProps) {
  return (
    <View style={style} testID={testID}>
      <style href="masked" precedence="default">
        {MASKED_CSS}
      </style>
      <div className="masked" style={{ backgroundImage: toCssGradient(fill) }}>
        {children}
      </div>
    </View>
  );
}

export function MaskedBorder({ borderWidth, borderRadius, ...fill }: MaskedBorderProps) {
  return (
    <div
      style={{
        position: 'absolute',
        inset: 0,
        padding: borderWidth,
        borderRadius,
        backgroundImage: toCssGradient(fill),
        // Chromium before 120 knows only the first two, and would cover the whole card.
        WebkitMask: `${SOLID} content-box, ${SOLID}`,
        WebkitMaskComposite: 'xor',
        mask: `${SOLID} content-box exclude, ${SOLID}`,
        pointerEvents: 'none',
      }}
    />
  );
}

function toCssGradient({ colors, locations, start = LEFT_EDGE, end = RIGHT_EDGE }: GradientFill): string {
  const radiansFromUp = Math.atan2(end.x - start.x, start.y - end.y);
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? color : `${color} ${location * 100}%`;
  });
  return `linear-gradient(${radiansFromUp}rad, ${stops.join(', ')})`;
}
