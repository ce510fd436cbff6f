import type { MenuItemConfig } from '../MenuItemConfig';

/** What the list of web pages behind one entry of the menu is opened with. */
export type ExternalContentMenuPayload = {
  headerTitle?: string;
  menuItems: readonly MenuItemConfig[];
};
