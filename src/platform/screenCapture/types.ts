/** While a view that calls this is shown, the phone takes no pictures and films of the screen. */
export type UsePreventScreenCapture = () => void;
