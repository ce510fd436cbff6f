/** To be called when a drag ends: its end must not press what lies under the finger. */
export type CancelPress = () => void;
