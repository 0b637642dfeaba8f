/*
 * Lets a customer sign with a finger, and hands over the strokes. A touch is turned into drawing
 * coordinates and added to a ref, whose content is copied to state for the renderer. On release
 * that stroke joins the finished ones, and the caller is told. Clearing takes the same way with an
 * empty list, whether it comes from the button or through the ref. Strokes are replaced and not
 * changed in place, so a caller may keep the list it was given.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { clamp } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { type Pen, SVGRenderer } from './SVGRenderer';
import { getSvgSizeByAspectRatio, type Stroke } from './strokes';
import './texts';

const DEFAULT_ASPECT_RATIO = 16 / 9;

export type SignaturePadRef = { clear: () => void; isEmpty: () => boolean; getStrokes: () => readonly Stroke[] };

/**
 * With the default pen a resting finger draws 6 units wide, one at 1 point per millisecond 6 / (1
 * + 1) = 3, and from 2 points per millisecond on the minimum of 2 holds.
 */
type Props = Partial<Pen> & {
  aspectRatio?: number;
  /** After each stroke, and after clearing. */
  onChange?: (strokes: readonly Stroke[]) => void;
  ref?: Ref<SignaturePadRef>;
};

export function SignaturePad({
  aspectRatio = DEFAULT_ASPECT_RATIO,
  minStrokeWidth = 2,
  maxStrokeWidth = 6,
  velocityFilterWeight = 0.5,
  onChange,
  ref,
}: Props) {
  const t = useTranslation();
  const { width, onLayout } = useComponentLayout();
  const [strokes, setStrokes] = useState<readonly Stroke[]>([]);
  const [path, setPath] = useState<Stroke>([]);
  // Several movements can arrive between two renders.
  const points = useRef<Stroke>([]);

  // The ref is emptied as well as the state, or the next stroke would go on from the end of this
  // one. Both states change in one render, so the ink neither vanishes nor doubles in between.
  const commit = (finished: readonly Stroke[]) => {
    points.current = [];
    setPath([]);
    setStrokes(finished);
    onChange?.(finished);
  };
  // The answers are those of the last render: a stroke still under the finger does not count, and
  // a clearing shows once the pad has rendered again.
  useImperativeHandle(ref, () => ({
    clear: () => commit([]),
    isEmpty: () => strokes.length === 0,
    getStrokes: () => strokes,
  }));

  const extend = ({ x, y }: { x: number; y: number }) => {
    const drawing = getSvgSizeByAspectRatio(aspectRatio);
    // On a pad 300 wide the scale is 2: a touch at (150, 100) is kept as (300, 200). One that
    // slides out to x = 310 would be 620, and is held at the edge, 600.
    const scale = drawing.width / width;
    points.current = [
      ...points.current,
      { x: clamp(x * scale, 0, drawing.width), y: clamp(y * scale, 0, drawing.height), time: Date.now() },
    ];
    setPath(points.current);
  };
  // After a clearing under the finger there may be no points left, and then no empty stroke is
  // added or reported.
  const finish = () => {
    if (points.current.length > 0) commit([...strokes, points.current]);
  };
  // The touch itself is the first point, so a tap without movement leaves a stroke of one point.
  const gesture = usePanGesture({
    // `runOnJS` alone would still copy the handlers to the UI thread, which freezes `points`.
    disableReanimated: true,
    minDistance: 0,
    maxPointers: 1,
    onBegin: extend,
    onUpdate: extend,
    onFinalize: finish,
  });

  return (
    <View>
      <GestureDetector gesture={gesture}>
        <View
          accessible
          role="img"
          aria-label={t('common.signature.area')}
          onLayout={onLayout}
          style={[styles.pad, { aspectRatio }]}
        >
          <View style={styles.line}>
            {strokes.length === 0 && path.length === 0 && (
              <Text type="Label1LightGrey700" selectable={false}>
                {t('common.signature.prompt')}
              </Text>
            )}
          </View>
          <View style={[StyleSheet.absoluteFill, styles.ink]}>
            <SVGRenderer
              aspectRatio={aspectRatio}
              data={strokes}
              path={path}
              minStrokeWidth={minStrokeWidth}
              maxStrokeWidth={maxStrokeWidth}
              velocityFilterWeight={velocityFilterWeight}
            />
          </View>
        </View>
      </GestureDetector>
      <View style={styles.actions}>
        <Button
          label={t('common.signature.clear')}
          type="tertiary"
          size="SM"
          isDisabled={strokes.length === 0}
          onPress={() => commit([])}
        />
      </View>
    </View>
  );
}

/**
 * The line and the ink let touches through to the pad beneath them.
 */
const styles = StyleSheet.create({
  pad: {
    width: '100%',
    justifyContent: 'flex-end',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    boxShadow: `inset 0 0 0 1px ${Colors.Supporting.grey200}`,
  },
  line: {
    margin: Spacings.XL,
    paddingBottom: Spacings.XS,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Supporting.grey300,
    pointerEvents: 'none',
  },
  ink: { pointerEvents: 'none' },
  actions: { alignItems: 'flex-end', marginTop: Spacings.S },
});
