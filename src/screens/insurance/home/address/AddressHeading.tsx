/*
 * Renders the heading of an address step together with an info button and the help drawer behind
 * it. The heading holds the drawer's visibility: the button shows the drawer, and dismissing it or
 * pressing its primary button hides it through the same callback. Title and description vary with
 * the kind of address, while the help text is shared.
 */
import { StyleSheet } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { StepHeading } from '../journey/StepHeading';
import '../texts';

function HomeInsuranceAddressTooltipDrawer({ isVisible, onDismiss }: { isVisible: boolean; onDismiss: () => void }) {
  const t = useTranslation();
  // These two fonts go to the Markdown under its element names, so bold parts of the help text get
  // their own font.
  const body = useFont('Label1LightBlack');
  const strong = useFont('Label1BoldBlack');
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('insurance.home.addressTooltip.title')}
      onDismiss={onDismiss}
      contentContainerStyle={styles.body}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: onDismiss }}
    >
      <Markdown style={{ body, strong }}>{t('insurance.home.addressTooltip.content')}</Markdown>
    </ScrollViewDrawer>
  );
}

/**
 * The kind is built into the text keys, so a new kind needs its own title and description texts.
 */
export function AddressHeading({ kind }: { kind: 'property' | 'correspondence' }) {
  const t = useTranslation();
  const tooltip = useIsVisible();
  return (
    <>
      <StepHeading
        title={t(`insurance.home.address.${kind}.title`)}
        description={t(`insurance.home.address.${kind}.description`)}
        tooltip={<InfoButton size={Spacings.ML} onPress={tooltip.show} />}
      />
      <HomeInsuranceAddressTooltipDrawer isVisible={tooltip.isVisible} onDismiss={tooltip.hide} />
    </>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
