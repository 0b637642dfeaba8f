/*
 * Shows an empty state with a still picture, which the caller names directly by its `ImageType`.
 * The remaining props go to `NoItemsWrapper`, which places the picture above the texts.
 */
import { StyleSheet } from 'react-native';
import type { IllustrationSize } from '#/designKit/styleSheet/illustrationStyles';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Illustration } from './Illustration';
import { type NoItemsProps, NoItemsWrapper } from './NoItemsWrapper';

type Props = NoItemsProps & { imageType: ImageType; imageSize?: IllustrationSize };

export function NoItemsView({ imageType, imageSize, ...frame }: Props) {
  return (
    <NoItemsWrapper {...frame}>
      <Illustration imageType={imageType} imageSize={imageSize} style={styles.picture} />
    </NoItemsWrapper>
  );
}

const styles = StyleSheet.create({ picture: { marginBottom: Spacings.S } });
