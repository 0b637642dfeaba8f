/*
 * Shows a drawer that explains the login history, with a hotline button below the text when
 * useHotline gives one. The parent owns the visibility.
 */
import './texts';
import { useHotline } from '#/core/device/useHotline';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { getFonts } from '#/designKit/typography/getFonts';

type Props = { isVisible: boolean; onDismiss: () => void };

export function AuthenticationEventInfoDrawer({ isVisible, onDismiss }: Props) {
  const t = useTranslation();
  const hotline = useHotline();
  // The content style goes to the drawer's scroll container and the rest goes to Markdown, so a
  // key added to useStyles reaches Markdown unless it is taken out here.
  const { content, ...markdown } = useStyles();

  // A tabIndex of 0 puts the scroll view in the Tab order, so that a keyboard can reach and scroll
  // it on the web.
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      onDismiss={onDismiss}
      title={t('iam.authenticationEvents.infoDrawer.title')}
      contentContainerStyle={content}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Markdown style={markdown} mergeStyle={false}>
        {t('iam.authenticationEvents.infoDrawer.markdown')}
      </Markdown>
      {hotline && <Button type="secondary" {...hotline.button} />}
    </ScrollViewDrawer>
  );
}

/**
 * Apart from content, the keys name the Markdown parts that they style, so they can't be renamed
 * freely: the '---' in the text, for one, is drawn with hr.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveFontValue }) => {
  const fonts = getFonts(getResponsiveFontValue);
  return {
    content: { paddingHorizontal: Spacings.L, gap: Spacings.M },
    body: fonts.Label1LightGrey700,
    strong: fonts.Label1BoldBlack,
    paragraph: { width: '100%', marginBottom: Spacings.S },
    listItem: { flexDirection: 'row', marginBottom: Spacings.XS },
    listMarker: { marginHorizontal: Spacings.S },
    listItemContent: { flex: 1 },
    hr: { height: 1, marginVertical: Spacings.SM, backgroundColor: Colors.Supporting.grey200 },
  };
});
