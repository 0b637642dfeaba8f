/** In a browser a button cannot be "selected". */
export const currentPageProps = (isCurrent: boolean): object => ({ 'aria-current': isCurrent ? 'page' : undefined });
