/*
 * Shows the enquiry categories as a grid of cards and sends each press to the page that suits the
 * category. A fixed table pairs every category with its icon and, where it has one, its FAQ tag;
 * the tag then decides the route. The category's text serves twice, as the label of the card and
 * as the title of the page it opens.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { PressableCard } from '#/components/pressableCard/PressableCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { EnquiryCategory } from '#/domain/service/EnquiryCategory';
import { getTopicText } from '../../chat/state/getTopicText';

/**
 * The order here is the order on screen: general and checkStatus in the first row, needSomeHelp
 * and somethingIsWrong in the second. The general entry spells out an undefined tag so that tag
 * can be destructured from each member of the union type, and as const keeps the icon names as
 * literals that fit KivIconName.
 */
const ENQUIRIES = [
  { type: EnquiryCategory.general, icon: 'help2', tag: undefined },
  { type: EnquiryCategory.checkStatus, icon: 'searchHistory', tag: FaqMainTags.CHECK_STATUS },
  { type: EnquiryCategory.needSomeHelp, icon: 'headset', tag: FaqMainTags.NEED_SOME_HELP },
  { type: EnquiryCategory.somethingIsWrong, icon: 'errorCircle', tag: FaqMainTags.SOMETHING_IS_WRONG },
] as const;

type ButtonProps = { onPress: () => void; label: string; iconName: KivIconName; gradient: GradientColors };

function EnquiryButton({ onPress, label, iconName, gradient }: ButtonProps) {
  return (
    <PressableCard onPress={onPress} borderRadius={14} useShadowB>
      <View style={styles.block}>
        <GradientIcon iconName={iconName} width={32} height={32} gradient={gradient} />
        <View style={styles.label}>
          <Text type="Label1MediumBlack" textAlign="center">
            {label}
          </Text>
        </View>
      </View>
    </PressableCard>
  );
}

export function EnquiryList() {
  const t = useTranslation();

  // An entry with a tag goes straight to its questions: checkStatus opens FaqListV2 with
  // CHECK_STATUS as its one primary tag. The general entry has none and goes to Enquiry, where the
  // customer first chooses a topic.
  function open({ type, tag }: (typeof ENQUIRIES)[number]) {
    const title = getTopicText(t, type);
    if (tag)
      NavigationService.navigateWithParams(Routes.FaqListV2, { title, enquiryCategory: type, primaryTags: [tag] });
    else NavigationService.navigateWithParams(Routes.Enquiry, { title, type });
  }

  return (
    <View style={styles.grid}>
      {ENQUIRIES.map((enquiry) => (
        <View key={enquiry.type} style={styles.cell}>
          <EnquiryButton
            label={getTopicText(t, enquiry.type)}
            iconName={enquiry.icon}
            gradient={Gradients.Text.T1BlueGreen}
            onPress={() => open(enquiry)}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Each cell takes half the width and keeps its spacing as padding inside that half. A margin or a
 * column gap would make two cells wider than the row and wrap them into a single column.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingVertical: Spacings.M, paddingHorizontal: Spacings.L },
  block: {
    height: 108,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.XS,
  },
  label: { maxWidth: 126 },
});
