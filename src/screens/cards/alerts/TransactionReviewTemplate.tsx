import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';

export function CircleIcon({ icon }: { icon: KivIconName }) {
  return (
    <CircleView size={64} backgroundColor={Colors.Primary.black}>
      <KivIcon name={icon} size={40} color={Colors.Primary.white} />
    </CircleView>
  );
}

export const TickIcon = () => <CircleIcon icon="tick" />;

type Props = Pick<
  UserInputTemplateProps,
  'imageComponent' | 'primaryBtn' | 'secondaryBtn' | 'tertiaryBtn' | 'backgroundColor' | 'children'
> & { title: string; description: string };

export function TransactionReviewTemplate(props: Props) {
  return <UserInputTemplate centerVertically isFooterBlurred={false} {...props} />;
}
