/*
 * Connects the account selection view to its scene and feeds it from the route: the title from the
 * params, the rest from their payload.
 */
import type { TarnAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { type AccountSelection, InputAccountSelectView } from './InputAccountSelectView';

export type InputAccountSelectScenePayload = AccountSelection & {
  accounts?: readonly TarnAccount[];
};
type Props = SceneProps<InputAccountSelectScenePayload>;

/**
 * The empty list stands before the spread, so it serves when the payload names no accounts.
 */
const InputAccountSelectSceneView = ({ route: { params } }: Props) => (
  <InputAccountSelectView accounts={[]} {...params.payload} sceneTitle={params.title} />
);

export const InputAccountSelectScene = sceneConnect(InputAccountSelectSceneView, {
  sceneType: SceneType.INPUT_ACCOUNT_SELECT,
});
