/** Marks the button that Enter presses from a field (`pressMainButton`). */
export const mainButtonProps: object = { dataSet: { main: true } };
