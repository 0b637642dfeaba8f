import { type CSSProperties, type MouseEvent, type RefObject, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import { followKeyboard } from './browser/followKeyboard';
import { followMouse, type RowView } from './browser/followMouse';
import type { SidewaysScrollViewProps } from './SidewaysScrollView';

const ARROW_SIZE = 32;
const ICON_SIZE = 16;
const RING = Spacings.XS;
/** Of the row's width, so that a card which was cut off shows whole. */
const STEP = 0.75;

// Without a box of its own, the row lies in its parent as it does on a phone.
const FRAME: CSSProperties = { display: 'contents' };

const ARROW: CSSProperties = {
  position: 'absolute',
  display: 'grid',
  placeItems: 'center',
  width: ARROW_SIZE,
  height: ARROW_SIZE,
  padding: 0,
  border: `1px solid ${Colors.Supporting.grey200}`,
  borderRadius: ARROW_SIZE / 2,
  background: Colors.Primary.white,
  cursor: 'pointer',
};

// An arrow that comes in during a press on the row lets the release through: the press would do nothing otherwise.
const ARROW_CSS = ':active ~ .rowArrow { pointer-events: none; }';

/** Room for the focus ring, which the row would cut off. It moves nothing. */
function makeRingRoom(style: StyleProp<ViewStyle>): ViewStyle | undefined {
  const { height, ...rest } = StyleSheet.flatten(style) ?? {};
  const { marginVertical = 0, marginTop = marginVertical, marginBottom = marginVertical } = rest;
  if (height !== undefined || typeof marginTop !== 'number' || typeof marginBottom !== 'number') return undefined;
  return { paddingVertical: RING, marginTop: marginTop - RING, marginBottom: marginBottom - RING };
}

export function SidewaysScrollView({ hasArrows = true, style, ...props }: SidewaysScrollViewProps) {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const row = frame.current?.firstElementChild;
    return row instanceof HTMLElement ? followKeyboard(row) : undefined;
  }, []);

  return (
    <div ref={frame} style={FRAME}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        {...props}
        style={[style, makeRingRoom(style), { userSelect: 'none' }]}
      />
      <Arrows frame={frame} isHidden={!hasArrows} />
    </div>
  );
}

/** For a mouse alone: the Tab key reaches every card without them. */
function Arrows({ frame, isHidden }: { frame: RefObject<HTMLDivElement | null>; isHidden: boolean }) {
  const [view, setView] = useState<RowView>();

  useEffect(() => {
    const row = frame.current?.firstElementChild;
    return frame.current && row instanceof HTMLElement ? followMouse(frame.current, row, setView) : undefined;
  }, [frame]);

  const scroll = (direction: number) => {
    const row = frame.current?.firstElementChild;
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    row?.scrollBy({ left: direction * STEP * row.clientWidth, behavior: isCalm ? 'instant' : 'smooth' });
  };

  if (!view || isHidden) return null;
  const top = view.middle - ARROW_SIZE / 2;
  return (
    <>
      <style href="row-arrow" precedence="default">
        {ARROW_CSS}
      </style>
      {view.hasBefore && (
        <Arrow icon="chevronBack" top={top} left={view.left + Spacings.XS} onPress={() => scroll(-1)} />
      )}
      {view.hasAfter && (
        <Arrow icon="chevronForward" top={top} left={view.right - Spacings.XS - ARROW_SIZE} onPress={() => scroll(1)} />
      )}
    </>
  );
}

type ArrowProps = { icon: 'chevronBack' | 'chevronForward'; top: number; left: number; onPress: () => void };

function Arrow({ icon, top, left, onPress }: ArrowProps) {
  return (
    <button
      type="button"
      className="rowArrow"
      aria-hidden
      tabIndex={-1}
      data-testid="RowArrow"
      style={{ ...ARROW, top, left }}
      onMouseDown={keepFocus}
      onClick={onPress}
    >
      <Icon name={icon} size={ICON_SIZE} color={Colors.Supporting.grey700} />
    </button>
  );
}

/** An arrow that goes when the row ends would take the focus with it. */
function keepFocus(event: MouseEvent) {
  event.preventDefault();
}
