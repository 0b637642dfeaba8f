/** How long a step waits for the screen. It is generous for a busy machine; `PATIENCE=10` fails sooner. */
export const PATIENCE_MS = Number(process.env.PATIENCE || 45) * 1000;
