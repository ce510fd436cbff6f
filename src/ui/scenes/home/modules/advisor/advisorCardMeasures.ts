/** Of a card while the module is closed. */
export const ADVISOR_CARD_HEIGHT_COLLAPSED = 164;
export const ADVISOR_CARD_WIDTH = 302;
/** Of the white card inside, between its shadows. */
export const ADVISOR_CARD_INNER_WIDTH = 262;
export const ADVISOR_CARD_RADIUS = 12;
