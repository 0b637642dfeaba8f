import { View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import type { ButtonRecord } from '#/designKit/button/types';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DarkPage } from './DarkPage';
import { FloatingPicture } from './FloatingPicture';

type Props = {
  title: string;
  description: string;
  primaryBtn?: ButtonRecord;
  tertiaryBtn?: ButtonRecord;
  picture?: ImageType;
  pictureSize?: number;
};

export function HoldingTemplate({ title, description, picture = 'waiting2', pictureSize, ...buttons }: Props) {
  const { selectOnScreenHeightSize, getResponsiveValue } = useDimensions();

  return (
    <DarkPage {...buttons}>
      <View style={{ marginTop: selectOnScreenHeightSize({ LARGE: 72, MEDIUM: 60, SMALL: 32 }) }}>
        <FloatingPicture
          picture={picture}
          size={pictureSize ?? selectOnScreenHeightSize({ LARGE: 190, MEDIUM: 170, SMALL: 120 })}
        />
      </View>
      <View style={{ marginHorizontal: getResponsiveValue(48, 'height') }}>
        <Text type="H3MediumWhite" role="heading" textAlign="center" mt="XL" mb="SM">
          {title}
        </Text>
        <Text type="Label1LightWhite" textAlign="center">
          {description}
        </Text>
      </View>
    </DarkPage>
  );
}
