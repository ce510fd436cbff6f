export function* psd2Saga() {}
