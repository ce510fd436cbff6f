/**
 * Sorts a content height into one of three size names and gives each its header height: 259 is
 * Small with 40, 260 is Medium with 60, 300 is Large with 90.
 */
export const DeviceModuleSize = { SMALL: 'Small', MEDIUM: 'Medium', LARGE: 'Large' } as const;
export type DeviceModuleSize = (typeof DeviceModuleSize)[keyof typeof DeviceModuleSize];

/** By the height of the module's content. */
export const getDeviceModuleSizeName = (semiHeight: number): DeviceModuleSize => {
  if (semiHeight < 260) {
    return DeviceModuleSize.SMALL;
  }
  return semiHeight < 300 ? DeviceModuleSize.MEDIUM : DeviceModuleSize.LARGE;
};

const headerHeights = { Small: 40, Medium: 60, Large: 90 } as const;

export const getModuleHeaderHeight = (size: DeviceModuleSize): number => headerHeights[size];
