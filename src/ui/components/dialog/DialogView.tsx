export const DialogView = () => null;
