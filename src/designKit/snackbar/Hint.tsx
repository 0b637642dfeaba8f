/*
 * Draws the strip that carries a snackbar's message, with a small button beside it when one is
 * given. The subtree is put on the light ground, so parts that read the ground take their colours
 * for white even over a dark page.
 */
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/designKit/button/Button';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { Typography } from '#/designKit/text/Typography';
import { Theme } from '#/designKit/theme/Theme';

/**
 * A caller that changes backgroundColor should keep it pale: the message is drawn in black and the
 * ground stays "light" whatever colour is passed.
 */
export type HintProps = { message: string; button?: ButtonProps; backgroundColor?: string };

/**
 * The button's own props are spread after type and size, so a caller can override both defaults.
 */
export function Hint({ message, button, backgroundColor = ColorsHex.WHITE }: HintProps) {
  return (
    <GroundContext value="light">
      <View style={[styles.strip, button ? styles.withButton : styles.alone, { backgroundColor }]}>
        <Typography type="Label2LightBlack" style={styles.message}>
          {message}
        </Typography>
        {button && (
          <View style={styles.button}>
            <Button type="secondary" size="SM" {...button} />
          </View>
        )}
      </View>
    </GroundContext>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 64,
    paddingHorizontal: Theme.spacing.l,
    borderRadius: Theme.borderRadius.xl,
  },
  withButton: { paddingVertical: Theme.spacing.m },
  alone: { alignSelf: 'center', paddingVertical: Theme.spacing.l },
  message: { flex: 1 },
  button: { alignSelf: 'flex-start', marginLeft: Theme.spacing.sm },
});
