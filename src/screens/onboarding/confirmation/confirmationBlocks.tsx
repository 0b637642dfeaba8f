import './texts';
import { StyleSheet, View } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';
import { useNavigateToDocument } from '../consents/useNavigateToDocument';

const LINKED = [
  'keyFactStatement',
  'creditCardTAC',
  'majorTermsAndConditions',
  'schedule3TnC',
  'Pics',
  'privacyPolicy',
] as const;

function Paragraphs({ texts }: { texts: readonly string[] }) {
  const markdown = {
    body: { ...useFont('Label2LightGrey700'), textAlign: 'left' },
    paragraph: { marginVertical: Spacings.S },
    bullet_list: { ...useFont('Label2LightBlack'), textAlign: 'left' },
  } as const;

  return texts.map((text) => (
    <Markdown key={text} style={markdown}>
      {text}
    </Markdown>
  ));
}

/** The documents that an application for credit rests on. */
export function FootLine({ isDisabled }: { isDisabled?: boolean }) {
  const t = useTranslation();
  const navigateToDocument = useNavigateToDocument();
  const links = LINKED.map((id) => [
    id,
    <TextLink
      key={id}
      text={t(`lending.confirmation.footLine.${id}`)}
      isDisabled={isDisabled}
      onPress={() => navigateToDocument(id)}
    />,
  ]);

  return (
    <Text type="Label2LightGrey700">
      {translateWithJsx(t('lending.confirmation.footLine'), Object.fromEntries(links))}
    </Text>
  );
}

export function ReferLine() {
  const t = useTranslation();

  return (
    <View>
      <Text type="Label1BoldGrey700">{t('lending.confirmation.declaration.title')}</Text>
      <Paragraphs
        texts={[
          t('lending.confirmation.declaration.description1'),
          t('lending.confirmation.declaration.description2'),
          t('lending.confirmation.declaration.description3'),
        ]}
      />
    </View>
  );
}

export function ResponsibleBorrowingReminder() {
  const t = useTranslation();

  return (
    <View style={styles.reminder}>
      <Text type="Label1BoldBlack">{t('lending.confirmation.responsible')}</Text>
      <Paragraphs
        texts={[
          t('lending.creditAccount.process.reminder'),
          t('lending.creditAccount.process.reminder2'),
          t('lending.creditAccount.process.reminder3'),
        ]}
      />
      <Text type="Label1BoldBlack">{t('lending.confirmation.reminderBottom')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  reminder: {
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: colorOfOpacity(Colors.Supporting.highlight, 0.14),
  },
});
