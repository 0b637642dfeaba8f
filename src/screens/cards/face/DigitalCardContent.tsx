import { StyleSheet, View } from 'react-native';
import { CopyButton } from '#/components/copyButton/CopyButton';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useTranslation } from '#/core/texts/useTranslation';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text, type TextProps } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { copySecret } from '#/platform/clipboard/copySecret';
import { ViewDetailsButton } from './cardControls';
import { ErrorOverlay } from './overlays';
import './texts';

type ErrorProps = { onRetry: () => void; isCardSetting: boolean };
type Props = ErrorProps & {
  embossName: string;
  /** As it is shown, in groups. */
  pan: string;
  expiryDate: string;
  cvv: string;
  isLoading: boolean;
  isError: boolean;
};

// The face has a fixed size.
const Imprint = (props: TextProps) => <Text allowFontScaling={false} {...props} />;

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Imprint type="Label2LightWhite">{label}</Imprint>
    <Imprint type="Label2BoldWhite">{value}</Imprint>
  </View>
);

export function DigitalCardContent({ embossName, pan, expiryDate, cvv, isLoading, isError, ...rest }: Props) {
  const t = useTranslation();
  const copy = useCopyToClipboard(pan.replaceAll(' ', ''), { copy: copySecret });
  const { isCardSetting } = rest;
  const block = [styles.block, isCardSetting && styles.belowLogo];

  if (isLoading) return <LoadingDigitalCardContent isCardSetting={isCardSetting} />;
  if (isError) return <DigitalCardContentError {...rest} />;

  return (
    <View testID="DigitalCardContent" style={block}>
      <Imprint type="Label2MediumWhite" numberOfLines={1} mb={isCardSetting ? 'XS' : 'M'}>
        {embossName}
      </Imprint>
      <View style={[styles.number, { marginBottom: isCardSetting ? Spacings.S : Spacings.M }]}>
        <Imprint type="H4BoldWhite" hasTabularFigures>
          {pan}
        </Imprint>
        <CopyButton aria-label={t('cards.cardDetails.copy')} onPress={copy} />
      </View>
      <View style={styles.facts}>
        <Fact label={t('cards.cardDetails.expiry')} value={expiryDate} />
        <Fact label={t('cards.cardDetails.cvv')} value={cvv} />
      </View>
    </View>
  );
}

function LoadingDigitalCardContent({ isCardSetting }: { isCardSetting: boolean }) {
  return (
    <View style={[styles.block, isCardSetting && styles.belowLogo, styles.loading]}>
      <RectangleLoadingSkeleton width={96} height={12} borderRadius="circular" />
      <RectangleLoadingSkeleton width={190} height={18} borderRadius="circular" />
      <RectangleLoadingSkeleton width={150} height={12} borderRadius="circular" />
    </View>
  );
}

function DigitalCardContentError({ onRetry, isCardSetting }: ErrorProps) {
  const t = useTranslation();
  return (
    <ErrorOverlay>
      <View testID="DigitalCardContentError" style={styles.error}>
        <Imprint type={isCardSetting ? 'H4BoldBlack' : 'H3BoldBlack'} role="alert">
          {t('cards.cardDetails.generalError.title')}
        </Imprint>
        <Imprint type="BodyLightGrey700">{t('cards.cardDetails.generalError.description')}</Imprint>
        <ViewDetailsButton label={t('cards.cardDetails.generalError.retry')} onPress={onRetry} theme="light" />
      </View>
    </ErrorOverlay>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacings.M },
  belowLogo: { marginTop: 56 },
  loading: { gap: Spacings.M, opacity: 0.3 },
  number: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  facts: { flexDirection: 'row', gap: Spacings.XL },
  fact: { flexDirection: 'row', gap: Spacings.XS },
  error: { alignItems: 'center', gap: Spacings.S },
});
