/*
 * Maps the kind of message to a font and a role. The kind is also the `key`, so a change from
 * helper to error mounts a new element instead of altering the role of the old one.
 */
import { Text } from '#/designKit/text/Text';

const FONTS = {
  helper: 'Label2LightGrey700',
  error: 'Label2LightNegative',
  success: 'Label2LightPositive',
  errorOnDark: 'Label1MediumWhite',
} as const;

type BottomTextKind = keyof typeof FONTS;

type Props = { text?: string; kind: BottomTextKind; id?: string };

/** The message under a field. An error is announced as it appears. */
export function BottomText({ text, kind, id }: Props) {
  // An empty string also draws nothing, so no margin is left under the field.
  if (!text) return null;
  const isError = kind === 'error' || kind === 'errorOnDark';
  return (
    <Text
      key={kind}
      id={id}
      type={FONTS[kind]}
      role={isError ? 'alert' : undefined}
      aria-live="polite"
      textAlign="center"
      mt="S"
      mx="S"
    >
      {text}
    </Text>
  );
}
