/*
 * Lays out the frame that lending pages share: a transparent bar with title, back button, optional
 * progress and menu, and the page's content below it. `LendingStep` goes inside as content and has
 * the same background; since its props are spread last, a caller can still choose another colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Colors } from '#/designKit/colors/Colors';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { useLendingMenu } from './useLendingMenu';

type Props = {
  title: string;
  backIcon?: 'chevronBack' | 'close';
  /**
   * Replaces going back instead of adding to it, so a handler that should leave the page must
   * navigate itself.
   */
  onBack?: () => void;
  progress?: number;
  children: ReactNode;
};

/** A page of an application, under a bar whose menu leads to the lending FAQs. */
export function LendingPage({ title, backIcon = 'chevronBack', onBack, progress, children }: Props) {
  // The lending menu extends the standard items and returns both the function that opens it and
  // the modal to draw. The page must render that modal, or the button would have nothing to show.
  const menu = useLendingMenu(useStandardMenuItems({ primaryTags: [FaqMainTags.LENDING], relatedTags: [] }));
  return (
    <View style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={{ icon: backIcon, onPress: onBack ?? NavigationService.goBack }}
        centerComponent={title}
        rightComponent={{ icon: 'moreHz', onPress: menu.showMoreMenu }}
        progress={progress}
      />
      {children}
      {menu.modalComponent}
    </View>
  );
}

/** A step on the page's own ground, where its white cards stand out. */
export const LendingStep = (props: UserInputTemplateProps) => (
  <UserInputTemplate backgroundColor={Colors.Supporting.background} {...props} />
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.Supporting.background },
});
