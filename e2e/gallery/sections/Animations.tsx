/*
 * Loops each entry of the animations table in a square of 160, labelled with its key, so a new
 * entry shows up here without a change. One more tile is given the source /none.json and an
 * illustration as its still.
 */
import { View } from 'react-native';
import { animations } from '#/assets/animations/animations';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { Specimen } from '../Specimen';

export function Animations() {
  return (
    <Specimen name="LottieAnimation">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.entries(animations).map(([name, source]) => (
          <LottieAnimation
            key={name}
            source={source}
            isLooping
            aria-label={name}
            // The loan's stands on a dark page.
            style={{ width: 160, height: 160, backgroundColor: name === 'loanSuccess' ? '#2C1A5E' : '#FFFFFF' }}
          />
        ))}
        <LottieAnimation
          source="/none.json"
          still={<Illustration imageType="noResult" imageSize="MODULE" />}
          style={{ width: 160, height: 160 }}
        />
      </View>
    </Specimen>
  );
}
