import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import {
  findOption,
  type SelectScenePayload,
} from '~/ui/components/form/select-input/useSelectScene';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { ListRowCheckbox } from '~/ui/components/list-rows/ListRowCheckbox';
import { List } from '~/ui/components/scroll/List';

type Props = SceneProps<SelectScenePayload<unknown>>;

const testIds = obtainFunctionalTestElements(SceneType.SELECT);

const SelectSceneView = ({ route: { params } }: Props) => {
  const answer = useSceneAnswer();
  const { options = [], value, onChange, colorPairBrandVariation } = params.payload ?? {};
  const foreground = colorPairBrandVariation?.fg;
  const chosen = findOption(options, value);
  return (
    <HubSpokeContainer
      headerTitle={params.title}
      backgroundColor={colorPairBrandVariation?.bg.color}
      colorSwatchForeground={foreground}
      onGoBack={() => answer()}
    >
      <List
        data={options}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: option }) => (
          <ListRowCheckbox
            title={option.label}
            subtitle={option.note}
            active={chosen !== undefined && option.value === chosen.value}
            color={foreground?.color}
            subtitleColor={foreground?.shade5}
            borderColor={foreground?.shade2}
            onPress={() => answer(() => onChange?.(option.value))}
            testID={testIds.selectableElementId}
          />
        )}
      />
    </HubSpokeContainer>
  );
};

export const SelectScene = sceneConnect(SelectSceneView, { sceneType: SceneType.SELECT });
