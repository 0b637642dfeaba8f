import { View } from 'react-native';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { title?: string; description?: string; imageName?: ImageType; noBottomPadding?: boolean };

export function InvestmentDefinitionBlock({ title, description, imageName, noBottomPadding }: Props) {
  return (
    <View style={{ marginBottom: noBottomPadding ? 0 : Spacings.L }}>
      {title ? <Text type="BodyBoldBlack">{title}</Text> : null}
      {description ? <Text type="BodyLightGrey700">{description}</Text> : null}
      {imageName && <Illustration imageType={imageName} style={{ marginTop: Spacings.S }} />}
    </View>
  );
}
