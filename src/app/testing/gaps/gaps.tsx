// Run by `npm run gaps`, which tells what it is for.
import { appendFileSync } from 'node:fs';
import { queryClient } from '~/api/provider/queryClient';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockFO } from '~/mocks/dataContext/dataContextMockFO';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { createGappyBank, type GappyBank } from './createGappyBank';
import { type DemoScenes, findScenes, startDemoScenes } from './startDemoScenes';

const contents = {
  DK: dataContextMockDK,
  FO: dataContextMockFO,
  NO: dataContextMockNO,
  SE: dataContextMockSE,
};

const { GAPS_COUNTRY = 'DK', GAPS_SCENES = '', GAPS_FILE = '' } = process.env;

const tell = (...parts: readonly string[]) => appendFileSync(GAPS_FILE, `${parts.join('  ')}\n`);

/** So many fields are null at once, until a scene can't stand it. */
const GROUP = 10;

const isPartOf = (field: string, whole: string) => field.startsWith(`${whole}.`);

const tryScene = async (scenes: DemoScenes, bank: GappyBank, scene: SceneConfig) => {
  // What it loads at its first visit is there at the second.
  await scenes.open(scene);
  await scenes.open(scene);
  const usual = new Set(scenes.getErrors());
  const { length } = scenes.getText();
  const requests = [...bank.fields];
  const findError = () => scenes.getErrors().find((error) => !usual.has(error));

  for (const [request] of requests) {
    bank.silentAbout = request;
    await queryClient.refetchQueries({ type: 'active' });
    await scenes.settle();
    bank.silentAbout = undefined;
    const isEmptied = scenes.getText().length < length / 4;
    const fault = findError() ?? (isEmptied ? 'what was there is gone' : undefined);
    if (fault) {
      tell(scene.sceneType, request, 'fails when it is read anew:', fault);
      await scenes.open(scene);
    }
  }

  const tryFields = async (request: string, fields: readonly string[]): Promise<void> => {
    bank.gap = { request, fields };
    await scenes.open(scene);
    bank.gap = undefined;
    const fault = findError();
    if (fault && fields.length === 1) {
      tell(scene.sceneType, request, ...fields, 'is null:', fault);
    } else if (fault) {
      const half = Math.ceil(fields.length / 2);
      await tryFields(request, fields.slice(0, half));
      await tryFields(request, fields.slice(half));
    }
  };
  for (const [request, names] of requests) {
    const fields = [...names];
    const wholes = fields.filter((field) => fields.some((other) => isPartOf(other, field)));
    for (const whole of wholes) {
      await tryFields(request, [whole]);
    }
    const single = fields.filter((field) => !wholes.includes(field));
    for (let start = 0; start < single.length; start += GROUP) {
      await tryFields(request, single.slice(start, start + GROUP));
    }
  }
  scenes.close();
};

test('the scenes of the demo, with gaps in what the bank answers', async () => {
  for (const method of ['debug', 'error', 'warn'] as const) {
    jest.spyOn(console, method).mockImplementation(() => undefined);
  }
  jest.spyOn(Dialog, 'showModal').mockResolvedValue({ payload: {} } as never);
  URL.createObjectURL = () => 'blob:file';
  URL.revokeObjectURL = () => undefined;
  // The demo's bank takes its time for some answers.
  const { setTimeout } = globalThis;
  globalThis.setTimeout = ((callback: () => void, delay = 0) =>
    setTimeout(callback, delay > 900 && delay < 3000 ? 0 : delay)) as typeof setTimeout;

  const bank = createGappyBank();
  const scenes = await startDemoScenes(bank, contents[GAPS_COUNTRY as keyof typeof contents]);
  const found = await findScenes(scenes);
  const chosen = found.filter(({ sceneType }) => new RegExp(GAPS_SCENES).test(sceneType));
  for (const scene of chosen) {
    await tryScene(scenes, bank, scene);
  }
  tell(`${chosen.length} of ${found.length} scenes were tried.`);
}, 3_600_000);
