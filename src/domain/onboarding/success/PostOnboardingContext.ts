import { createContext } from 'react';

export const PostOnboardingContext = createContext({ postOnboardingStep: 0, onNextPostOnboardingStep: () => {} });
