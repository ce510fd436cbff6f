/** Room to scroll the last row well above the tab bar and the button over it. */
export const menuListStyle = { paddingBottom: 180 };
