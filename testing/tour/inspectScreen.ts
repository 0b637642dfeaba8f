import { screen } from '@testing-library/react-native/pure';
import { StyleSheet } from 'react-native';
import { FAILURE_PAGES, unfinishedTexts } from '../../e2e/tour/findings.ts';

const { default: NATIVE_STYLES } = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
);

const CORE_VIEWS = ['View', 'Text', 'TextInput', 'Image', 'RCTScrollView'];
const BROWSER_VALUE = /^-?[\d.]+(px|r?em|d?vh|vw)$|^(calc|var)\(|^(fixed|sticky|grid|block|inline.*|.*-content)$/;

export const allElements = () => screen.container.queryAll(() => true);

function foreignStyles(): string[] {
  const styles = allElements()
    .filter(({ type }) => CORE_VIEWS.includes(type))
    .flatMap(({ props }) => Object.entries(StyleSheet.flatten(props.style) ?? {}));
  const foreign = styles
    .filter(([name, value]) => value !== undefined && (!(name in NATIVE_STYLES) || BROWSER_VALUE.test(String(value))))
    .map(([name, value]) => `A phone does not know the style ${name}: ${value}`);
  return [...new Set(foreign)];
}

type Element = ReturnType<typeof allElements>[number];
const isHeard = ({ props, parent }: Element): boolean =>
  Boolean(props.accessible) || (parent !== null && isHeard(parent));

const ROLES = ['img', 'progressbar'];
const nameOf = (props: Element['props']): string | undefined => props['aria-label'] ?? props.accessibilityLabel;

/** An iPhone reads out a view only if it is `accessible`, or stands in a control that is. */
const silentLabels = () =>
  allElements()
    .filter(({ type, props }) => (type === 'Image' && nameOf(props)) || (type !== 'Text' && ROLES.includes(props.role)))
    .filter((element) => !isHeard(element))
    .map(({ props }) => `No screen reader says: ${nameOf(props)}`);

const knowsItsLimit = ({ type, props, parent }: Element): boolean =>
  ['Text', 'TextInput'].includes(type) &&
  (props.allowFontScaling === false || props.maxFontSizeMultiplier > 0 || (parent !== null && knowsItsLimit(parent)));

/** A phone may enlarge texts threefold, which no page has room for. */
const limitlessTexts = () =>
  allElements()
    .filter((element) => ['Text', 'TextInput'].includes(element.type) && !knowsItsLimit(element))
    .map(({ props, children }) => `Grows without limit: ${nameOf(props) ?? children.join('')}`);

/** All that is wrong with what is drawn now. */
export function inspectScreen(): string[] {
  const texts = allElements().flatMap(({ children, props }) => [
    children.filter((child) => typeof child === 'string').join(''),
    props['aria-label'] ?? props.accessibilityLabel ?? '',
  ]);
  return [
    ...FAILURE_PAGES.filter((id) => screen.queryAllByTestId(id).length > 0).map((id) => `The page ${id} shows.`),
    ...unfinishedTexts(texts),
    ...foreignStyles(),
    ...silentLabels(),
    ...limitlessTexts(),
  ];
}
