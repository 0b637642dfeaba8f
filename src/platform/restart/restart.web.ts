export const restart = (): void => window.location.reload();
