/*
 * Wraps one sector in a pressable card, used both for real data and as a loading placeholder. It
 * turns the sector code into a name, picks the plain or the complex content, and passes the
 * remaining figures through untouched.
 */
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import { ComplexListContent, ListContent } from './SectorCardContents';

type Props = {
  /**
   * Optional because a placeholder card is drawn with no sector at all.
   */
  sectorCode?: string;
  percentageChange?: number;
  topStockRic?: string;
  topStockTicker?: string;
  topStockRicPercentageChange?: number;
  isLoading: boolean;
  /** Names the sector's leading stock, too. */
  isComplex?: boolean;
  onPress?: () => void;
};

/**
 * The figures rest object still holds isLoading, which both disables the press and switches the
 * content to its skeleton.
 */
export function PopularSectorsListItem({ sectorCode, isComplex = false, onPress, ...figures }: Props) {
  const industry = useIndustrySectorGroupTranslation()('industrySector', sectorCode);
  const Content = isComplex ? ComplexListContent : ListContent;

  return (
    <PressableCard onPress={onPress} isDisabled={figures.isLoading} borderRadius={Theme.borderRadius.xl} disableShadow>
      <View style={styles.content}>
        <Content {...figures} industry={industry} />
      </View>
    </PressableCard>
  );
}

const styles = StyleSheet.create({ content: { padding: Spacings.M } });
