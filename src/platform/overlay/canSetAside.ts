/** Whether a window can be taken away while its children keep their state. */
export const CAN_SET_ASIDE: boolean = true;
