import { replaceEqualDeep } from '@tanstack/react-query';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { ColorPair } from '~/ui/components/theme/colorPairs';

/** What the screen with the choices is opened with. */
export type SelectScenePayload<Value> = {
  options: readonly SelectOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  colorPairBrandVariation?: ColorPair;
};

/** Records that are made anew at each drawing are still the same choice. */
export const findOption = <Value>(
  options: readonly SelectOption<Value>[],
  value: Value | undefined,
) =>
  options.find((option) => option.value === value) ??
  options.find((option) => replaceEqualDeep(value, option.value) === value);

/** Lets the customer choose on a screen of its own. */
export const useSelectScene = () => {
  const { navigateRequest } = useAppNavigation();
  return <Value>(payload: SelectScenePayload<Value>, sceneTitle?: string) =>
    navigateRequest(MutedSceneProcedures.selectScene(payload, sceneTitle));
};
