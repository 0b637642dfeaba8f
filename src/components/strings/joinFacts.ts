/** "Teacher · 5 to 9 years", without what is empty. */
export const joinFacts = (facts: readonly (string | null | undefined)[]) => facts.filter(Boolean).join(' · ');
