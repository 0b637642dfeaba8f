export const SECRET_TIME = 60_000;
