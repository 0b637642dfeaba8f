import './texts';
import '#/domain/activities/detail/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CurrencyRate } from '../rates/CurrencyRate';

const TOPICS = ['markup', 'validity'] as const;

type Props = {
  isVisible: boolean;
  hide: () => void;
  rate: number;
  validFrom: string;
  sellCurrency: string;
  buyCurrency: string;
  /** Picks the texts under "payment.fx.rate.provider". */
  rateProvider: string;
  drawerSource: 'exchange' | 'remit';
};

export function RateDetailsDrawer({ isVisible, hide, validFrom, rateProvider, drawerSource, ...pair }: Props) {
  const t = useTranslation();
  const optional = useOptionalText();
  const dates = useDayjsi18n();
  const about = (name: string) => optional(`payment.fx.rate.provider.${rateProvider}.${name}`);
  const subtitle = t('payment.fx.rate.subtitle.v2', { drawerSource, rateProvider }).trim();
  const entries = TOPICS.map((topic) => ({
    title: about(`${topic}.title`),
    description: about(`${topic}.description`),
  }));

  return (
    <ScrollViewDrawer
      title={t('payment.fx.info.rate')}
      isVisible={isVisible}
      onDismiss={hide}
      contentContainerStyle={styles.body}
      scrollViewProps={{ tabIndex: 0 }}
    >
      {about('title') !== '' && (
        <Text type="H3MediumBlack" textAlign="center">
          {about('title')}
        </Text>
      )}
      {subtitle !== '' && (
        <Text type="BodyLightGrey700" textAlign="center">
          {subtitle}
        </Text>
      )}
      <Text type="Label2LightGrey700" textAlign="center">
        {t('payment.fx.rate.source', {
          source: about('source'),
          time: dates.getLocalisedFormat('smartFormat', validFrom),
        })}
      </Text>
      <CurrencyRate {...pair} />
      {entries
        .filter(({ title, description }) => title || description)
        .map(({ title, description }) => (
          <View key={title}>
            <Divider my="SM" />
            <Text type="H4LightBlack">{title}</Text>
            <Text type="BodyLightGrey700">{description}</Text>
          </View>
        ))}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L, gap: Spacings.S } });
