/*
 * Lays out a call-out's title, description, buttons and dismiss icon inside the frame that
 * `InsightsBoxView` draws. `InsightsBox` splits its props: the message goes to `BoxMessage`, and
 * the rest passes through to the frame. It also decides whether the words are spoken, from the
 * same `isVisible` and `type` that the frame receives.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import type { ButtonRecord } from '#/designKit/button/types';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { wordsOf } from '#/designKit/text/wordsOf';
import { Spacings } from '#/designKit/theme/Spacings';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { InsightsBoxView, type InsightsBoxViewProps } from './InsightsBoxView';

type Message = {
  title?: string;
  /** A text, which may hold inline links. */
  description?: ReactNode;
  /**
   * Alone, either button sits beside the description; together they share a row below it, with the
   * secondary on the left.
   */
  primaryBtn?: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  onDismiss?: () => void;
};

export type InsightsBoxProps = InsightsBoxViewProps & Message & { containerExtraPadding?: boolean };

function BoxMessage({ title, description, primaryBtn, secondaryBtn, onDismiss }: Message) {
  // `size` stands before the spread, so the record may replace it. `type` stands after it with a
  // fallback, so a record whose `type` is undefined still gets the default.
  const primary = primaryBtn && <Button size="SM" {...primaryBtn} type={primaryBtn.type ?? 'primary'} />;
  const secondary = secondaryBtn && <Button size="SM" {...secondaryBtn} type={secondaryBtn.type ?? 'secondary'} />;
  // Set only when exactly one button is given. With both it is undefined, which leaves them to the
  // row at the bottom.
  const onlyButton = primary && secondary ? undefined : (primary ?? secondary);
  // Placed in the title's row when there is a title, otherwise at the end of the description's
  // row, so it is never drawn twice.
  const dismiss = onDismiss && (
    <IconButton icon="close" size={Spacings.ML} padding={0} pressableType="opacity" onPress={onDismiss} />
  );

  return (
    <>
      {title ? (
        <View style={[styles.row, Boolean(description) && styles.aboveDescription]}>
          <Text type="Label1BoldBlack">{title}</Text>
          {dismiss}
        </View>
      ) : null}
      {description || onlyButton ? (
        <View style={styles.row}>
          <View style={styles.share}>{description ? <Text type="Label1LightBlack">{description}</Text> : null}</View>
          {onlyButton && <View style={styles.buttonBeside}>{onlyButton}</View>}
          {title ? null : dismiss}
        </View>
      ) : null}
      {primary && secondary && (
        <View style={styles.buttons}>
          <View style={styles.share}>{secondary}</View>
          <View style={styles.share}>{primary}</View>
        </View>
      )}
    </>
  );
}

/** A call-out for notes, warnings and prompts in context. Children follow whichever texts it is given. */
export function InsightsBox({
  title,
  description,
  primaryBtn,
  secondaryBtn,
  onDismiss,
  containerExtraPadding,
  containerInnerStyle,
  children,
  ...frame
}: InsightsBoxProps) {
  // The frame returns null when hidden, but this component and its hook still run, so visibility
  // has to be checked here as well.
  const isAlert = frame.isVisible && frame.type === 'red';
  // `trim` drops the space that the join leaves when one of the two has no words.
  useAnnouncement(isAlert ? [title, description].map(wordsOf).join(' ').trim() : undefined);

  return (
    <InsightsBoxView
      {...frame}
      containerInnerStyle={[containerExtraPadding && styles.extraPadding, containerInnerStyle]}
    >
      <BoxMessage
        title={title}
        description={description}
        primaryBtn={primaryBtn}
        secondaryBtn={secondaryBtn}
        onDismiss={onDismiss}
      />
      {children}
    </InsightsBoxView>
  );
}

/**
 * `extraPadding` changes only the vertical padding, and a caller's `containerInnerStyle` is
 * applied after it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 22 },
  aboveDescription: { marginBottom: Spacings.S },
  share: { flex: 1 },
  buttonBeside: { maxWidth: '45%' },
  buttons: { flexDirection: 'row', gap: 2 * Spacings.S, marginTop: Spacings.M },
  extraPadding: { paddingVertical: Spacings.L },
});
