/** Marks the button that leads to the page which is showing. */
export const currentPageProps = (isCurrent: boolean): object => ({ 'aria-selected': isCurrent });
