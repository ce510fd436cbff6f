import type { TinkProviderField } from '~/api/types/tink';

/** Something to read, such as a code to compare, and no input. */
export const isInstruction = ({ additionalInfo }: Pick<TinkProviderField, 'additionalInfo'>) => {
  if (!additionalInfo) {
    return false;
  }
  try {
    const info: { readonly layoutType?: string } | null = JSON.parse(additionalInfo);
    return info?.layoutType === 'INSTRUCTIONS';
  } catch {
    // Some banks send a plain text here.
    return false;
  }
};
