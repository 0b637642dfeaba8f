/** A dialog covers the screen and takes its touches for as long as it is mounted, also when nothing in it shows. */
export const CAN_SET_ASIDE: boolean = false;
