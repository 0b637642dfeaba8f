import './texts';
import { StyleSheet, View } from 'react-native';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { IconTile } from './IconTile';

const ICONS: Record<AvailableAuthenticatorChoice, KivIconName> = {
  ADoS: 'lockOn',
  ADoSFace: 'faceID',
  SmsOtp: 'chat',
  CsVideo: 'headset',
};

type Props = {
  authenticators: readonly AvailableAuthenticatorChoice[];
  /** The last digits of the phone that gets the SMS code, where the app knows them. */
  phoneEnding?: string;
  onSelected: (choice: AvailableAuthenticatorChoice) => void;
  /** The way on for whoever can use none of them. */
  tertiaryBtn?: UserInputTemplateProps['tertiaryBtn'];
};

export function AvailableAuthenticatorsScreen({ authenticators, phoneEnding, onSelected, tertiaryBtn }: Props) {
  const t = useTranslation();
  const describe = (choice: AvailableAuthenticatorChoice) =>
    choice === 'SmsOtp' && phoneEnding
      ? t('iam.authenticators.SmsOtp.descriptionWithNumber', { ending: phoneEnding })
      : t(`iam.authenticators.${choice}.description`);

  return (
    <UserInputTemplate
      imageComponent={<Illustration imageType="security" imageSize="DRAWER" style={styles.picture} />}
      title={t('iam.authenticators.title')}
      description={t('iam.authenticators.description')}
      tertiaryBtn={tertiaryBtn}
    >
      <View style={styles.list}>
        {authenticators.map((choice) => (
          <PressableOpacity key={choice} onPress={() => onSelected(choice)} viewStyle={styles.choice}>
            <IconTile icon={ICONS[choice]} />
            <View style={styles.texts}>
              <Text type="H4MediumBlack">{t(`iam.authenticators.${choice}.title`)}</Text>
              <Text type="Label1LightGrey700">{describe(choice)}</Text>
            </View>
            <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
          </PressableOpacity>
        ))}
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({
  picture: { marginTop: Spacings.L },
  list: { gap: Spacings.SM, marginTop: Spacings.S, marginHorizontal: Spacings.L },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
  },
  texts: { flex: 1 },
});
