/*
 * Shows a large picture above a column of instruction rows, both supplied by the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { InstructionRow } from '#/components/steps/InstructionRow';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { image: ImageType; instructionRows: readonly ComponentProps<typeof InstructionRow>[] };

/**
 * The label doubles as the React key, so no two rows may share one. Each row is spread last, so a
 * row can override the vertical alignment set here.
 */
export function RetakeApplicationTips({ image, instructionRows }: Props) {
  return (
    <View style={styles.tips}>
      <Illustration imageType={image} imageSize="FULL_PAGE" style={styles.picture} />
      {instructionRows.map((row) => (
        <InstructionRow key={row.label} isVerticallyAlignCenter {...row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tips: { marginHorizontal: Spacings.XXL, marginTop: Spacings.M },
  picture: { alignSelf: 'center', marginBottom: Spacings.L },
});
