/*
 * Shows an empty state with a floating picture. It looks up the picture for `animationType` and
 * leaves the texts, the button and the announcement to `NoItemsWrapper`.
 */
import { StyleSheet } from 'react-native';
import type { IllustrationSize } from '#/designKit/styleSheet/illustrationStyles';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { AnimatedIllustration } from './Illustration';
import { type NoItemsProps, NoItemsWrapper } from './NoItemsWrapper';

/**
 * `as const` keeps the exact names, and `satisfies` makes the compiler reject a value that is not
 * an `ImageType`. `NoItemsAnimationType` comes from the keys, so a new entry here is at once a
 * valid `animationType`.
 */
const PICTURES = {
  NoActivity: 'noActivity',
  NoGoal: 'noGoal',
  NoPayee: 'noPayee',
  NoResult: 'noResult',
  NoRule: 'noRule',
  NoTimeDeposit: 'noTimeDeposit',
} as const satisfies Record<string, ImageType>;

type NoItemsAnimationType = keyof typeof PICTURES;

type Props = NoItemsProps & { animationType: NoItemsAnimationType; imageSize?: IllustrationSize };

export function NoItemsAnimatedView({ animationType, imageSize, ...frame }: Props) {
  return (
    <NoItemsWrapper {...frame}>
      <AnimatedIllustration imageType={PICTURES[animationType]} imageSize={imageSize} style={styles.picture} />
    </NoItemsWrapper>
  );
}

const styles = StyleSheet.create({ picture: { marginBottom: Spacings.S } });
