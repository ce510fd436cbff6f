/** Whether the customer's fingers do all, also the typing, on keys that cover a part of the screen. */
export type IsTouchScreen = () => boolean;
