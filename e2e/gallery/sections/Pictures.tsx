/*
 * Lays out a wrapping grid of 76 by 76 pictures, one for each value of ImageType, so a new value
 * there appears here without an edit.
 */
import { Image, View } from 'react-native';
import { getImage } from '#/designKit/theme/getImage';
import { ImageType } from '#/designKit/theme/ImageType';
import { Specimen } from '../Specimen';

/**
 * The value serves as key and label too.
 */
export function Pictures() {
  return (
    <Specimen name="Pictures">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.values(ImageType).map((name) => (
          <Image
            key={name}
            aria-label={name}
            source={getImage(name)}
            resizeMode="contain"
            style={{ width: 76, height: 76 }}
          />
        ))}
      </View>
    </Specimen>
  );
}
