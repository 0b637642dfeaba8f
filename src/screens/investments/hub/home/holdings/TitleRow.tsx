import '../texts';
import { StyleSheet, View } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { SubSectionTitle } from '../summary/SubSectionTitle';

type Props = { isAnySectionExpanded: boolean; onToggleAll: () => void; shouldShowToggleAllButton: boolean };

export function TitleRow({ isAnySectionExpanded, onToggleAll, shouldShowToggleAllButton }: Props) {
  const t = useTranslation();
  const { getResponsiveValue } = useDimensions();
  return (
    <View style={styles.row}>
      <SubSectionTitle
        bold
        labelTestID="lbl_invest_holdings"
        title={({ alternateFont }) =>
          translateWithJsx(t('investments.home.holdings.myHoldings.title'), ({ placeholderKey }) => (
            <Text type={alternateFont}>{placeholderKey}</Text>
          ))
        }
      />
      {shouldShowToggleAllButton && (
        <PressableOpacity onPress={onToggleAll} viewStyle={styles.toggle}>
          <Icon name={isAnySectionExpanded ? 'chevronUp' : 'chevronDown'} size={getResponsiveValue(16)} />
          <Text type="Label2LightGrey700">
            {t(
              isAnySectionExpanded
                ? 'investments.home.holdings.myHoldings.collapseAll'
                : 'investments.home.holdings.myHoldings.expandAll',
            )}
          </Text>
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start', gap: Spacings.M },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
