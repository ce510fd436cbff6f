export const getNativeModule = <Module>(_name: string): Module | undefined => undefined;
