/*
 * Shows a status title in a centred row and, when there is more to say, an info button that opens
 * a drawer with the longer text. Whether the drawer is open is local state here, switched by the
 * button and by the drawer's own dismissal.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import type { ButtonProps } from '#/designKit/button/Button';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  statusTitle: string;
  /**
   * Without it, or when it merely repeats the title, neither the button nor the drawer is
   * rendered.
   */
  statusDescription?: string;
  fontType?: FontType;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Rendered only inside the drawer, so it has no effect without a distinct description. It is
   * spread after `type` and `size` and can therefore override both.
   */
  buttonCtaProps?: ButtonProps;
};

export function ActivityStatus({
  statusTitle,
  statusDescription,
  fontType = 'Label2BoldBlack',
  containerStyle,
  buttonCtaProps,
}: Props) {
  const drawer = useIsVisible();

  return (
    <View style={[styles.row, containerStyle]}>
      <Text type={fontType}>{statusTitle}</Text>
      {statusDescription && statusDescription !== statusTitle ? (
        <>
          <InfoButton paddingLeft={3} onPress={drawer.show} />
          <ScrollViewDrawer isVisible={drawer.isVisible} onDismiss={drawer.hide} title={statusTitle}>
            <Text type="BodyLightGrey700" mx="L">
              {statusDescription}
            </Text>
            {buttonCtaProps && (
              <View style={styles.button}>
                <Button type="secondary" size="SM" {...buttonCtaProps} />
              </View>
            )}
          </ScrollViewDrawer>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { alignItems: 'center', marginTop: Spacings.L },
});
