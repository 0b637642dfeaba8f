/*
 * Centres a full-page error above a footer with a single button. The footer's measured height
 * flows back into the page as bottom padding, so the error is centred in the space the footer
 * leaves free.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';

type Props = {
  title: string;
  description?: string;
  primaryButtonLabel: string;
  image?: ImageType;
  onDismiss: () => void;
};

export function ErrorScreenWithFooterTemplate({ title, description, primaryButtonLabel, image, onDismiss }: Props) {
  // While the height is 0 the footer takes part in the layout and needs no padding. Once it
  // measures, say, 90, the page is padded by 90 and the footer returns to the position that
  // CtaFooter gives it.
  const footer = useComponentLayout();

  return (
    <View style={styles.screen}>
      <View style={[styles.page, { paddingBottom: footer.height }]}>
        <ErrorBlock
          imageSize="FULL_PAGE"
          customImage={image}
          titleWhenOnline={title}
          descriptionWhenOnline={description}
        />
      </View>
      <CtaFooter
        isBlurred
        primaryBtn={{ label: primaryButtonLabel, onPress: onDismiss, theme: 'light' }}
        onLayout={footer.onLayout}
        footerStyle={footer.height === 0 && styles.footerInFlow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacings.L },
  /** Until it is measured. */
  footerInFlow: { position: 'relative' },
});
