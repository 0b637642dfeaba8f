/** The colour of what is drawn: "light" is white content, for a dark or pictured ground. */
export type ContentTheme = 'light' | 'dark';

/** The colour of the ground that something sits on: "light" is the normal look. */
export type SurfaceTheme = 'light' | 'dark';
