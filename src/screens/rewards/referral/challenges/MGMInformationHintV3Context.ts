/*
 * Defines the context through which a hint button reaches the drawer that a provider higher up
 * renders, together with the subjects that the drawer can explain.
 */
import { createContext } from 'react';

export const MGMInformationHintV3ContextContent = { SPENDING: 0, NEW_FUND: 1 } as const;
export type MGMInformationHintV3ContextContent =
  (typeof MGMInformationHintV3ContextContent)[keyof typeof MGMInformationHintV3ContextContent];

type Hint = {
  showDrawer: (content: MGMInformationHintV3ContextContent) => void;
  hideDrawer: () => void;
  drawerVisible: boolean;
  drawerContent: MGMInformationHintV3ContextContent;
};

/**
 * Without a provider above, pressing a hint does nothing instead of throwing.
 */
const doNothing = () => undefined;

/** The page around the steps shows what counts for a challenge. */
export const MGMInformationHintV3Context = createContext<Hint>({
  showDrawer: doNothing,
  hideDrawer: doNothing,
  drawerVisible: false,
  drawerContent: MGMInformationHintV3ContextContent.SPENDING,
});
