import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ColorType } from '#/designKit/typography/FontType';
import { ToggleIconActionButton, type ToggleIconActionButtonProps } from './ToggleIconActionButton';

const OUTLINE_WIDTH = 2;

type Given<Name extends keyof ToggleIconActionButtonProps> = Pick<ToggleIconActionButtonProps, Name>;

type CallButtonProps = Given<'size' | 'iconSize' | 'isToggled' | 'onPress'> & Partial<Given<'tintColor' | 'textColor'>>;
type OutlinedProps = CallButtonProps & Given<'borderColor'>;
type DefaultStyleProps = OutlinedProps & Given<'iconName' | 'description' | 'borderWith' | 'isDescriptionShown'>;

export function DefaultStyleActionButton({
  borderColor = Colors.Primary.black,
  tintColor = Colors.Primary.black,
  textColor = ColorType.Black,
  ...button
}: DefaultStyleProps) {
  return (
    <ToggleIconActionButton
      {...button}
      {...{ borderColor, tintColor, textColor }}
      backgroundColor={Colors.Primary.transparent}
      toggledBackgroundColor={Colors.Primary.brand}
      toggledBorderColor={Colors.Primary.brand}
    />
  );
}

export function EndCallActionButton({
  tintColor = Colors.Primary.white,
  textColor = ColorType.White,
  ...button
}: CallButtonProps & Given<'isDescriptionShown'>) {
  const t = useTranslation();

  return (
    <ToggleIconActionButton
      {...button}
      {...{ tintColor, textColor }}
      iconName="endCall"
      description={t('contactService.contactus.call.end')}
      backgroundColor={Colors.State.negative}
    />
  );
}

export function MuteActionButton(props: OutlinedProps) {
  const description = useTranslation()('contactService.contactus.call.mute');
  return <DefaultStyleActionButton {...props} iconName="mute" description={description} borderWith={OUTLINE_WIDTH} />;
}

export function SpeakerPhoneActionButton(props: OutlinedProps) {
  const description = useTranslation()('contactService.contactus.call.speakerPhone');
  return (
    <DefaultStyleActionButton {...props} iconName="speaker" description={description} borderWith={OUTLINE_WIDTH} />
  );
}

export function FlipCameraActionButton(props: OutlinedProps & Partial<DefaultStyleProps>) {
  const description = useTranslation()('contactService.contactus.call.flipCamera');
  return (
    <DefaultStyleActionButton iconName="cameraFlip" description={description} borderWith={OUTLINE_WIDTH} {...props} />
  );
}
