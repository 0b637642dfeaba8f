/*
 * Lets the steps of the journey scroll the product page to its questions or plans. The product
 * page attaches the refs to its views, and `scrollToSection` reads them when called. If a view is
 * not mounted, the call does nothing.
 */
import { type ComponentRef, createContext, type ReactNode, useRef } from 'react';
import type { ScrollView, ViewInstance } from 'react-native';
import { useJourneyContext } from '../../common/useJourneyContext';

function useProductPageScroll() {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const topRef = useRef<ViewInstance>(null);
  const questionsRef = useRef<ViewInstance>(null);
  const plansRef = useRef<ViewInstance>(null);

  // Measured when it is needed: what stands above a section loads late and can be unfolded.
  function scrollToSection(section: 'questions' | 'plans') {
    const target = section === 'plans' ? plansRef.current : questionsRef.current;
    // Both positions are in window coordinates, so their difference does not depend on the current
    // scroll. With the top marker at -300 and the plans at 500, the page scrolls to 800.
    topRef.current?.measureInWindow((_left, pageTop) =>
      target?.measureInWindow((_x, top) => scrollRef.current?.scrollTo({ y: top - pageTop })),
    );
  }

  return { scrollRef, topRef, questionsRef, plansRef, scrollToSection };
}

const HomeInsuranceScrollContext = createContext<ReturnType<typeof useProductPageScroll> | undefined>(undefined);

/** Lets any step move the product page. */
export function HomeInsuranceScrollProvider({ children }: { children: ReactNode }) {
  return <HomeInsuranceScrollContext value={useProductPageScroll()}>{children}</HomeInsuranceScrollContext>;
}

export const useHomeInsuranceScroll = () =>
  useJourneyContext(HomeInsuranceScrollContext, 'useHomeInsuranceScroll', 'HomeInsuranceScrollProvider');
