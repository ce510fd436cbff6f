import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';

export type NumericKeyboardColorConfig = {
  color?: string;
  backgroundColor?: string;
  submitButtonColor?: string;
  clearButtonColor?: string;
  clearButtonBackgroundColor?: string;
  deleteButtonColor?: string;
  deleteButtonBackgroundColor?: string;
};

export type NumericKeyboardOptions = {
  label?: string;
  value?: number;
  maximumFractionDigits?: number;
  note?: string;
  /** The bounds that a submitted number keeps, both included. */
  minValue?: number;
  maxValue?: number;
  currencyCode?: string;
  showCurrencySymbol?: boolean;
  signToggleKeyEnabled?: boolean;
};

/** What the screen with the numeric keyboard is opened with. */
export type NumericKeyboardPayload = NumericKeyboardOptions & {
  onSubmit?: (value: number) => void;
  colorConfig?: NumericKeyboardColorConfig;
};

export const useNumericKeyboard = (colorConfig?: NumericKeyboardColorConfig) => {
  const { navigateRequest } = useAppNavigation();
  return {
    /** Without an answer for ever when the customer leaves: hold no spinner and no lock meanwhile. */
    openNumericKeyboard: (options: NumericKeyboardOptions) =>
      new Promise<number>((onSubmit) => {
        const payload: NumericKeyboardPayload = { onSubmit, colorConfig, ...options };
        navigateRequest(MutedSceneProcedures.numericKeyboardScene(payload));
      }),
  };
};
