/*
 * Fills the space below the plan inputs with a carousel of three pages: an opening illustration
 * with a text, followed by two hint cards. It takes no props and knows nothing of the plan;
 * `SavingSimulator` swaps it for the summary as soon as the amount is usable.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { HorizontalAutoHeightCarousel } from '#/components/carousel/HorizontalAutoHeightCarousel';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { SimulatorHintCard } from './SimulatorHintCard';

/** Stands in the summary's place until there is a plan to sum up. */
export function SimulatorHints() {
  const t = useTranslation();
  const { width } = useDimensions();
  const opening = (
    <View style={styles.opening}>
      <Illustration imageType="noTimeDeposit" style={styles.picture} />
      <Text type="Label1LightGrey700" textAlign="center" mx="XXL">
        {t('accounts.savingSimulator.hint')}
      </Text>
    </View>
  );
  // Each page needs a key of its own, and the opening page comes first.
  const pages = [
    { key: 'opening', content: opening },
    { key: 'rule', content: <SimulatorHintCard icon="recurring" descriptionTS="accounts.savingSimulator.hint.rule" /> },
    { key: 'free', content: <SimulatorHintCard icon="goals" descriptionTS="accounts.savingSimulator.hint.free" /> },
  ];
  return <HorizontalAutoHeightCarousel pages={pages} width={width} />;
}

/**
 * The fixed size reserves the picture's space whatever the image's own dimensions are.
 */
const styles = StyleSheet.create({ opening: { alignItems: 'center' }, picture: { width: 300, height: 143 } });
