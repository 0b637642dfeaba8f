import { StyleSheet, View } from 'react-native';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { IconTile } from './IconTile';

export type Tip = { icon: KivIconName; text: string };

type Props = {
  picture: ImageType;
  title: string;
  description: string;
  tips?: readonly Tip[];
  primaryBtn: ButtonRecord;
  tertiaryBtn?: ButtonRecord;
};

/** A page that tells the customer what comes next, and lets them start it. */
export function ExplanationPage({ picture, tips, ...page }: Props) {
  return (
    <UserInputTemplate
      {...page}
      centerVertically
      imageComponent={<Illustration imageType={picture} imageSize={tips ? 'DRAWER' : 'FULL_PAGE'} />}
    >
      {tips && (
        <View role="list" style={styles.tips}>
          {tips.map(({ icon, text }) => (
            <View key={icon} role="listitem" style={styles.tip}>
              <IconTile icon={icon} />
              <View style={styles.text}>
                <Text type="BodyLightBlack">{text}</Text>
              </View>
            </View>
          ))}
        </View>
      )}
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  tips: {
    gap: Spacings.SM,
    marginTop: Spacings.S,
    marginHorizontal: Spacings.L,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  tip: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  text: { flex: 1 },
});
