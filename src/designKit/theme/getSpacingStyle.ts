/*
 * Splits a component's props into spacing and everything else. One table maps each accepted name,
 * short or long, to the style key it sets, and the prop types as well as the runtime check derive
 * from it, so a new entry there is all that a new prop needs. One function turns the spacing props
 * into a style, the other copies the props without them.
 */
import { type Spacing, Spacings } from './Spacings';

const STYLE_KEYS = {
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  margin: 'margin',
  marginHorizontal: 'marginHorizontal',
  marginVertical: 'marginVertical',
  marginTop: 'marginTop',
  marginBottom: 'marginBottom',
  marginLeft: 'marginLeft',
  marginRight: 'marginRight',
  padding: 'padding',
  paddingHorizontal: 'paddingHorizontal',
  paddingVertical: 'paddingVertical',
  paddingTop: 'paddingTop',
  paddingBottom: 'paddingBottom',
  paddingLeft: 'paddingLeft',
  paddingRight: 'paddingRight',
} as const;

type SpacingProp = keyof typeof STYLE_KEYS;
export type SpacingProps = { [Prop in SpacingProp]?: Spacing };
type SpacingStyle = { [Key in (typeof STYLE_KEYS)[SpacingProp]]?: number };

/**
 * Own keys only: a name such as `toString`, which the table inherits, must not pass as a spacing
 * prop.
 */
const isSpacingProp = (name: string): name is SpacingProp => Object.hasOwn(STYLE_KEYS, name);

/** The margins and paddings that `props` ask for. Other props are ignored. */
export function getSpacingStyle(props: SpacingProps): SpacingStyle {
  const style: SpacingStyle = {};
  for (const name of Object.keys(props)) {
    if (!isSpacingProp(name)) continue;
    const value = props[name];
    // Zero still counts, only `undefined` is skipped. When two names share a key, as `mt` and
    // `marginTop` do, the later one in `props` wins.
    if (value !== undefined) style[STYLE_KEYS[name]] = typeof value === 'number' ? value : Spacings[value];
  }
  return style;
}

/** What is left of `props` to hand on to a platform view. */
export function omitSpacingProps<Props extends SpacingProps>(props: Props): Omit<Props, SpacingProp> {
  // The deletions below work on this copy, so the caller's props stay whole.
  const rest = { ...props };
  for (const name of Object.keys(rest)) {
    if (isSpacingProp(name)) delete rest[name];
  }
  return rest;
}
